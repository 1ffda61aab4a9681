import { View } from 'react-native';
import { ValidationError } from '../assets/png/index.generated';
import { useTheme } from '../theme';
import WuiIcon from '../WuiIcon';
import WuiText from '../WuiText';
import { getStylesWithTheme } from './styles';

/** A field's error text. */
export const HelperText = ({ error }: { error?: string }) => {
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  if (!error) return null;

  return (
    <View role="alert" style={styles.error}>
      <WuiIcon.Simple src={ValidationError} color={theme.colors['color-icon-critical']} />
      <WuiText text={error} style={styles.errorText} />
    </View>
  );
};
