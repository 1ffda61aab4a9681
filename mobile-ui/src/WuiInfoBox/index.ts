export { WuiInfoBox as default } from './WuiInfoBox';
