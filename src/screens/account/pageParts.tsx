import { StyleSheet } from 'react-native';
import { Text } from '#/components/base/Text';
import { spacing } from '#/components/theme';

/** Renders nothing without a text: an empty heading would take the screen reader's focus. */
export const PageTitle = ({ children }: { children?: string | null }) =>
  children ? (
    <Text variant="title1" role="heading" style={styles.title}>
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  title: { marginBottom: spacing.standard },
});
