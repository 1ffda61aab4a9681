import { useNavigation } from '@react-navigation/native';

/** Goes back only while the screen is focused, so that a second press or a late response can't close another. */
export const useGoBack = () => {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
};
