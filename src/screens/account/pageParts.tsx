import { StyleSheet } from 'react-native';
import { Spinner, Text } from '#/components/base';
import { spacing } from '#/components/theme';

/** Renders nothing without a text: an empty heading would take the screen reader's focus. */
export const PageTitle = ({ children }: { children?: string | null }) =>
  children ? (
    <Text variant="title1" role="heading" style={styles.title}>
      {children}
    </Text>
  ) : null;

/** Centred in the page's remaining space. */
export const PageSpinner = () => <Spinner style={styles.spinner} />;

const styles = StyleSheet.create({
  title: { marginBottom: spacing.standard },
  spinner: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.gutter },
});
