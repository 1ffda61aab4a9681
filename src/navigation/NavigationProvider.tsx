import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { bootSplash } from '@wren/device';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { navigation } from '../components/theme';
import { useDialog } from '../core/dialogs';
import { isAndroid } from '../core/platform';
import { container } from '../core/routing';

const theme = { ...navigation, fonts: DefaultTheme.fonts };

export const NavigationProvider = ({ children }: PropsWithChildren) => {
  const { currentDialog, hideCurrentDialog } = useDialog();

  const closeDialog = useEffectEvent(() => {
    if (currentDialog) void hideCurrentDialog();
    return Boolean(currentDialog);
  });

  useEffect(() => {
    void bootSplash.hide();
    if (!isAndroid) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => closeDialog());
    return () => subscription.remove();
  }, []);

  return (
    <NavigationContainer ref={container} theme={theme}>
      {children}
    </NavigationContainer>
  );
};
