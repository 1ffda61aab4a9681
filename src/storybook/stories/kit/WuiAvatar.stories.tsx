import { WuiAvatar } from '@wren/mobile-ui';
import { View } from 'react-native';
import { kitStory, State } from './kitStory';
import { PORTRAIT } from './samples';

const sizes = ['xs', 's', 'm', 'l', 'xl', 'xxl'] as const;

const Row = ({ source }: { source?: string }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
    {sizes.map(size => (
      <WuiAvatar key={size} size={size} source={source} />
    ))}
  </View>
);

kitStory('WuiAvatar', () => (
  <>
    <State name="Picture">
      <Row source={PORTRAIT} />
    </State>
    <State name="No picture">
      <Row />
    </State>
    <State name="Picture that can't be loaded">
      <Row source="data:image/png;base64,none" />
    </State>
  </>
));
