import { StyleSheet } from 'react-native';
import { ListItem, type ListItemProps } from '#/components/base/ListItem';
import { Spinner } from '#/components/base/Spinner';
import { Text } from '#/components/base/Text';
import { SwitchRow } from '#/components/partial/SwitchRow';
import { spacing } from '#/components/theme';

interface AccountSettingsListItemProps extends Omit<ListItemProps, 'children'> {
  listItemLabel: string;
  listItemValue?: string;
  isListItemSwitch?: boolean;
  switchValue?: boolean;
  saving?: boolean;
  /** A value row without a chevron that ignores presses. */
  viewOnly?: boolean;
}

export const AccountSettingsListItem = ({
  listItemLabel,
  listItemValue,
  isListItemSwitch,
  switchValue = false,
  saving,
  viewOnly,
  onPress,
  ...rest
}: AccountSettingsListItemProps) =>
  isListItemSwitch ? (
    <SwitchRow label={listItemLabel} value={switchValue} saving={saving} onPress={onPress} {...rest} />
  ) : (
    <ListItem
      showChevron={!viewOnly}
      // Android keeps the description "busy" for a row without a label of its own.
      aria-label={[listItemLabel, listItemValue].filter(Boolean).join(' ')}
      aria-busy={saving}
      onPress={viewOnly ? undefined : onPress}
      {...rest}
    >
      <Text style={styles.label}>{listItemLabel}</Text>
      {saving && <Spinner size={16} tintColor="brandPrimary" />}
      <Text color="textSecondary" numberOfLines={1} textAlign="right" style={styles.value}>
        {listItemValue}
      </Text>
    </ListItem>
  );

const styles = StyleSheet.create({
  label: { marginRight: spacing.condensed },
  value: { flex: 1, marginLeft: spacing.standard },
});
