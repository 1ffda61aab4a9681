import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/base';
import { defaultTheme } from '#/components/theme';
import { dropDownStyles } from './dropDownStyles';
import type { SystemPickerProps } from './SystemPicker.types';

/** The native picker: in a browser, a `<select>`. */
export const SystemPicker = <Value extends string | number>({
  value,
  onChange,
  options = [],
  placeholder,
  accessibilityLabelPrefix,
}: SystemPickerProps<Value>) => {
  const chosen = options.findIndex(option => option.value === value);

  return (
    <View style={[dropDownStyles.box, styles.box]}>
      <select
        aria-label={accessibilityLabelPrefix || placeholder}
        value={chosen}
        onChange={({ target }) => onChange(options[Number(target.value)])}
        style={{ ...selectStyle, color: chosen < 0 ? colors.textSecondary : colors.textPrimary }}
      >
        {chosen < 0 && (
          <option value={-1} disabled>
            {placeholder}
          </option>
        )}
        {options.map(({ label }, at) => (
          <option key={label} value={at}>
            {label}
          </option>
        ))}
      </select>
      <View style={dropDownStyles.chevron}>
        <Icon name="chevron-down" size={16} color="objectPrimary" />
      </View>
    </View>
  );
};

const { colors, fontFamilies, fontSizes, spacing } = defaultTheme;

// Matches the height of the text fields next to it.
const styles = StyleSheet.create({ box: { height: 52 } });

const selectStyle = {
  appearance: 'none',
  width: '100%',
  height: '100%',
  border: 0,
  borderRadius: 30,
  paddingInline: `${spacing.standard}px ${spacing.gutter + spacing.base}px`,
  backgroundColor: colors.brandPrimaryLight,
  fontFamily: fontFamilies.body1,
  fontSize: fontSizes.body1,
  textOverflow: 'ellipsis',
} as const;
