export { pressBySpace } from './pressBySpace';
export { useSetAccessibilityFocus } from './useSetAccessibilityFocus';
