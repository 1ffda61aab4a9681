import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSizeFromToken } from '../tokens';
import { Simple, type SimpleIconProps } from './Simple';

export interface BoxedIconProps extends SimpleIconProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** An icon centred on a tinted rounded square. */
export const Boxed = ({ containerStyle, ...icon }: BoxedIconProps) => {
  const { theme } = useTheme();

  return (
    <View style={[getStylesWithTheme(theme).box, containerStyle]}>
      <Simple {...icon} />
    </View>
  );
};

const getStylesWithTheme = themedStyles(theme =>
  StyleSheet.create({
    box: {
      width: getSizeFromToken(theme.size['size-240']),
      height: getSizeFromToken(theme.size['size-240']),
      borderRadius: getBorderRadiusFromToken(theme.border.radius['border-radius-50']),
      backgroundColor: theme.colors['color-background-fill-brand-tertiary-default'],
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
);
