import { Checkbox } from './Checkbox';
import { createToggleButton } from './createToggleButton';

export const CheckboxButton = createToggleButton(Checkbox);
