import { useIsLocked } from '@wren/mobile-ui';
import { createContext, type Ref, useImperativeHandle, useRef, useState } from 'react';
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

/** Puts the keyboard focus into the field around a component. Does nothing in one that takes no input. */
export const FocusField = createContext(() => {});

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
  ref,
  ...rest
}: TextInputProps) => {
  const isLocked = useIsLocked();
  const input = useRef<PlatformTextInput>(null);
  useImperativeHandle(ref, () => input.current as PlatformTextInput, []);
  const [isFocused, setFocused] = useState(focused);
  const [lastFocused, setLastFocused] = useState(focused);
  if (focused !== lastFocused) {
    setLastFocused(focused);
    setFocused(focused);
  }

  return (
    <FieldFrame
      before={before}
      after={
        after && <FocusField value={() => void (readOnly || input.current?.focus())}>{after}</FocusField>
      }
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
        ref={input}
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
