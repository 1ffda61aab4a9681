import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Color, colors } from '#/components/theme';
import { type GlyphName, Icon } from './Icon';

interface IconRoundRectProps extends ViewProps {
  size?: number;
  iconName: GlyphName;
  iconColor?: Color;
  iconSize?: number;
  backgroundColor?: Color;
}

/** A decorative icon on a rounded square. */
export const IconRoundRect = ({
  size = 54,
  iconName,
  iconColor = 'brandSecondary',
  iconSize = 24,
  backgroundColor = 'backgroundPrimary',
  style,
  ...rest
}: IconRoundRectProps) => (
  <View
    {...rest}
    style={[styles.square, { width: size, height: size, backgroundColor: colors[backgroundColor] }, style]}
  >
    <Icon name={iconName} color={iconColor} size={iconSize} />
  </View>
);

const styles = StyleSheet.create({
  square: { borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
