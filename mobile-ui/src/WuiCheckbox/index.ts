export { animationDuration } from './useCheckAnimation';
export { WuiCheckbox as default } from './WuiCheckbox';
