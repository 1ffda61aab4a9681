import { RefreshControl } from 'react-native';
import { useTheme } from '../theme';
import type { WuiRefreshControlProps } from './WuiRefreshControl.types';

/** Pull-to-refresh for a list or scroll view. */
export const WuiRefreshControl = (props: WuiRefreshControlProps) => {
  const color = useTheme().theme.colors['color-icon-brand-default'];
  return <RefreshControl tintColor={color} colors={[color]} {...props} />;
};
