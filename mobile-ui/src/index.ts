export { default as Banner } from './Banner';
export { BottomInset, useBottomInset } from './BottomInset';
export { default as DefaultKeyboardToolbar } from './DefaultKeyboardToolbar';
export { default as EmptyList } from './EmptyList';
export { hidden } from './hidden';
export { default as KeyboardAvoider, KEYBOARD_HIDE, KEYBOARD_SHOW } from './KeyboardAvoider';
export { ChunkFallbackContext, type ChunkFallbackProps, lazyChunk } from './lazyChunk';
export { type LoadState, loadState, useEndReached, useLoadState, useRequest, useRetry } from './loadState';
export { default as NavBarHeader } from './NavBarHeader';
export { nativeDriver } from './nativeDriver';
export { cleanHtml, decodeEntities, default as SafeHtml, htmlFromText, textFromHtml } from './SafeHtml';
export { HeadingAwareText, ScreenFocus, useScreenTitle } from './ScreenFocus';
export { default as ThemeProvider, type Theme, useTheme } from './theme';
export { themedStyles } from './themedStyles';
export { getBorderRadiusFromToken, getSizeFromToken, getSpaceFromToken } from './tokens';
export { useOnReturn } from './useOnReturn';
export {
  dropInput,
  exitWhenWritten,
  isUnclear,
  sendInTurn,
  sendOnce,
  UnclearError,
  useIsClosed,
  useIsLocked,
  useKeptInput,
  useWrite,
  WriteScope,
  whenWritten,
} from './useWrite';
export { default as WuiAccordionItem } from './WuiAccordionItem';
export { default as WuiAvatar } from './WuiAvatar';
export { default as WuiBottomSheet } from './WuiBottomSheet';
export { default as WuiButton } from './WuiButton';
export { default as WuiButtonCard, type WuiButtonCardProps } from './WuiButtonCard';
export { default as WuiCheckbox } from './WuiCheckbox';
export { default as WuiFlexBox } from './WuiFlexBox';
export { default as WuiFooter } from './WuiFooter';
export { default as WuiIcon, type IconSource } from './WuiIcon';
export { default as WuiInfoBox } from './WuiInfoBox';
export { default as WuiInput } from './WuiInput';
export { default as WuiLink } from './WuiLink';
export { default as WuiList } from './WuiList';
export { default as WuiListItem, getPressableStylesWithTheme } from './WuiListItem';
export { default as WuiLozenge } from './WuiLozenge';
export { default as WuiQuickLinkTile } from './WuiQuickLinkTile';
export { default as WuiRefreshControl } from './WuiRefreshControl';
export { default as WuiResultListItem } from './WuiResultListItem';
export { default as WuiSearch } from './WuiSearch';
export { default as WuiSkeleton } from './WuiSkeleton';
export { default as WuiSpinner } from './WuiSpinner';
export { default as WuiTabs } from './WuiTabs';
export { default as WuiText } from './WuiText';
export { default as WuiTile } from './WuiTile';
export { default as WuiToastProvider, ModalToasts, useToast } from './WuiToastProvider';
export { default as WuiToggle } from './WuiToggle';
