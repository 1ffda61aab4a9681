export { getPressableStylesWithTheme } from './styles';
export { WuiListItem as default } from './WuiListItem';
