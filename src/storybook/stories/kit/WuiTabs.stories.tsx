import { WuiTabs, WuiText } from '@wren/mobile-ui';
import { View } from 'react-native';
import { action } from '#/storybook/runtime';
import { kitStory, State } from './kitStory';

const icon = { src: 'alert-circle-outline' } as const;

kitStory('WuiTabs', () => (
  <>
    <State name="With contents">
      <View style={{ height: 120, marginHorizontal: -20 }}>
        <WuiTabs
          leftTabTitle="Upcoming"
          rightTabTitle="Past"
          leftTabContent={<WuiText text="Upcoming visits" style={{ padding: 20 }} />}
          rightTabContent={<WuiText text="Past visits" style={{ padding: 20 }} />}
          leftTabOnClickCallback={action('leftTabOnClickCallback')}
          rightTabOnClickCallback={action('rightTabOnClickCallback')}
        />
      </View>
    </State>
    <State name="Icons, right tab first">
      <View style={{ height: 60, marginHorizontal: -20 }}>
        <WuiTabs
          initialTab="right"
          leftTabTitle="Active medications"
          rightTabTitle="Past"
          leftTabIconProps={icon}
          rightTabIconProps={icon}
        />
      </View>
    </State>
  </>
));
