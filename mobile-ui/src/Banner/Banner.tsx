import { Children, isValidElement, type ReactNode } from 'react';
import { type FlexStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '../PressArea';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import WuiAvatar from '../WuiAvatar';
import WuiIcon from '../WuiIcon';

interface BannerProps {
  children?: ReactNode;
  flexDirection?: FlexStyle['flexDirection'];
  /** Pixels between two items. */
  spacing?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const pictures: unknown[] = [WuiIcon.Simple, WuiIcon.Boxed, WuiAvatar];

/** An image keeps its size next to a long text. */
const isPicture = (item: ReactNode) => isValidElement(item) && pictures.includes(item.type);

/** A tinted strip that lays its items out with even gaps. */
export const Banner = ({
  children,
  flexDirection = 'row',
  spacing,
  containerStyle,
  onPress,
}: BannerProps) => {
  const { theme } = useTheme();
  const gap = spacing ?? getSpaceFromToken(theme.spacing['space-80']);
  const lastGap = getSpaceFromToken(theme.spacing['space-0']);
  const items = Children.toArray(children);

  return (
    <PressArea onPress={onPress}>
      {() => (
        <View style={[getStylesWithTheme(theme).strip, { flexDirection }, containerStyle]}>
          {items.map((item, at) => {
            const after = at < items.length - 1 ? gap : lastGap;
            return (
              <View
                key={at}
                style={[
                  !isPicture(item) && styles.text,
                  flexDirection === 'row' ? { marginRight: after } : { marginBottom: after },
                ]}
              >
                {item}
              </View>
            );
          })}
        </View>
      )}
    </PressArea>
  );
};

const styles = StyleSheet.create({ text: { flexShrink: 1 } });

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) =>
  StyleSheet.create({
    strip: {
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-40']),
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-60']),
      backgroundColor: colors['color-background-fill-tertiary-default'],
      alignItems: 'center',
    },
  }),
);
