export { DefaultKeyboardToolbar as default } from './DefaultKeyboardToolbar';
