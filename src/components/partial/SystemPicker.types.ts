import type { Option } from '#/components/base/Picker';
import type { FieldFrameProps } from '#/components/base/TextInput';

export interface SystemPickerProps<Value extends string | number>
  extends Omit<FieldFrameProps, 'after' | 'focused'> {
  /** The selected value. */
  value?: Value | null;
  onChange: (option: Option<Value>) => void;
  options?: Option<Value>[];
  placeholder?: string;
  /** The sheet's title, where the picker opens in one. */
  title?: string;
  /** What the picker is for; screen readers announce it before the value. */
  accessibilityLabelPrefix?: string;
}
