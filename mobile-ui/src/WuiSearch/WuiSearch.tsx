import { useState } from 'react';
import { type StyleProp, type TextInputProps, View, type ViewStyle } from 'react-native';
import { SearchIcon } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import WuiIcon from '../WuiIcon';
import { ClearControl } from '../WuiInput/ClearControl';
import { HelperText } from '../WuiInput/HelperText';
import { OutlinedField } from '../WuiInput/OutlinedField';
import { getStylesWithTheme } from '../WuiInput/styles';
import WuiText from '../WuiText';

interface WuiSearchProps {
  label?: string;
  placeholder?: string;
  error?: string;
  rounded?: boolean;
  inputMode?: TextInputProps['inputMode'];
  onChangeText?: (text: string) => void;
  onClearText?: () => void;
  onSubmit?: (text: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An uncontrolled search field. */
export const WuiSearch = ({
  label,
  placeholder,
  error,
  rounded,
  inputMode = 'search',
  onChangeText,
  onClearText,
  onSubmit,
  containerStyle,
}: WuiSearchProps) => {
  const { theme } = useTheme();
  const [text, setText] = useState('');

  return (
    <View style={[getStylesWithTheme(theme).container, containerStyle]}>
      {label ? <WuiText text={label} textVariant="font-subheading-2" /> : null}
      <OutlinedField
        testID="textInputSearch"
        aria-label={label || placeholder || 'Search'}
        placeholder={placeholder}
        value={text}
        error={Boolean(error)}
        rounded={rounded}
        inputMode={inputMode}
        returnKeyType="search"
        onChangeText={typed => {
          setText(typed);
          onChangeText?.(typed);
        }}
        onSubmitEditing={() => onSubmit?.(text)}
        left={
          <WuiIcon.Simple src={SearchIcon} iconSize="size-20" color={theme.colors['color-icon-default']} />
        }
        right={
          text ? (
            <ClearControl
              onPress={() => {
                setText('');
                onClearText?.();
              }}
            />
          ) : null
        }
      />
      <HelperText error={error} />
    </View>
  );
};
