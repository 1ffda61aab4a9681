import { Button, Flex, Text, Toast } from '#/components/base';
import { ToastCtaContent } from '#/components/toast';
import { useToasts } from '#/core/toasts';
import { action, storiesOf, text } from '#/storybook/runtime';

const ToastQueueExample = () => {
  const { showToast } = useToasts();
  const thanks = (
    <Text variant="body1Bold" color="textGreen">
      Your address was saved
    </Text>
  );
  const offer = (
    <ToastCtaContent title="Notifications are off" cta="Open settings" onPressCta={action('onPressCta')} />
  );

  return (
    <Flex alignSelf="stretch" gap={4}>
      <Button title="Success" onPress={() => showToast({ icon: 'check', content: thanks })} />
      <Button
        title="Failure"
        onPress={() =>
          showToast({
            type: 'error',
            icon: 'alert-circle',
            content: 'We could not send your message. Check your connection and try again.',
          })
        }
      />
      <Button title="Something to do" onPress={() => showToast({ content: offer })} />
    </Flex>
  );
};

storiesOf('Base')
  .add('Toast', () => (
    <Toast>
      <Text color="brandNavy">{text('Content', 'Example content')}</Text>
    </Toast>
  ))
  .add('Toast queue', () => <ToastQueueExample />);
