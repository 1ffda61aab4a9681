import { useIsLocked } from '@wren/mobile-ui';
import { type Ref, useState } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { colors } from '#/components/theme';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';
import { fieldStyles } from './fieldStyles';

export interface TextInputProps extends Omit<PlatformTextInputProps, 'style'>, FieldFrameProps {
  inputStyle?: StyleProp<TextStyle>;
  ref?: Ref<PlatformTextInput>;
}

/** `focused` only styles the field; it doesn't move the keyboard focus. */
export const TextInput = ({
  before,
  after,
  hasError,
  showErrorIcon,
  focused = false,
  multiline,
  readOnly,
  onFocus,
  onBlur,
  style,
  inputStyle,
  ...rest
}: TextInputProps) => {
  const isLocked = useIsLocked();
  const [isFocused, setFocused] = useState(focused);
  const [lastFocused, setLastFocused] = useState(focused);
  if (focused !== lastFocused) {
    setLastFocused(focused);
    setFocused(focused);
  }

  return (
    <FieldFrame
      before={before}
      after={after}
      hasError={hasError}
      showErrorIcon={showErrorIcon}
      focused={isFocused}
      style={style}
    >
      <PlatformTextInput
        placeholderTextColor={colors.textSecondary}
        selectionColor={colors.brandPrimary}
        allowFontScaling={false}
        aria-invalid={hasError}
        {...rest}
        readOnly={readOnly || isLocked}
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
    </FieldFrame>
  );
};
