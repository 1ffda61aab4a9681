export { WuiButtonCard as default, type WuiButtonCardProps } from './WuiButtonCard';
