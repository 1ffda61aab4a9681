import { useNavigation } from '@react-navigation/native';

/** Closes the screen if it is in front, so that a second press or a late response closes no other. */
export const useClose = () => {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
};
