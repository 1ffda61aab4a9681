export { WuiFooter as default } from './WuiFooter';
