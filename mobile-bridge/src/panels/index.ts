export { ConnectAccountErrorScreen, checkAccountError } from './ConnectAccountErrorScreen';
export { ErrorScreen } from './ErrorScreen';
export { ListEmpty } from './ListEmpty';
export { ListLoading } from './ListLoading';
export { LiveChatBannerView } from './LiveChatBannerView';
export { Modal } from './Modal';
export { LargeTitle, RecordList, RecordPage, RowsLoading, rowIcons } from './RecordPage';
export { ShimmerBlock } from './ShimmerBlock';
export { useHeaderTitle } from './useHeaderTitle';
