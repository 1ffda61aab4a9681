import { type ReactNode, type Ref, useState } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { defaultTheme } from '../../theme';
import { Icon } from '../Icon';
import { fieldStyles } from './fieldStyles';

export interface TextInputProps extends Omit<PlatformTextInputProps, 'style'> {
  before?: ReactNode;
  after?: ReactNode;
  hasError?: boolean;
  showErrorIcon?: boolean;
  /** Draws the field as focused; the keyboard's focus stays where it is. */
  focused?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  ref?: Ref<PlatformTextInput>;
}

const { colors } = defaultTheme;

export const TextInput = ({
  before,
  after,
  hasError = false,
  showErrorIcon = true,
  focused = false,
  multiline,
  onFocus,
  onBlur,
  style,
  inputStyle,
  ...rest
}: TextInputProps) => {
  const [isFocused, setFocused] = useState(focused);
  const [lastFocused, setLastFocused] = useState(focused);
  if (focused !== lastFocused) {
    setLastFocused(focused);
    setFocused(focused);
  }

  return (
    <View
      style={[
        fieldStyles.root,
        isFocused && fieldStyles.rootFocused,
        hasError && fieldStyles.rootError,
        style,
      ]}
    >
      {before && <View style={fieldStyles.contentWrapper}>{before}</View>}
      <PlatformTextInput
        placeholderTextColor={colors.textSecondary}
        selectionColor={colors.brandPrimary}
        allowFontScaling={false}
        aria-invalid={hasError}
        {...rest}
        multiline={multiline}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[fieldStyles.input, multiline && fieldStyles.multilineInput, inputStyle]}
      />
      {hasError && showErrorIcon && (
        <View style={fieldStyles.contentWrapper}>
          <Icon name="filled-alert-circle" color="brandSecondary" />
        </View>
      )}
      {after && <View style={fieldStyles.contentWrapper}>{after}</View>}
    </View>
  );
};
