export { WuiTile as default } from './WuiTile';
