import { StyleSheet } from 'react-native';
import { colors, spacing } from '../theme';

const HEIGHT = 56;
const CHEVRON = 16;

export const dropDownStyles = StyleSheet.create({
  box: { height: HEIGHT, borderRadius: 30, overflow: 'hidden', backgroundColor: colors.brandPrimaryLight },
  chevron: {
    position: 'absolute',
    right: spacing.condensed,
    top: (HEIGHT - CHEVRON) / 2,
    pointerEvents: 'none',
  },
});
