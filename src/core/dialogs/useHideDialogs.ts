import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDialog } from './DialogContext';

/**
 * For a screen that a link opens: no dialog covers it while it is in front. One that can't be dismissed, such as a
 * mandatory update, stays.
 */
export const useHideDialogs = () => {
  const isFocused = useIsFocused();
  const { currentDialog, removeDialog } = useDialog();

  useEffect(() => {
    if (isFocused && currentDialog && currentDialog.dismissable !== false) removeDialog(currentDialog.id);
  }, [currentDialog, isFocused, removeDialog]);
};
