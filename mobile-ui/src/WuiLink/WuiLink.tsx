import { Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import { touchArea } from '../touchArea';
import WuiIcon, { type SimpleIconProps } from '../WuiIcon';
import WuiText from '../WuiText';

interface WuiLinkProps {
  text?: string;
  onPress?: () => void;
  leftIconProps?: SimpleIconProps;
  rightIconProps?: SimpleIconProps;
}

const LINE_HEIGHT = 24;

export const WuiLink = ({ text, onPress, leftIconProps, rightIconProps }: WuiLinkProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const color = theme.colors['color-text-link-default'];

  return (
    <Pressable role="link" aria-label={text} onPress={onPress} style={touchArea(LINE_HEIGHT)}>
      <View style={styles.row}>
        {leftIconProps && <WuiIcon.Simple {...leftIconProps} color={color} />}
        <WuiText
          text={text}
          textVariant="font-body-1"
          style={[styles.label, leftIconProps && styles.afterIcon, rightIconProps && styles.beforeIcon]}
        />
        {rightIconProps && <WuiIcon.Simple {...rightIconProps} color={color} />}
      </View>
    </Pressable>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    label: { color: colors['color-text-link-default'], textDecorationLine: 'underline', flexShrink: 1 },
    afterIcon: { marginLeft: getSpaceFromToken(spacing['space-20']) },
    beforeIcon: { marginRight: getSpaceFromToken(spacing['space-20']) },
  }),
);
