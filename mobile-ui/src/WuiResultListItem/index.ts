export { WuiResultListItem as default } from './WuiResultListItem';
