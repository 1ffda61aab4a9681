import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/base/Text';
import { useMotion } from '#/components/base/useMotion';
import { colors } from '#/components/theme';
import { type ButtonVariant, buttonVariants } from './variants';

export { BUTTON_HEIGHT, BUTTON_RADIUS, BUTTON_VARIANTS, type ButtonVariant } from './variants';

export interface ButtonProps extends Omit<PressableProps, 'children'> {
  /** The label; overrides `title`. */
  children?: ReactNode;
  title?: ReactNode;
  variant?: ButtonVariant;
  isDisabled?: boolean;
  /** Ignores presses and shows a spinner. */
  isLoading?: boolean;
  /** Style of the button's box, which may be animated. */
  animatedStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<View>;
}

interface BoxProps extends Pick<ButtonProps, 'animatedStyle' | 'isDisabled' | 'children'> {
  variant: ButtonVariant;
  pressed: boolean;
}

const Box = ({ variant, pressed, animatedStyle, isDisabled, children }: BoxProps) => {
  const { box, pressed: pressedStyle, disabled } = buttonVariants[variant];
  const fade = useMotion(Number(pressed), { duration: 250, useNativeDriver: false });

  return (
    <Animated.View
      style={[
        box,
        animatedStyle,
        pressed && pressedStyle,
        variant !== 'primary' && {
          opacity: fade.interpolate({ inputRange: [0, 1], outputRange: [1, 0.6] }),
        },
        isDisabled && disabled,
      ]}
    >
      {children}
    </Animated.View>
  );
};

export const Button = ({
  children,
  title,
  variant = 'primary',
  isDisabled,
  isLoading,
  animatedStyle,
  textStyle,
  style,
  ...rest
}: ButtonProps) => {
  const { box, color, text } = buttonVariants[variant];
  const label = children ?? title;
  const blocked = Boolean(isDisabled || isLoading);

  return (
    <Pressable
      role="button"
      aria-disabled={blocked}
      // Android keeps the description "busy" for a button without a label of its own.
      aria-label={typeof label === 'string' ? label : undefined}
      aria-busy={isLoading}
      disabled={blocked}
      style={state => [
        styles.target,
        // The browser's focus outline follows this radius.
        { borderRadius: box.borderRadius },
        typeof style === 'function' ? style(state) : style,
      ]}
      {...rest}
    >
      {({ pressed }) => (
        <Box variant={variant} pressed={pressed} animatedStyle={animatedStyle} isDisabled={isDisabled}>
          <Text
            variant={text}
            color={color}
            textAlign="center"
            style={[textStyle, isLoading && styles.unseen]}
          >
            {label}
          </Text>
          {isLoading && (
            <ActivityIndicator aria-hidden size="small" color={colors[color]} style={styles.indicator} />
          )}
        </Box>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // The visible box may be smaller than the touch target.
  target: { minHeight: 44, minWidth: 44, justifyContent: 'center' },
  // The label keeps the button's width and accessible name while the spinner shows.
  unseen: { opacity: 0 },
  indicator: { ...StyleSheet.absoluteFill },
});
