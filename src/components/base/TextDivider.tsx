import { StyleSheet } from 'react-native';
import { type Spacing, spacing } from '#/components/theme';
import { Divider } from './Divider';
import { Flex } from './Flex';
import { Text } from './Text';

interface TextDividerProps {
  label?: string;
  marginVertical?: Spacing;
}

/** A divider with a label, such as "or". */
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
  // Centres the line vertically instead of stretching it to the row's height.
  rule: { flex: 1, alignSelf: 'center' },
  label: { marginHorizontal: spacing.standard },
});
