import {
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { IcCheckmark } from '../assets/png/index.generated';
import { keyPress } from '../keyPress';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSizeFromToken } from '../tokens';
import { touchSquare } from '../touchArea';
import { useIsLocked } from '../useWrite';
import WuiIcon from '../WuiIcon';
import { useCheckAnimation } from './useCheckAnimation';

interface WuiCheckboxProps extends TouchableOpacityProps {
  checked: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const WuiCheckbox = ({
  checked,
  disabled = false,
  onPress,
  testID,
  style,
  ...touchable
}: WuiCheckboxProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const { transform, borderWidth } = useCheckAnimation(checked);
  const size = getSizeFromToken(theme.size['size-90']);
  const color = theme.colors[disabled ? 'color-icon-disabled' : 'color-icon-brand-secondary-default'];
  const press = useIsLocked() || disabled ? undefined : onPress;

  return (
    <View {...keyPress.bySpace(press)}>
      <TouchableOpacity
        activeOpacity={0.8}
        role="checkbox"
        aria-checked={checked}
        aria-disabled={disabled}
        {...touchable}
        testID={testID}
        disabled={disabled}
        onPress={press}
        style={touchSquare(size)}
      >
        <View style={[styles.container, style]}>
          <Animated.View style={[styles.box, { transform }]}>
            <View style={[styles.outline, { borderColor: color }]} />
            <Animated.View
              style={[
                styles.fill,
                { borderColor: color, backgroundColor: checked ? color : 'transparent', borderWidth },
              ]}
            >
              {checked && <WuiIcon.Simple src={IcCheckmark} iconSize="size-14" />}
            </Animated.View>
          </Animated.View>
        </View>
      </TouchableOpacity>
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, size }) => {
  const square = {
    width: getSizeFromToken(size['size-90']),
    height: getSizeFromToken(size['size-90']),
    borderRadius: getBorderRadiusFromToken(border.radius['border-radius-20']),
  };
  return StyleSheet.create({
    container: { ...square, alignItems: 'center', justifyContent: 'center' },
    box: square,
    outline: { ...square, position: 'absolute', borderWidth: 2 },
    fill: { ...square, alignItems: 'center', justifyContent: 'center' },
  });
});
