/*
 * Shows a radio that keeps its own checked state and logs each change.
 */
import { useState } from 'react';
import { Radio } from '#/components/base';
import { action, storiesOf, toggle } from '#/storybook/runtime';

interface ExampleProps {
  disabled: boolean;
  onValueChange: (checked: boolean) => void;
}

const RadioExample = ({ disabled, onValueChange }: ExampleProps) => {
  const [checked, setChecked] = useState(false);
  // Stores and reports the same negated value, so the log shows the new state: a first press logs
  // `onValueChange(true)`.
  const flip = () => {
    setChecked(!checked);
    onValueChange(!checked);
  };
  return <Radio aria-label="Example" checked={checked} disabled={disabled} onPress={flip} />;
};

storiesOf('Base').add('Radio', () => (
  <RadioExample disabled={toggle('Disabled', false)} onValueChange={action('onValueChange')} />
));
