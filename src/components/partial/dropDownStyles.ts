/*
 * Shared styles for a drop-down's rounded box and its chevron.
 */
import { StyleSheet } from 'react-native';
import { colors, spacing } from '#/components/theme';

/**
 * Half of it, 8, is subtracted from the 50% top to centre the chevron.
 */
const CHEVRON = 16;

export const dropDownStyles = StyleSheet.create({
  box: { height: 56, borderRadius: 30, overflow: 'hidden', backgroundColor: colors.brandPrimaryLight },
  chevron: {
    position: 'absolute',
    right: spacing.condensed,
    top: '50%',
    marginTop: -CHEVRON / 2,
    pointerEvents: 'none',
  },
});
