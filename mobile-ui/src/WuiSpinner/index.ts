export { WuiSpinner as default } from './WuiSpinner';
