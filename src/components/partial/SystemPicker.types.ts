import type { StyleProp, ViewStyle } from 'react-native';
import type { TextInputProps } from '../base';
import type { Option } from '../base/Picker';

export interface SystemPickerProps<Value extends string | number>
  extends Omit<TextInputProps, 'value' | 'onChange' | 'style'> {
  /** The value of the chosen option. */
  value?: Value | null;
  onChange: (option: Option<Value>) => void;
  options?: Option<Value>[];
  placeholder?: string;
  /** The sheet's title, where the picker opens in one. */
  title?: string;
  /** What is chosen here; it is spoken before the choice. */
  accessibilityLabelPrefix?: string;
  style?: StyleProp<ViewStyle>;
}
