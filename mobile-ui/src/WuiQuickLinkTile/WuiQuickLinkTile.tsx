import { type ColorValue, StyleSheet, TouchableHighlight, View } from 'react-native';
import { useTheme } from '../theme';
import { getBorderRadiusFromToken, getSizeFromToken } from '../tokens';
import WuiIcon, { type IconSource } from '../WuiIcon';
import WuiText from '../WuiText';

interface WuiQuickLinkTileProps {
  title?: string;
  subtitle?: string;
  iconStart?: IconSource;
  iconEnd?: IconSource;
  onPress?: () => void;
  showDivider?: boolean;
  backgroundColor?: ColorValue;
  /** Pixels. */
  borderRadius?: number;
  boxShadow?: string;
}

export const WuiQuickLinkTile = ({
  title,
  subtitle,
  iconStart,
  iconEnd,
  onPress,
  showDivider,
  backgroundColor = 'white',
  borderRadius,
  boxShadow = '',
}: WuiQuickLinkTileProps) => {
  const { theme } = useTheme();
  const radius = borderRadius ?? getBorderRadiusFromToken(theme.border.radius['border-radius-40']);

  return (
    <View style={{ backgroundColor, borderRadius: radius, boxShadow: boxShadow || undefined }}>
      <TouchableHighlight role="button" underlayColor="#E2E4E8" onPress={onPress} style={styles.pressable}>
        <View style={styles.row}>
          <WuiIcon.Simple src={iconStart} size={getSizeFromToken(theme.size['size-120'])} />
          <View style={styles.texts}>
            <WuiText text={title} textVariant="font-subheading-1" />
            <WuiText text={subtitle} textVariant="font-body-2" />
          </View>
          {iconEnd && <WuiIcon.Simple src={iconEnd} size={getSizeFromToken(theme.size['size-80'])} />}
        </View>
      </TouchableHighlight>
      {showDivider && <View style={styles.divider} />}
    </View>
  );
};

const styles = StyleSheet.create({
  pressable: { borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', margin: 16 },
  texts: { flex: 1, marginLeft: 16 },
  divider: { height: 1, marginLeft: 16, backgroundColor: '#E2E4E8' },
});
