import { StyleSheet, View } from 'react-native';
import { KestrelError, WrenError } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import { themedStyles } from '../themedStyles';
import { getSpaceFromToken } from '../tokens';
import WuiButton from '../WuiButton';
import { WuiFlexBox } from '../WuiFlexBox/WuiFlexBox';
import WuiIcon, { type IconSource } from '../WuiIcon';
import WuiText from '../WuiText';

interface ErrorMessageProps {
  title?: string;
  subTitle?: string;
  icon?: IconSource;
  /** Pixels. */
  iconSize?: number;
  buttonTitle?: string;
  onPress?: () => void;
}

/** The error state of a screen. */
export const ErrorMessage = ({
  title,
  subTitle,
  icon,
  iconSize,
  buttonTitle,
  onPress,
}: ErrorMessageProps) => {
  const { theme, themeName } = useTheme();
  const styles = getStylesWithTheme(theme);
  const brand = themeName === 'kestrel' ? { icon: KestrelError, size: 40 } : { icon: WrenError, size: 72 };

  return (
    <WuiFlexBox flexDirection="column" alignItems="center" justifyContent="center">
      <View style={styles.icon}>
        <WuiIcon.Simple src={icon ?? brand.icon} size={iconSize ?? brand.size} />
      </View>
      <WuiText text={title} role="heading" textVariant="font-heading-3" style={[styles.text, styles.title]} />
      <WuiText text={subTitle} textVariant="font-body-1" style={styles.text} />
      {buttonTitle ? (
        <View testID="error-message-button-container" style={styles.button}>
          <WuiButton text={buttonTitle} buttonSize="large" buttonVariant="primary" onPress={onPress} />
        </View>
      ) : null}
    </WuiFlexBox>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    icon: { marginBottom: getSpaceFromToken(spacing['space-80']) },
    text: { textAlign: 'center' },
    title: { marginBottom: getSpaceFromToken(spacing['space-40']) },
    button: { marginTop: getSpaceFromToken(spacing['space-120']) },
  }),
);
