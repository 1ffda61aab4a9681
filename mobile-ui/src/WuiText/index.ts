export { WuiText as default, type WuiTextProps } from './WuiText';
