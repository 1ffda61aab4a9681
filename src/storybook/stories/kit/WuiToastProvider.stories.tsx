import { useToast, WuiButton, WuiIcon } from '@wren/mobile-ui';
import { View } from 'react-native';
import { kitStory } from './kitStory';
import { LONG_TEXT } from './samples';

const icon = <WuiIcon.Simple src="alert-circle-outline" iconSize="size-20" color="white" />;

const Toasts = () => {
  const { show, hideAll } = useToast();
  return (
    <View style={{ gap: 12, minHeight: 480 }}>
      <WuiButton text="Show a message" onPress={() => show('Your pharmacy was changed')} />
      <WuiButton
        text="Show a failure"
        onPress={() => show('Message failed to send, please try again', { icon })}
      />
      <WuiButton text="Show a long text" onPress={() => show(LONG_TEXT)} />
      <WuiButton text="Hide all" buttonVariant="secondary" onPress={hideAll} />
    </View>
  );
};

kitStory('WuiToastProvider', () => <Toasts />);
