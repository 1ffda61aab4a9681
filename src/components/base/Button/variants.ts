import type { ViewStyle } from 'react-native';
import { type Color, colors, hexToRgba, type TextVariant } from '#/components/theme';

export const BUTTON_HEIGHT = 48;
export const BUTTON_RADIUS = 30;

export const BUTTON_VARIANTS = [
  'primary',
  'objectPrimary',
  'secondary',
  'tertiary',
  'tertiaryInverse',
  'tertiarySuccess',
  'text',
  'textSecondary',
  'quaternary',
  'link',
] as const;

export type ButtonVariant = (typeof BUTTON_VARIANTS)[number];

interface Look {
  box: ViewStyle;
  /** The colour of the label and the spinner. */
  color: Color;
  text: TextVariant;
  pressed?: ViewStyle;
  disabled: ViewStyle;
}

const large: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: BUTTON_RADIUS,
  minHeight: BUTTON_HEIGHT,
  paddingHorizontal: 16,
  paddingVertical: 6,
};

const small: ViewStyle = { ...large, minHeight: 40, paddingHorizontal: 12, paddingVertical: 4 };

const underlined = (line: Color, color: Color): Look => ({
  box: { borderBottomWidth: 2, paddingBottom: 2, borderColor: hexToRgba(colors[line], 0.3) },
  color,
  text: 'body1Bold',
  disabled: { opacity: 0.65 },
});

export const buttonVariants: Record<ButtonVariant, Look> = {
  primary: {
    box: { ...large, backgroundColor: colors.brandPrimary },
    color: 'textInverse',
    text: 'title3',
    pressed: { backgroundColor: colors.textNavyBlue },
    disabled: { opacity: 0.5 },
  },
  objectPrimary: {
    box: { ...large, backgroundColor: colors.objectPrimary },
    color: 'textInverse',
    text: 'title3',
    disabled: { backgroundColor: hexToRgba(colors.objectPrimary, 0.5) },
  },
  secondary: {
    box: {
      ...large,
      backgroundColor: colors.backgroundPrimary,
      borderWidth: 1,
      borderColor: colors.brandActionBlueLight,
    },
    color: 'brandPrimary',
    text: 'title3',
    pressed: { backgroundColor: colors.brandPrimaryLight, borderColor: 'transparent' },
    disabled: { opacity: 0.65 },
  },
  tertiary: {
    box: {
      ...small,
      backgroundColor: colors.backgroundPrimary,
      borderWidth: 1.5,
      borderColor: colors.brandPrimaryLight,
    },
    color: 'brandPrimary',
    text: 'body1Bold',
    disabled: { opacity: 0.65 },
  },
  tertiaryInverse: {
    box: {
      ...small,
      backgroundColor: colors.backgroundInverse,
      borderWidth: 1,
      borderColor: colors.objectInverse,
    },
    color: 'textInverse',
    text: 'body1Bold',
    disabled: { opacity: 0.65 },
  },
  tertiarySuccess: {
    box: {
      ...small,
      backgroundColor: colors.backgroundPrimary,
      borderWidth: 1,
      borderColor: colors.objectSubtle,
    },
    color: 'textGreen',
    text: 'body1Bold',
    disabled: { opacity: 0.65 },
  },
  text: underlined('brandPrimary', 'brandPrimary'),
  textSecondary: underlined('brandSecondary', 'brandSecondary'),
  quaternary: {
    box: {
      ...large,
      borderRadius: 12,
      borderWidth: 2,
      borderColor: colors.brandActionBlueLight,
      minHeight: 36,
      marginRight: 16,
      paddingVertical: 4,
    },
    color: 'brandPrimary',
    text: 'body1Bold',
    pressed: { backgroundColor: colors.objectSubtle },
    disabled: { opacity: 0.5 },
  },
  link: underlined('brandActionBlue', 'brandPrimary'),
};
