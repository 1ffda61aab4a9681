export { WuiTabs as default } from './WuiTabs';
