export * as CardTypes from './Card';
export { Card, type CardProps } from './Card';
