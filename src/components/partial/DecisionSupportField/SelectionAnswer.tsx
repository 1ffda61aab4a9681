import { Picker } from '#/components/base';
import type { InputProps } from './types';

export const SelectionAnswer = ({
  selectOptions,
  isNoOptionSelectionEnabled,
  noOptionSelectionDisplayName,
  onChange,
  disabled,
  accessibilityLabel,
}: InputProps) => {
  if (!selectOptions) return null;
  const noOption =
    isNoOptionSelectionEnabled && noOptionSelectionDisplayName
      ? [{ label: noOptionSelectionDisplayName, value: null }]
      : [];

  return (
    <Picker<string | null>
      accessibilityLabel={accessibilityLabel}
      options={[...selectOptions, ...noOption]}
      disabled={disabled}
      onChange={({ value }) => onChange(value)}
    />
  );
};
