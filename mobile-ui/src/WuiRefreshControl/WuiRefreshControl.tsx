import { RefreshControl } from 'react-native';
import { useTheme } from '../theme';
import type { WuiRefreshControlProps } from './WuiRefreshControl.types';

/** Lets a pull at the top of a list, or of any scroll view, load it anew. */
export const WuiRefreshControl = (props: WuiRefreshControlProps) => {
  const color = useTheme().theme.colors['color-icon-brand-default'];
  return <RefreshControl tintColor={color} colors={[color]} {...props} />;
};
