import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Button, type ButtonProps, Flex } from '#/components/base';
import { BottomBar, type BottomBarProps } from './BottomBar';
import { usePending } from './usePending';

export interface BottomButton extends Omit<ButtonProps, 'onPress'> {
  /** The button shows a spinner while a returned promise is pending. */
  onPress?: () => unknown;
  ignoreLoading?: boolean;
}

interface BottomButtonsProps extends BottomBarProps {
  primary: BottomButton;
  secondary?: BottomButton;
  variant?: 'horizontal' | 'vertical' | 'text';
  /** The default for both buttons. */
  textStyle?: StyleProp<TextStyle>;
}

const BarButton = ({
  onPress,
  ignoreLoading,
  isLoading,
  style,
  placement,
  ...rest
}: BottomButton & { placement: StyleProp<ViewStyle> }) => {
  const { isPending, track } = usePending();

  return (
    <Button
      {...rest}
      isLoading={isLoading || isPending}
      onPress={() => {
        const result = onPress?.();
        if (!ignoreLoading) track(result);
      }}
      style={state => [placement, typeof style === 'function' ? style(state) : style]}
    />
  );
};

/** A screen's bottom actions: a primary button and an optional secondary one. */
export const BottomButtons = ({
  primary,
  secondary,
  variant = 'horizontal',
  textStyle,
  ...bar
}: BottomButtonsProps) => {
  const isHorizontal = variant === 'horizontal';
  const placement = isHorizontal && !secondary && styles.fullWidth;

  return (
    <BottomBar {...bar}>
      <Flex
        gap={4}
        flexDirection={isHorizontal ? 'row-reverse' : 'column'}
        alignItems={isHorizontal ? 'center' : 'stretch'}
        justifyContent="space-between"
      >
        <BarButton variant="primary" textStyle={textStyle} {...primary} placement={placement} />
        {secondary && (
          <BarButton
            variant={variant === 'text' ? 'text' : 'secondary'}
            textStyle={textStyle}
            {...secondary}
            placement={variant === 'text' && styles.centred}
          />
        )}
      </Flex>
    </BottomBar>
  );
};

const styles = StyleSheet.create({ fullWidth: { flex: 1 }, centred: { alignSelf: 'center' } });
