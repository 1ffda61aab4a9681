import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useDialog } from '../core/dialogs';
import { isAndroid } from '../core/platform';

export const NavigationProvider = ({ children }: PropsWithChildren) => {
  const { currentDialog, hideCurrentDialog } = useDialog();

  const closeDialog = useEffectEvent(() => {
    if (currentDialog) void hideCurrentDialog();
    return Boolean(currentDialog);
  });

  useEffect(() => {
    if (!isAndroid) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeDialog());
    return () => subscription.remove();
  }, []);

  return children;
};
