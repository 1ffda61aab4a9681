/*
 * Draws a button for a link that may still be loading or may have failed. The pair of loading and
 * link gives three states: loading disables the button, a link enables it, and neither disables it
 * and shows the problem text below. Callers pass an empty link after an error to reach that last
 * state.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiButton, type WuiIcon, WuiText } from '@wren/mobile-ui';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

interface LinkButtonProps {
  text: string;
  icon: ComponentProps<typeof WuiIcon.Simple>['src'];
  variant?: 'primary' | 'secondary';
  loading: boolean;
  /** Empty while loading and after a failure. */
  link?: string | null;
  /** Why the button is disabled, shown once that is certain. */
  problem: string;
  /**
   * Receives the link that was checked at the press, so callers needn't handle null.
   */
  onPress: (link: string) => void;
}

/** A button that opens a short-lived link from the service. */
export const LinkButton = ({
  text,
  icon,
  variant = 'primary',
  loading,
  link,
  problem,
  onPress,
}: LinkButtonProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  // A link that is present while a new one loads is also blocked, so a press can't open the link
  // about to be replaced.
  const isDisabled = loading || !link;
  const enabledColor =
    variant === 'primary'
      ? theme.colors['color-text-inverse-default']
      : theme.colors['color-icon-brand-secondary-default'];

  return (
    <View style={styles.column}>
      <WuiButton
        text={text}
        buttonSize="medium"
        buttonVariant={variant}
        isDisabled={isDisabled}
        isOnPressLoadingEnabled={loading}
        leftIconProps={{
          src: icon,
          iconSize: 'size-24',
          color: isDisabled ? theme.colors['color-text-disabled'] : enabledColor,
        }}
        onPress={() => link && onPress(link)}
      />
      {!loading && !link && <WuiText text={problem} textVariant="font-body-2" />}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ column: { gap: getSpaceFromToken(spacing['space-40']) } }),
);
