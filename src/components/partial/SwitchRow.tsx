import { StyleSheet, View } from 'react-native';
import { ListItem, type ListItemProps, Spinner, Switch, Text } from '#/components/base';
import { spacing } from '#/components/theme';

export interface SwitchRowProps extends Omit<ListItemProps, 'children'> {
  label: string;
  value: boolean;
  saving?: boolean;
}

/** A labelled switch whose touch target is the whole row. */
export const SwitchRow = ({ label, value, saving = false, ...rest }: SwitchRowProps) => (
  <ListItem
    role="switch"
    aria-label={label}
    aria-checked={value}
    aria-busy={saving}
    showChevron={false}
    {...rest}
  >
    <View style={styles.label}>
      <Text style={styles.text}>{label}</Text>
      {saving && <Spinner size={16} tintColor="objectSubtle" />}
    </View>
    <Switch value={value} disabled={rest.disabled} />
  </ListItem>
);

const styles = StyleSheet.create({
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.condensed },
  text: { flexShrink: 1 },
});
