import { useTheme } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useHeaderColor } from './headerColor';

interface RootViewProps {
  children: ReactNode;
  /** The safe-area edges to inset; all by default. */
  edges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
}

/** The root of a screen. The status bar area has the header's colour. */
export const RootView = ({ children, edges, style }: RootViewProps) => {
  const { colors } = useTheme().theme;
  const backgroundColor = useHeaderColor();
  return (
    <SafeAreaView edges={edges} style={[styles.full, { backgroundColor }, style]}>
      <View style={[styles.full, { backgroundColor: colors['color-background-default'] }]}>{children}</View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({ full: { width: '100%', height: '100%' } });
