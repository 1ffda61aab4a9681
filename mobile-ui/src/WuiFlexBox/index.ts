export { WuiFlexBox as default } from './WuiFlexBox';
