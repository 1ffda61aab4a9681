import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDialog } from './DialogContext';

/**
 * For deep-linked screens: hides dialogs while the screen is focused. A non-dismissable one, such as a
 * mandatory update, stays.
 */
export const useHideDialogs = () => {
  const isFocused = useIsFocused();
  const { currentDialog, removeDialog } = useDialog();

  useEffect(() => {
    if (isFocused && currentDialog && currentDialog.dismissable !== false) removeDialog(currentDialog.id);
  }, [currentDialog, isFocused, removeDialog]);
};
