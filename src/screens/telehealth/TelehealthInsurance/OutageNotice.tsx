import { StyleSheet } from 'react-native';
import { Text } from '#/components/base';
import { Alert } from '#/components/partial/Alert';
import { spacing } from '#/components/theme';
import { useOutages } from '#/core/outages/useOutages';

export const OutageNotice = ({ source }: { source: string }) => {
  const outage = useOutages(source);
  if (!outage) return null;

  return (
    <Alert style={styles.notice}>
      <Text variant="body2">{outage.message}</Text>
    </Alert>
  );
};

const styles = StyleSheet.create({ notice: { marginBottom: spacing.gutter } });
