/*
 * Opens CalendarDateFilter in a sheet and shows the chosen date above the button. Confirming and
 * clearing are logged and then both go through choose, which updates the date and closes the
 * sheet.
 */
import { useState } from 'react';
import { Button, Text } from '#/components/base';
import { CalendarDateFilter } from '#/components/partial';
import DateUtil from '#/core/dates/DateUtil';
import { useDialog } from '#/core/dialogs';
import { action, storiesOf } from '#/storybook/runtime';

const onConfirm = action('onConfirm');
const onClear = action('onClear');

const CalendarDateFilterExample = () => {
  const { showDialog, hideCurrentDialog } = useDialog();
  // Undefined means that no date is chosen, and the text then falls back to "Earliest available".
  const [date, setDate] = useState<string>();

  // Called without a day, or with an empty one, this clears the date; otherwise it stores the
  // formatted text and not the day key.
  const choose = (dayKey?: string) => {
    setDate((dayKey && DateUtil.formatDate(dayKey, 'LLLL d, y')) || undefined);
    hideCurrentDialog();
  };

  // The content is created on the press, so selectedDate is the date held at that moment.
  const open = () =>
    showDialog({
      variant: 'sheet',
      content: (
        <CalendarDateFilter
          selectedDate={date}
          minDate={new Date()}
          pastScrollRange={0}
          onClose={hideCurrentDialog}
          onConfirm={dayKey => {
            onConfirm(dayKey);
            choose(dayKey);
          }}
          onClear={() => {
            onClear();
            choose();
          }}
        />
      ),
    });

  return (
    <>
      <Text>{date ?? 'Earliest available'}</Text>
      <Button title="Select a date" onPress={open} />
    </>
  );
};

storiesOf('Partial').add('CalendarDateFilter', () => <CalendarDateFilterExample />);
