import { StyleSheet } from 'react-native';
import { type Spacing, spacing } from '../theme';
import { Divider } from './Divider';
import { Flex } from './Flex';
import { Text } from './Text';

interface TextDividerProps {
  label?: string;
  marginVertical?: Spacing;
}

/** A short word between two ways to go on, such as "or". */
export const TextDivider = ({ label = '', marginVertical = 'gutter' }: TextDividerProps) => (
  <Flex flexDirection="row" alignItems="center" marginVertical={marginVertical}>
    <Divider style={styles.rule} />
    <Text variant="body2" color="textSecondary" textAlign="center" style={styles.label}>
      {label}
    </Text>
    <Divider style={styles.rule} />
  </Flex>
);

const styles = StyleSheet.create({
  // Beside a text a rule lies in the middle, not at the full height of the row.
  rule: { flex: 1, alignSelf: 'center' },
  label: { marginHorizontal: spacing.standard },
});
