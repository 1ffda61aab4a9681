import { StyleSheet } from 'react-native';
import { Checkbox, Flex, Text } from '#/components/base';

interface ConsentRowProps {
  text: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

/** Only the box toggles, so that a touch on the text while scrolling gives no consent. */
export const ConsentRow = ({ text, isChecked, onChange }: ConsentRowProps) => (
  <Flex flexDirection="row" alignItems="center" gap={4}>
    <Checkbox checked={isChecked} onPress={() => onChange(!isChecked)} aria-label={text} />
    <Text variant="body2" aria-hidden style={styles.text}>
      {text}
    </Text>
  </Flex>
);

const styles = StyleSheet.create({ text: { flex: 1 } });
