export { useSetAccessibilityFocus } from './useSetAccessibilityFocus';
