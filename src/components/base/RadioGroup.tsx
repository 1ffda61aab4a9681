import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface RadioOptionProps<Value> {
  label: string;
  value: Value;
  checked: boolean;
  /** Called without a value when the selection is cleared. */
  onValueChange?: (value?: Value) => void;
  pressable?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface RadioGroupProps<Value>
  extends Pick<RadioOptionProps<Value>, 'onValueChange' | 'pressable' | 'style' | 'textStyle'> {
  options: { label: string; value: Value }[];
  value?: Value;
  /** Renders one option. */
  component: ComponentType<RadioOptionProps<NoInfer<Value>>>;
  orientation?: 'horizontal' | 'vertical';
  containerStyle?: StyleProp<ViewStyle>;
}

/** A single-choice group. */
export const RadioGroup = <Value,>({
  options,
  value: chosen,
  component: Option,
  orientation = 'vertical',
  containerStyle,
  ...each
}: RadioGroupProps<Value>) => (
  <View role="radiogroup" style={[orientation === 'horizontal' && styles.row, containerStyle]}>
    {options.map(({ label, value }) => (
      <Option key={label} {...each} label={label} value={value} checked={value === chosen} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
