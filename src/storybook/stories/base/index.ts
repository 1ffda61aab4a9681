/* The stories of this folder, in the order in which the gallery lists them. */
import './Button.stories';
import './Checkbox.stories';
import './DateInput.stories';
import './Icon.stories';
import './InputWrapper.stories';
import './MaskedTextInput.stories';
import './Spinner.stories';
import './TextInput.stories';
