/*
 * Shows a date input that holds its own value, while the panel sets its texts, mode and flags.
 */
import { useState } from 'react';
import { DateInput, type DateInputProps } from '#/components/base';
import { action, choice, storiesOf, text, toggle } from '#/storybook/runtime';

const onChange = action('onChange');

/**
 * Value and change handler are left out of the props because this wrapper supplies both: each
 * change is logged first, then stored, so the input shows the new date.
 */
const DateInputStory = (props: Omit<DateInputProps, 'value' | 'onChange'>) => {
  const [value, setValue] = useState(() => new Date());
  return (
    <DateInput
      {...props}
      accessibilityLabel="Example date"
      value={value}
      onChange={date => {
        onChange(date);
        setValue(date);
      }}
    />
  );
};

storiesOf('Base').add('DateInput', () => (
  <DateInputStory
    cancelTextIOS={text('Cancel Text IOS')}
    confirmTextIOS={text('Confirm Text IOS')}
    disabled={toggle('Disabled', false)}
    hasError={toggle('hasError', false)}
    mode={choice('Mode', ['date', 'datetime', 'time'] as const, 'date')}
  />
));
