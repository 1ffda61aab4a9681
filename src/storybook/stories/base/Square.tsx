/*
 * Draws a plain coloured square, 100 by 100, for the animation stories.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '#/components/theme';

export const Square = () => <View style={styles.square} />;

const styles = StyleSheet.create({
  square: { width: 100, height: 100, backgroundColor: colors.brandPrimary },
});
