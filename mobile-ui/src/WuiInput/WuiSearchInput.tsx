import { SearchIcon } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import WuiIcon from '../WuiIcon';
import { ClearControl } from './ClearControl';
import { OutlinedField } from './OutlinedField';
import type { WuiTextInputProps } from './WuiTextInput';

/** A controlled search field. */
export const WuiSearchInput = ({ value, onChangeText, style: _, ...field }: WuiTextInputProps) => {
  const { theme } = useTheme();

  return (
    <OutlinedField
      {...field}
      value={value}
      onChangeText={onChangeText}
      inputMode="search"
      left={<WuiIcon.Simple src={SearchIcon} iconSize="size-20" color={theme.colors['color-icon-default']} />}
      right={value ? <ClearControl onPress={() => onChangeText?.('')} /> : null}
    />
  );
};
