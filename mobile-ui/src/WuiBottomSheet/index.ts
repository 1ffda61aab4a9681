export { WuiBottomSheet as default } from './WuiBottomSheet';
