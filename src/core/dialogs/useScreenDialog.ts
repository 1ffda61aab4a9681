import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useRef } from 'react';
import { type DialogItem, useDialog } from './DialogContext';
import { useOnScreenLeft } from './useOnScreenLeft';

/** For a dialog about this screen: it closes, or never shows, once the screen is left or covered. */
export const useScreenDialog = () => {
  const navigation = use(NavigationContext);
  const queue = useDialog();
  const shown = useRef('');

  const hideDialog = useCallback(() => queue.removeDialog(shown.current), [queue.removeDialog]);
  useOnScreenLeft(hideDialog);

  /** Returns the dialog's id, or an empty one if it doesn't show. */
  const showDialog = (item: DialogItem) => {
    shown.current = navigation?.isFocused() === false ? '' : queue.showDialog(item);
    return shown.current;
  };
  return { showDialog, hideDialog };
};
