/*
 * Shows a dialog drawn in place, and a set of buttons that open dialogs through the dialog hook.
 * The in-place one only logs its answers, while those opened by the hook close themselves or are
 * removed by a timer.
 */
import { Button, Flex, ListItem, Spinner, Text } from '#/components/base';
import { Dialog } from '#/components/dialog';
import { useDialog } from '#/core/dialogs';
import { action, storiesOf } from '#/storybook/runtime';

const reasons = ['The time no longer suits me', 'I feel better', 'I found another appointment'];

const DialogQueueExample = () => {
  const { showDialog, hideCurrentDialog, removeDialog } = useDialog();

  // Both answers merely hide the dialog that is current, so nothing is really cancelled.
  const question = (
    <Dialog
      title="Cancel this visit?"
      subTitle="Your time goes back to the calendar, and others may take it."
      confirmLabel="Cancel the visit"
      onConfirm={hideCurrentDialog}
      cancelLabel="Keep it"
      onCancel={hideCurrentDialog}
    />
  );
  const notice = <Dialog title="The visit is cancelled" confirmLabel="OK" onConfirm={hideCurrentDialog} />;
  // Each reason is also its row's key, so the reasons must differ from one another.
  const sheet = (
    <Flex padding={6}>
      <Text role="heading" variant="title3" textAlign="center">
        Why do you cancel?
      </Text>
      {reasons.map(reason => (
        <ListItem key={reason} showChevron={false} onPress={hideCurrentDialog}>
          <Text>{reason}</Text>
        </ListItem>
      ))}
    </Flex>
  );
  // Both are requested in one press, the second without waiting for an answer to the first.
  const showTwo = () => {
    showDialog({ content: question });
    showDialog({ content: notice });
  };
  // The spinner has no button and is not dismissable, so the timer has to take it away after 1.5
  // seconds. It removes by id, which names this dialog whichever one is current by then.
  const showSpinner = () => {
    const spinner = (
      <Flex alignItems="center">
        <Spinner size={48} />
      </Flex>
    );
    const id = showDialog({ content: spinner, dismissable: false, slideDuration: 0 });
    setTimeout(() => removeDialog(id), 1500);
  };

  return (
    <Flex alignSelf="stretch" gap={4}>
      <Button title="Two dialogs" onPress={showTwo} />
      <Button title="Sheet" onPress={() => showDialog({ content: sheet, variant: 'sheet' })} />
      <Button
        title="Must be answered"
        onPress={() => showDialog({ content: notice, variant: 'sheet', dismissable: false })}
      />
      <Button title="Spinner" onPress={showSpinner} />
    </Flex>
  );
};

storiesOf('Base')
  .add('Dialog', () => (
    <Dialog
      title="Are you sure?"
      subTitle="What you have typed is lost."
      confirmLabel="Leave"
      onConfirm={action('onConfirm')}
      cancelLabel="Stay"
      onCancel={action('onCancel')}
    />
  ))
  .add('Dialog queue', () => <DialogQueueExample />);
