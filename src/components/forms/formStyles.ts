import { StyleSheet } from 'react-native';
import { spacing } from '#/components/theme';

export const formStyles = StyleSheet.create({
  wrapper: { flex: 1 },
  heading: { marginBottom: spacing.standard },
  description: { marginBottom: spacing.standard },
  formWrapper: { marginTop: spacing.gutter },
  inputWrapper: { marginTop: spacing.standard },
  titlePadding: { paddingBottom: spacing.expanded },
  content: { flex: 1, paddingHorizontal: spacing.gutter },
});
