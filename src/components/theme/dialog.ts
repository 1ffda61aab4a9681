import { StyleSheet } from 'react-native';
import { spacing } from './spacing';

/** The common layout of what dialogs hold. */
export const dialog = StyleSheet.create({
  wrapper: { paddingVertical: spacing.standard, paddingHorizontal: spacing.condensed },
  subheader: { marginTop: spacing.condensed },
  buttonWrapper: { marginTop: spacing.expanded },
  buttonBottom: { marginTop: spacing.standard },
  alignCenter: { alignItems: 'center' },
});
