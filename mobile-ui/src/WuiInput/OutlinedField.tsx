import { type ReactNode, type Ref, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { withTextScale } from '../textScale';
import { type ColorToken, useTheme } from '../theme';
import { withBrandFont } from '../theme/typeface';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import { useIsLocked } from '../useWrite';
import WuiText from '../WuiText';
import { withoutFocusRing } from '../withoutFocusRing';

export interface OutlinedFieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  disabled?: boolean;
  error?: boolean;
  rounded?: boolean;
  /** Styles the box; text properties are passed on to the input. */
  style?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  outlineStyle?: StyleProp<ViewStyle>;
  left?: ReactNode;
  right?: ReactNode;
}

const isTextStyle = (name: string) => /^(color|font|letter|lineHeight|padding|text)/.test(name);

const split = (style: StyleProp<TextStyle>) => {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    text: Object.fromEntries(entries.filter(([name]) => isTextStyle(name))) as TextStyle,
    box: Object.fromEntries(entries.filter(([name]) => !isTextStyle(name))) as ViewStyle,
  };
};

// Android uses this exact colour behind selected text, so it must be translucent.
const selectionColorOf = (color: string) => (Platform.OS === 'android' ? `${color}33` : color);

/** An outlined text field with focused and error states. */
export const OutlinedField = ({
  disabled = false,
  error = false,
  rounded = false,
  editable = true,
  style,
  contentStyle,
  outlineStyle,
  left,
  right,
  onFocus,
  onBlur,
  ...input
}: OutlinedFieldProps) => {
  const { theme } = useTheme();
  const { colors, border } = theme;
  const styles = getStylesWithTheme(theme);
  const isLocked = useIsLocked();
  const [isFocused, setIsFocused] = useState(false);
  const { text, box } = split(style);

  const outlineToken = (): ColorToken => {
    if (error) return 'color-border-critical-default';
    return isFocused ? 'color-border-active' : 'color-border-default';
  };
  const borderRadius = getBorderRadiusFromToken(
    border.radius[rounded ? 'border-radius-full' : 'border-radius-30'],
  );
  const scaling = { maxFontSizeMultiplier: WuiText.defaultProps.maxFontSizeMultiplier, ...input };
  const typography = StyleSheet.flatten([
    styles.text,
    input.multiline && styles.lines,
    disabled && styles.disabled,
    text,
    contentStyle,
  ]);

  return (
    <View style={[styles.field, disabled && styles.disabledField, { borderRadius }, box]}>
      <View
        style={[
          styles.outline,
          { borderRadius, borderWidth: isFocused ? 2 : 1, borderColor: colors[outlineToken()] },
          outlineStyle,
        ]}
      />
      {left && <View style={styles.left}>{left}</View>}
      <TextInput
        aria-label={input.placeholder}
        cursorColor={colors['color-icon-default']}
        selectionColor={selectionColorOf(colors['color-text-default'])}
        placeholderTextColor={colors['color-text-hint']}
        {...scaling}
        {...(error && { 'aria-invalid': true })}
        editable={editable && !disabled && !isLocked}
        onFocus={event => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={withTextScale(withBrandFont(typography), scaling)}
      />
      {right}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing, text }) => {
  const { fontLineHeight, ...face } = text['font-body-1'];
  const inset = getSpaceFromToken(spacing['space-80']);
  return StyleSheet.create({
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 48,
      backgroundColor: colors['color-background-surface-default'],
    },
    outline: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    left: { paddingLeft: inset },
    text: {
      ...face,
      flex: 1,
      alignSelf: 'stretch',
      minWidth: 0,
      color: colors['color-text-default'],
      paddingHorizontal: inset,
      paddingVertical: 0,
      ...withoutFocusRing,
    },
    lines: {
      lineHeight: fontLineHeight,
      paddingVertical: inset,
      textAlignVertical: 'top',
      // A browser's textarea auto-grows only with `field-sizing`.
      ...(Platform.OS === 'web' && ({ fieldSizing: 'content', resize: 'none' } as TextStyle)),
    },
    disabledField: { backgroundColor: colors['color-background-fill-disabled'] },
    disabled: { color: colors['color-text-disabled'] },
  });
});
