export { WuiToggle as default } from './WuiToggle';
