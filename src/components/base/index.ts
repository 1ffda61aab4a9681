export { Button, type ButtonProps } from './Button';
export { Flex, type FlexProps } from './Flex';
export { Icon, type IconProps } from './Icon';
export { Spinner, type SpinnerProps } from './Spinner';
export { Text, type TextProps } from './Text';
