import { DefaultKeyboardToolbar, WuiButton, WuiFooter } from '@wren/mobile-ui';
import { View } from 'react-native';
import { action } from '#/storybook/runtime';
import { kitStory } from './kitStory';

kitStory('WuiFooter', () => (
  <View style={{ marginHorizontal: -20, marginTop: 300 }}>
    <WuiFooter>
      <WuiButton text="Book a visit" buttonSize="large" onPress={action('onPress')} />
    </WuiFooter>
  </View>
));

kitStory('DefaultKeyboardToolbar', () => <DefaultKeyboardToolbar />);
