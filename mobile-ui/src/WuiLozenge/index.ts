export { WuiLozenge as default } from './WuiLozenge';
