/*
 * Shows a checkbox that keeps its own checked state, since the panel offers only the disabled
 * switch.
 */
import { useState } from 'react';
import { Checkbox, type CheckboxProps } from '#/components/base';
import { action, storiesOf, toggle } from '#/storybook/runtime';

const CheckboxExample = (props: CheckboxProps) => {
  const [checked, setChecked] = useState(false);
  return <Checkbox {...props} aria-label="Example" checked={checked} onPress={() => setChecked(!checked)} />;
};

/**
 * Created once here, so the checkbox receives the same callback on every render.
 */
const onValueChange = action('onValueChange');

storiesOf('Base').add('Checkbox', () => (
  <CheckboxExample disabled={toggle('Disabled', false)} onValueChange={onValueChange} />
));
