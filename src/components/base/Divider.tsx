import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, type Spacing, spacing } from '#/components/theme';

interface DividerProps {
  marginVertical?: Spacing;
  style?: StyleProp<ViewStyle>;
}

/** A full-width horizontal line. */
export const Divider = ({ marginVertical, style }: DividerProps) => (
  <View style={[styles.rule, marginVertical && { marginVertical: spacing[marginVertical] }, style]} />
);

const styles = StyleSheet.create({
  rule: { height: 1, alignSelf: 'stretch', backgroundColor: colors.bridgeColorBorderSecondary },
});
