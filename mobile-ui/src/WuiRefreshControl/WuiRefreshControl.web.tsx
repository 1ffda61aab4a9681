import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Refresh } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import WuiIcon from '../WuiIcon';
import WuiText from '../WuiText';
import type { WuiRefreshControlProps } from './WuiRefreshControl.types';

/** Browsers have no pull-to-refresh, so a button above the list refreshes it. */
export const WuiRefreshControl = ({ refreshing, onRefresh, style, children }: WuiRefreshControlProps) => {
  const color = useTheme().theme.colors['color-text-link-default'];

  return (
    <View style={[styles.container, style]}>
      <Pressable
        role="button"
        aria-label="Refresh"
        aria-busy={refreshing}
        disabled={refreshing}
        onPress={onRefresh}
        style={styles.button}
      >
        {refreshing ? (
          <ActivityIndicator size="small" color={color} aria-label="Loading" />
        ) : (
          <>
            <WuiIcon.Simple src={Refresh} iconSize="size-14" color={color} />
            <WuiText text="Refresh" textVariant="font-subheading-2" style={{ color }} />
          </>
        )}
      </Pressable>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1 },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 44 },
});
