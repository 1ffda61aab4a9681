import { WuiQuickLinkTile, WuiTile } from '@wren/mobile-ui';
import { ChevronDown, KestrelError, WrenError } from '@wren/mobile-ui/src/assets/png/index.generated';
import { View } from 'react-native';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

kitStory('WuiTile', () => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    <WuiTile icon={KestrelError} text="Messages" onPress={action('onPress')} />
    <WuiTile icon={WrenError} text="Test results" onPress={action('onPress')} />
  </View>
));

kitStory('WuiQuickLinkTile', () => (
  <>
    <State name="Shadow, icons at both ends">
      <WuiQuickLinkTile
        title="Billing"
        subtitle="See and pay your bills"
        iconStart="alert-circle-outline"
        iconEnd={ChevronDown}
        boxShadow="0 0 24px 0 rgba(44, 53, 66, 0.16)"
        onPress={action('onPress')}
      />
    </State>
    <State name="Divider, long text">
      <WuiQuickLinkTile
        title={LONG_TEXT}
        subtitle={LONG_TEXT}
        iconStart="alert-circle-outline"
        showDivider
        onPress={action('onPress')}
      />
    </State>
  </>
));
