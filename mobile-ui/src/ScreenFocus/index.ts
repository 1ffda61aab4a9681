export { HeadingAwareText, ScreenFocus } from './ScreenFocus';
