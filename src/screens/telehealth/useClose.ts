import { useNavigation } from '@react-navigation/native';

/**
 * Closes the screen only while it is focused, so that a second press or a late response can't close another.
 */
export const useClose = () => {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
};
