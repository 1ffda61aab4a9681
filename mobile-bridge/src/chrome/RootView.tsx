import { useTheme } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useHeaderColor } from './headerColor';

interface RootViewProps {
  children: ReactNode;
  /** The edges of the phone that the screen keeps clear of: all unless given. */
  edges?: readonly Edge[];
  style?: StyleProp<ViewStyle>;
}

/** The root of a screen. What the phone's own signs lie on has the colour of the header. */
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
