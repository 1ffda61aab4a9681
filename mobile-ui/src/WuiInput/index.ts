export { WuiInput as default } from './WuiInput';
