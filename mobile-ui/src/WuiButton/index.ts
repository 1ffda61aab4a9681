export { getButtonHeight, getButtonStyles, getTextVariant } from './styles';
export { WuiButton as default, type WuiButtonProps } from './WuiButton';
