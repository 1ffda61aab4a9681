import { StyleSheet } from 'react-native';
import type { ColorToken, TextVariant, Theme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSizeFromToken, getSpaceFromToken } from '../tokens';

export type ButtonVariant =
  'primary' | 'secondary' | 'tertiary' | 'link' | 'inversed' | 'transparent' | 'critical';
export type ButtonSize = 'small' | 'medium' | 'large';
type ButtonState = 'default' | 'disabled' | 'pressed';

interface VariantColors {
  background: ColorToken;
  text: ColorToken;
  border?: ColorToken;
  disabledBackground: ColorToken;
  disabledBorder?: ColorToken;
  pressedBackground: ColorToken;
}

const variants: Record<ButtonVariant, VariantColors> = {
  primary: {
    background: 'color-background-fill-brand-default',
    text: 'color-text-inverse-default',
    disabledBackground: 'color-background-fill-disabled',
    pressedBackground: 'color-background-fill-brand-active',
  },
  secondary: {
    background: 'color-background-fill-brand-secondary-default',
    text: 'color-text-link-default',
    border: 'color-border-brand-secondary-default',
    disabledBackground: 'color-background-fill-brand-disabled',
    disabledBorder: 'color-border-disabled',
    pressedBackground: 'color-background-fill-brand-secondary-active',
  },
  tertiary: {
    background: 'color-background-fill-brand-tertiary-default',
    text: 'color-text-link-default',
    disabledBackground: 'color-background-fill-disabled',
    pressedBackground: 'color-background-fill-brand-tertiary-active',
  },
  link: {
    background: 'color-background-fill-transparent-default',
    text: 'color-text-link-default',
    disabledBackground: 'color-background-fill-transparent-default',
    pressedBackground: 'color-background-fill-transparent-default',
  },
  inversed: {
    background: 'color-background-fill-inverse-default',
    text: 'color-text-link-default',
    disabledBackground: 'color-background-fill-disabled',
    pressedBackground: 'color-background-fill-inverse-active',
  },
  transparent: {
    background: 'color-background-fill-transparent-default',
    text: 'color-text-link-default',
    disabledBackground: 'color-background-fill-disabled',
    pressedBackground: 'color-background-fill-transparent-active',
  },
  critical: {
    background: 'color-background-fill-critical-secondary-default',
    text: 'color-text-critical-default',
    border: 'color-border-critical-default',
    disabledBackground: 'color-background-fill-disabled',
    disabledBorder: 'color-border-disabled',
    pressedBackground: 'color-background-fill-critical-secondary-active',
  },
};

export const getButtonStyles = ({ colors, border }: Theme, state: ButtonState, variant: ButtonVariant) => {
  const of = variants[variant] ?? variants.primary;
  const isDisabled = state === 'disabled';
  const borderToken = isDisabled ? of.disabledBorder : of.border;
  const backgrounds = {
    default: of.background,
    disabled: of.disabledBackground,
    pressed: of.pressedBackground,
  };

  return {
    backgroundColor: colors[backgrounds[state]],
    textColor: colors[isDisabled ? 'color-text-disabled' : of.text],
    borderColor: borderToken && colors[borderToken],
    borderRadius: border.radius['border-radius-full'],
  };
};

export const getButtonHeight = ({ size }: Theme, buttonSize: ButtonSize = 'large') => {
  if (buttonSize === 'small') return getSizeFromToken(size['size-200']);
  return getSizeFromToken(buttonSize === 'medium' ? size['size-240'] : size['size-280']);
};

export const getTextVariant = (
  buttonSize: ButtonSize = 'medium',
  variant: ButtonVariant = 'primary',
): TextVariant => {
  if (buttonSize === 'small') return 'font-subheading-2';
  return buttonSize === 'medium' && variant === 'link' ? 'font-subheading-1' : 'font-heading-4';
};

export const getStylesWithTheme = themedStyles(({ size, spacing }) =>
  StyleSheet.create({
    pill: { minWidth: getSizeFromToken(size['size-480']), justifyContent: 'center' },
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: getSizeFromToken(size['size-480']),
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
    },
    linkContent: { paddingHorizontal: 0 },
    // The margin only shows when the label wraps.
    label: { textAlign: 'center', flexShrink: 1, flexGrow: 0, marginVertical: 4 },
    afterIcon: { marginLeft: getSpaceFromToken(spacing['space-40']) },
    beforeIcon: { marginRight: getSpaceFromToken(spacing['space-40']) },
  }),
);
