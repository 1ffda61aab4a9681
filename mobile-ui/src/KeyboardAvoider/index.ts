export { KeyboardAvoider as default } from './KeyboardAvoider';
export { KEYBOARD_HIDE, KEYBOARD_SHOW } from './keyboardEvents';
