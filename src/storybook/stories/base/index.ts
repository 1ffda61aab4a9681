/* The stories of this folder, in the order in which the gallery lists them. */
import './Button.stories';
import './Icon.stories';
import './Spinner.stories';
