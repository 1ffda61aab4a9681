import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { type DialogItem, useDialog } from './DialogContext';

/** For a dialog about this screen: it closes, or never shows, once the screen is left or covered. */
export const useScreenDialog = () => {
  const navigation = useNavigation();
  const queue = useDialog();
  const shown = useRef('');

  const hideDialog = useCallback(() => queue.removeDialog(shown.current), [queue.removeDialog]);
  useEffect(() => {
    const stopListening = navigation.addListener('blur', hideDialog);
    return () => {
      stopListening();
      // A screen that closes without an animation unmounts before its "blur".
      hideDialog();
    };
  }, [navigation, hideDialog]);

  const showDialog = (item: DialogItem) => {
    if (navigation.isFocused()) shown.current = queue.showDialog(item);
  };
  return { showDialog, hideDialog };
};
