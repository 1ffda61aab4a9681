export { WuiQuickLinkTile as default } from './WuiQuickLinkTile';
