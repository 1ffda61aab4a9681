import { Picker as DropDown } from '@react-native-picker/picker';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/base';
import { colors } from '#/components/theme';
import { dropDownStyles } from './dropDownStyles';
import type { SystemPickerProps } from './SystemPicker.types';

/** The native picker: on Android, an inline drop-down. */
export const SystemPicker = <Value extends string | number>({
  value,
  onChange,
  options = [],
  placeholder = '',
  accessibilityLabelPrefix,
}: SystemPickerProps<Value>) => {
  const chosen = options.find(option => option.value === value);

  return (
    <View style={dropDownStyles.box}>
      <DropDown
        accessibilityLabel={[accessibilityLabelPrefix, chosen?.label].filter(Boolean).join(': ')}
        dropdownIconColor={colors.transparent}
        selectedValue={chosen?.value}
        onValueChange={picked => {
          const option = options.find(other => other.value === picked);
          if (option) onChange(option);
        }}
        style={styles.dropDown}
      >
        {!chosen && <DropDown.Item label={placeholder} value={undefined} color={colors.textSecondary} />}
        {options.map(option => (
          <DropDown.Item key={option.value} label={option.label} value={option.value} />
        ))}
      </DropDown>
      <View style={dropDownStyles.chevron}>
        <Icon name="chevron-down" size={16} color="objectPrimary" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ dropDown: { flex: 1, backgroundColor: colors.brandPrimaryLight } });
