import { mapApps } from '@wren/device';
import { ActivityIndicator, Pressable, type PressableProps, View } from 'react-native';
import { useTheme } from '../theme';
import { touchArea } from '../touchArea';
import WuiIcon, { type SimpleIconProps } from '../WuiIcon';
import WuiText from '../WuiText';
import {
  type ButtonSize,
  type ButtonVariant,
  getButtonHeight,
  getButtonStyles,
  getStylesWithTheme,
  getTextVariant,
} from './styles';

interface WuiButtonProps {
  text?: string;
  buttonVariant?: ButtonVariant;
  /** By default the button has the large height and the medium font. */
  buttonSize?: ButtonSize;
  isDisabled?: boolean;
  /**
   * Shows a spinner instead of the label. The button stays pressable: also disable it to prevent a second
   * press.
   */
  isOnPressLoadingEnabled?: boolean;
  leftIconProps?: SimpleIconProps;
  rightIconProps?: SimpleIconProps;
  onPress?: () => void;
  pressableProps?: PressableProps & { testID?: string };
  /** A press opens the location given below in a map app. */
  isDirectionButton?: boolean;
  mapViewLat?: string;
  mapViewLon?: string;
  mapViewAddr?: string;
  mapViewTitle?: string;
  mapViewPlaceId?: string;
}

const coordinate = (text?: string) => {
  const value = Number.parseFloat(text ?? '');
  return Number.isNaN(value) ? undefined : value;
};

export const WuiButton = ({
  text,
  buttonVariant = 'primary',
  buttonSize,
  isDisabled = false,
  isOnPressLoadingEnabled = false,
  leftIconProps,
  rightIconProps,
  onPress,
  pressableProps,
  isDirectionButton = false,
  mapViewLat,
  mapViewLon,
  mapViewAddr,
  mapViewTitle,
  mapViewPlaceId,
}: WuiButtonProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const look = getButtonStyles(theme, isDisabled ? 'disabled' : 'default', buttonVariant);
  const pressed = getButtonStyles(theme, 'pressed', buttonVariant);
  const height = getButtonHeight(theme, buttonSize);

  const press = () => {
    if (isDirectionButton) {
      mapApps.openPlace({
        latitude: coordinate(mapViewLat),
        longitude: coordinate(mapViewLon),
        address: mapViewAddr ?? '',
        name: mapViewTitle ?? '',
        googlePlaceId: mapViewPlaceId,
      });
    }
    onPress?.();
  };

  return (
    <Pressable
      role="button"
      aria-label={text}
      aria-busy={isOnPressLoadingEnabled}
      {...pressableProps}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      onPress={press}
      style={[touchArea(height), { borderRadius: look.borderRadius }]}
    >
      {({ pressed: isPressed }) => (
        <View
          style={[
            styles.pill,
            {
              minHeight: height,
              borderRadius: look.borderRadius,
              borderColor: look.borderColor,
              borderWidth: look.borderColor ? 1 : 0,
              backgroundColor: isPressed ? pressed.backgroundColor : look.backgroundColor,
            },
          ]}
        >
          {isOnPressLoadingEnabled ? (
            <ActivityIndicator
              size="small"
              color={look.textColor}
              aria-label="loading"
              accessibilityHint="loading"
            />
          ) : (
            <View style={[styles.content, buttonVariant === 'link' && styles.linkContent]}>
              {leftIconProps && <WuiIcon.Simple {...leftIconProps} />}
              <WuiText
                text={text}
                textVariant={getTextVariant(buttonSize, buttonVariant)}
                style={[
                  styles.label,
                  { color: look.textColor },
                  leftIconProps && styles.afterIcon,
                  rightIconProps && styles.beforeIcon,
                ]}
              />
              {rightIconProps && <WuiIcon.Simple {...rightIconProps} />}
            </View>
          )}
        </View>
      )}
    </Pressable>
  );
};
