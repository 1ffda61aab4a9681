export { DEFAULT_KEYBOARD_TOOLBAR, DefaultKeyboardToolbar as default } from './DefaultKeyboardToolbar';
