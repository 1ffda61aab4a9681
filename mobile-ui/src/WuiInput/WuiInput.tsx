import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import WuiText from '../WuiText';
import { HelperText } from './HelperText';
import { getStylesWithTheme } from './styles';
import { WuiSearchInput } from './WuiSearchInput';
import { WuiTextarea, type WuiTextareaProps } from './WuiTextarea';
import { WuiTextInput } from './WuiTextInput';

interface WuiInputProps extends Omit<WuiTextareaProps, 'error'> {
  type?: 'text' | 'textarea' | 'search';
  label?: string;
  error?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A form field with its label and error text. */
export const WuiInput = ({
  type = 'text',
  label,
  error,
  containerStyle,
  right,
  onPressRight,
  ...field
}: WuiInputProps) => {
  const { theme } = useTheme();
  const common = { 'aria-label': label || field.placeholder, ...field, error: Boolean(error) };

  const renderField = () => {
    if (type === 'textarea') return <WuiTextarea {...common} />;
    if (type === 'search') return <WuiSearchInput {...common} />;
    return <WuiTextInput {...common} right={right} onPressRight={onPressRight} />;
  };

  return (
    <View style={[getStylesWithTheme(theme).container, containerStyle]}>
      {label ? <WuiText text={label} textVariant="font-subheading-2" /> : null}
      {renderField()}
      <HelperText error={error} />
    </View>
  );
};
