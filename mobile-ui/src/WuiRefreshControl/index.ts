export { WuiRefreshControl as default } from './WuiRefreshControl';
