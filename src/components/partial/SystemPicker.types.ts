import type { Option } from '../base/Picker';
import type { FieldFrameProps } from '../base/TextInput';

export interface SystemPickerProps<Value extends string | number>
  extends Omit<FieldFrameProps, 'after' | 'focused'> {
  /** The value of the chosen option. */
  value?: Value | null;
  onChange: (option: Option<Value>) => void;
  options?: Option<Value>[];
  placeholder?: string;
  /** The sheet's title, where the picker opens in one. */
  title?: string;
  /** What is chosen here; it is spoken before the choice. */
  accessibilityLabelPrefix?: string;
}
