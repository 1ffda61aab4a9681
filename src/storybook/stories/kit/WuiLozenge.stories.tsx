import { WuiLozenge } from '@wren/mobile-ui';
import { View } from 'react-native';
import { kitStory, State } from './kitStory';

const variants = ['info', 'attention', 'critical', 'success', 'neutral'] as const;

kitStory('WuiLozenge', () =>
  variants.map(variant => (
    <State key={variant} name={variant}>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <WuiLozenge variant={variant} label="Confirmed" />
        <WuiLozenge variant={variant} label="Confirmed" leadingIcon="alert-circle-outline" />
      </View>
    </State>
  )),
);
