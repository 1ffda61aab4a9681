import {
  DEFAULT_KEYBOARD_TOOLBAR,
  DefaultKeyboardToolbar,
  WuiButton,
  WuiFooter,
  WuiInput,
} from '@wren/mobile-ui';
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

kitStory('DefaultKeyboardToolbar', () => (
  <>
    <WuiInput
      label="On an iPhone the keyboard has a bar with Done"
      inputAccessoryViewID={DEFAULT_KEYBOARD_TOOLBAR}
    />
    <DefaultKeyboardToolbar />
  </>
));
