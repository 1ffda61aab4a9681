import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getBorderRadiusFromToken, getSpaceFromToken } from '../tokens';
import WuiButton from '../WuiButton';
import WuiIcon, { type IconSource } from '../WuiIcon';
import WuiText from '../WuiText';
import { DismissControl } from './DismissControl';

interface WuiInfoBoxProps {
  text?: string;
  /** Only shown with an action. */
  title?: string;
  /** Only shown without an action. */
  leadingIcon?: IconSource;
  dissmissible?: boolean;
  /** The box doesn't hide itself; the caller does. */
  onDismiss?: () => void;
  actionLabel?: string;
  onAction?: () => void;
}

export const WuiInfoBox = ({
  text,
  title,
  leadingIcon,
  dissmissible = true,
  onDismiss,
  actionLabel,
  onAction,
}: WuiInfoBoxProps) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);

  if (onAction) {
    return (
      <View style={[styles.box, styles.actionBox]}>
        <WuiText text={title} textVariant="font-heading-4" style={styles.title} />
        <WuiText text={text} textVariant="font-body-1" style={styles.centred} />
        <View style={styles.action}>
          <WuiButton text={actionLabel} buttonSize="small" onPress={onAction} />
        </View>
        {dissmissible && (
          <View style={styles.corner}>
            <DismissControl onDismiss={onDismiss} />
          </View>
        )}
      </View>
    );
  }
  return (
    <View style={[styles.box, styles.plainBox]}>
      <View style={styles.message}>
        {leadingIcon && (
          <View style={styles.icon}>
            <WuiIcon.Simple src={leadingIcon} iconSize="size-20" />
          </View>
        )}
        <WuiText
          text={text}
          textVariant="font-body-1"
          style={[styles.text, leadingIcon ? styles.afterIcon : null]}
        />
      </View>
      {dissmissible && <DismissControl onDismiss={onDismiss} />}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ border, colors, spacing }) => {
  const inset = getSpaceFromToken(spacing['space-80']);
  return StyleSheet.create({
    box: {
      padding: inset,
      borderRadius: getBorderRadiusFromToken(border.radius['border-radius-60']),
      backgroundColor: colors['color-background-surface-info-secondary-default'],
    },
    plainBox: { flexDirection: 'row' },
    message: { flex: 1, flexDirection: 'row', marginRight: getSpaceFromToken(spacing['space-60']) },
    icon: { marginTop: getSpaceFromToken(spacing['space-20']) },
    text: { flex: 1 },
    afterIcon: { marginLeft: getSpaceFromToken(spacing['space-60']) },
    actionBox: { alignItems: 'center', gap: getSpaceFromToken(spacing['space-20']) },
    title: { textAlign: 'center', paddingHorizontal: 10 },
    centred: { textAlign: 'center' },
    action: { marginTop: inset },
    corner: { position: 'absolute', top: inset, right: inset },
  });
});
