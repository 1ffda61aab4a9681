export * as FlexTypes from './Flex';
export { Flex, type FlexProps } from './Flex';
