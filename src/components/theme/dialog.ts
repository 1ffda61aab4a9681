import { StyleSheet } from 'react-native';
import { spacing } from './spacing';

/** Shared layout styles for dialog content. */
export const dialog = StyleSheet.create({
  wrapper: { paddingVertical: spacing.standard, paddingHorizontal: spacing.condensed },
  subheader: { marginTop: spacing.condensed },
  buttonWrapper: { marginTop: spacing.expanded },
  buttonBottom: { marginTop: spacing.standard },
  alignCenter: { alignItems: 'center' },
});
