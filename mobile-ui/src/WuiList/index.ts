export { getDefaultPaddingList, getDividerStylesWithTheme } from './styles';
export { WuiList as default } from './WuiList';
