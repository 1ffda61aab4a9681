export { WuiLink as default } from './WuiLink';
