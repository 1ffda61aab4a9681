export { default as SafeHtml, htmlFromText, textFromHtml } from './SafeHtml';
export { default as ThemeProvider, type Theme, useTheme } from './theme';
export { getBorderRadiusFromToken, getSizeFromToken, getSpaceFromToken } from './tokens';
export { default as WuiButton } from './WuiButton';
export { default as WuiFlexBox } from './WuiFlexBox';
export { default as WuiIcon } from './WuiIcon';
export { default as WuiText } from './WuiText';
