export { WuiSearch as default } from './WuiSearch';
