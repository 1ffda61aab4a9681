import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type Color, colors } from '#/components/theme';
import { type GlyphName, Icon } from './Icon';

export const ICON_BUTTON_VARIANTS = [
  'primary',
  'primaryInverse',
  'secondary',
  'secondaryInverse',
  'tertiary',
  'tertiaryInverse',
] as const;
export const ICON_BUTTON_SIZES = ['small', 'large'] as const;

type Variant = (typeof ICON_BUTTON_VARIANTS)[number];

interface IconButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  icon: GlyphName;
  variant?: Variant;
  size?: (typeof ICON_BUTTON_SIZES)[number];
  isDisabled?: boolean;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const BUTTON_SIZE_SMALL = 40;
const BUTTON_SIZE_LARGE = 48;
const BUTTON_RADIUS = 12;

const looks: Record<Variant, { square?: ViewStyle; glyph: Color; disabled: number }> = {
  primary: {
    square: {
      backgroundColor: colors.brandSecondaryLight,
      shadowColor: '#000000',
      shadowOffset: { height: 5, width: 0 },
      shadowOpacity: 0.06,
      shadowRadius: 15,
      elevation: 15,
    },
    glyph: 'brandSecondary',
    disabled: 0.5,
  },
  primaryInverse: {
    square: { backgroundColor: colors.brandSecondary },
    glyph: 'textInverse',
    disabled: 0.5,
  },
  secondary: { glyph: 'brandSecondary', disabled: 0.65 },
  secondaryInverse: {
    square: { backgroundColor: colors.brandSecondary },
    glyph: 'textInverse',
    disabled: 0.4,
  },
  tertiary: { square: { backgroundColor: colors.brandPrimary }, glyph: 'textInverse', disabled: 0.65 },
  tertiaryInverse: {
    square: { backgroundColor: colors.brandPrimaryLight },
    glyph: 'textNavyBlue',
    disabled: 0.65,
  },
};

/** An icon-only button; name it with `aria-label`. */
export const IconButton = ({
  icon,
  variant = 'primary',
  size = 'large',
  isDisabled,
  isLoading,
  style,
  ...rest
}: IconButtonProps) => {
  const { square, glyph, disabled } = looks[variant];
  const blocked = Boolean(isDisabled || isLoading);

  return (
    <Pressable
      role="button"
      aria-disabled={blocked}
      aria-busy={isLoading}
      disabled={blocked}
      style={[styles.target, style]}
      {...rest}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.square,
            square,
            styles[size],
            pressed && variant === 'primary' && styles.flat,
            isDisabled && { opacity: disabled },
          ]}
        >
          {isLoading ? (
            <ActivityIndicator aria-hidden size="small" color={colors[glyph]} />
          ) : (
            <Icon name={icon} color={glyph} />
          )}
        </View>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // The visible square is smaller than the touch target.
  target: {
    borderRadius: BUTTON_RADIUS,
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  square: { borderRadius: BUTTON_RADIUS, alignItems: 'center', justifyContent: 'center' },
  small: { width: BUTTON_SIZE_SMALL, height: BUTTON_SIZE_SMALL },
  large: { width: BUTTON_SIZE_LARGE, height: BUTTON_SIZE_LARGE },
  flat: { shadowOpacity: 0, shadowRadius: 0 },
});
