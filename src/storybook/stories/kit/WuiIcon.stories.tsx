import { WuiIcon } from '@wren/mobile-ui';
import * as pictures from '@wren/mobile-ui/src/assets/png/index.generated';
import { View } from 'react-native';
import { kitStory, State } from './kitStory';

const sizes = ['size-12', 'size-14', 'size-16', 'size-20', 'size-24', 'size-28'] as const;

kitStory('WuiIcon', () => (
  <>
    <State name="Sizes">
      <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
        {sizes.map(size => (
          <WuiIcon.Simple key={size} src="alert-circle-outline" iconSize={size} />
        ))}
      </View>
    </State>
    <State name="Tinted, boxed">
      <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
        <WuiIcon.Simple src={pictures.SearchIcon} size={32} color="#D80032" />
        <WuiIcon.Boxed src={pictures.SearchIcon} iconSize="size-24" />
      </View>
    </State>
    {Object.entries(pictures).map(([name, picture]) => (
      <State key={name} name={name}>
        <View style={{ backgroundColor: '#D6D7D9', alignSelf: 'flex-start' }}>
          <WuiIcon.Simple src={picture} size={48} />
        </View>
      </State>
    ))}
  </>
));
