import { createToggleButton } from './createToggleButton';
import { Radio } from './Radio';

export const RadioButton = createToggleButton(Radio);
