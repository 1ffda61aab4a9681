export { Text, type TextProps } from './Text';
export { TEXT_VARIANTS } from './variants';
