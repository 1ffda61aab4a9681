import { useNavigation } from '@react-navigation/native';
import { getSpaceFromToken, themedStyles, useTheme, WuiIcon } from '@wren/mobile-ui';
import { Pressable, StyleSheet } from 'react-native';
import { useApp } from '../contract';
import { getBackIcon } from '../pictures';
import { handleGoBack } from './handleGoBack';

interface HeaderBackButtonProps {
  /** Replaces going back. */
  onBack?: () => void;
  /** Runs before going back. */
  onPress?: () => void;
  testID?: string;
}

/** The back button of an in-screen header. */
export const HeaderBackButton = ({ onBack, onPress, testID }: HeaderBackButtonProps) => {
  const { appContext } = useApp();
  const navigation = useNavigation();
  const styles = getStylesWithTheme(useTheme().theme);

  const goBack = () => {
    onPress?.();
    if (onBack) onBack();
    else handleGoBack(appContext, navigation);
  };

  return (
    <Pressable role="button" aria-label="Back" testID={testID} onPress={goBack} style={styles.button}>
      <WuiIcon.Simple src={getBackIcon(appContext)} iconSize="size-24" />
    </Pressable>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    button: {
      height: '100%',
      justifyContent: 'center',
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
    },
  }),
);
