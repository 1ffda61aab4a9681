import { getSpaceFromToken, useTheme, WuiButton, type WuiIcon, WuiText } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

interface LinkButtonProps {
  text: string;
  icon: ComponentProps<typeof WuiIcon.Simple>['src'];
  variant?: 'primary' | 'secondary';
  loading: boolean;
  /** Nothing while it is on its way, and when it couldn't be had. */
  link?: string | null;
  /** Why the button can't be pressed, once that is certain. */
  problem: string;
  onPress: (link: string) => void;
}

/** A button that opens a link which the service makes for this moment. */
export const LinkButton = ({
  text,
  icon,
  variant = 'primary',
  loading,
  link,
  problem,
  onPress,
}: LinkButtonProps) => {
  const { colors, spacing } = useTheme().theme;
  const isDisabled = loading || !link;
  const enabledColor =
    variant === 'primary'
      ? colors['color-text-inverse-default']
      : colors['color-icon-brand-secondary-default'];

  return (
    <View style={{ gap: getSpaceFromToken(spacing['space-40']) }}>
      <WuiButton
        text={text}
        buttonSize="medium"
        buttonVariant={variant}
        isDisabled={isDisabled}
        isOnPressLoadingEnabled={loading}
        leftIconProps={{
          src: icon,
          iconSize: 'size-24',
          color: isDisabled ? colors['color-text-disabled'] : enabledColor,
        }}
        onPress={() => link && onPress(link)}
      />
      {!loading && !link && <WuiText text={problem} textVariant="font-body-2" />}
    </View>
  );
};
