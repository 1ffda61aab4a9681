export * as ButtonTypes from './Button';
export { Button, type ButtonProps } from './Button';
