import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import WuiIcon, { type IconSource } from '../WuiIcon';
import WuiText from '../WuiText';

interface WuiTileProps {
  icon?: IconSource;
  text?: string;
  onPress?: () => void;
}

export const WuiTile = ({ icon, text, onPress }: WuiTileProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);

  return (
    <TouchableHighlight role="button" underlayColor="#E2E4E8" onPress={onPress} style={styles.tile}>
      <View style={styles.content}>
        <View style={styles.icon}>
          <WuiIcon.Simple src={icon} size={48} />
        </View>
        <WuiText text={text} textVariant="font-subheading-2" style={styles.text} />
      </View>
    </TouchableHighlight>
  );
};

const getStylesWithTheme = themedStyles(({ border, spacing }) =>
  StyleSheet.create({
    tile: {
      flexGrow: 1,
      backgroundColor: 'white',
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      boxShadow: '0 4px 4px 0 rgba(44, 53, 66, 0.08), 0 0 24px 0 rgba(44, 53, 66, 0.04)',
    },
    content: { alignItems: 'center' },
    icon: { marginTop: getSpaceFromToken(spacing['space-40']) },
    text: {
      marginTop: getSpaceFromToken(spacing['space-10']),
      marginBottom: getSpaceFromToken(spacing['space-40']),
      marginHorizontal: getSpaceFromToken(spacing['space-40']),
      textAlign: 'center',
    },
  }),
);
