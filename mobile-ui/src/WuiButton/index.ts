export { getButtonHeight, getButtonStyles, getTextVariant } from './styles';
export { WuiButton as default } from './WuiButton';
