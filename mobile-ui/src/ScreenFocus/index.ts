export { HeadingAwareText, ScreenFocus, useScreenTitle } from './ScreenFocus';
