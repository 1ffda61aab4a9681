import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
  type Route,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { navigation } from '../components/theme';
import { useDialog } from '../core/dialogs';
import { isAndroid } from '../core/platform';

interface ScreenTreeProps {
  container: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;
  /** Called for each screen that gets the focus. */
  onScreen: (route?: Route<string>) => void;
  /** Where there is nothing to go back to, the phone's back key does nothing, in place of leaving the app. */
  holdsBackKey?: boolean;
}

const theme = { ...navigation, fonts: DefaultTheme.fonts };
const documentTitle = { enabled: false };

/** Screens among which the back key and the screen reader's escape gesture move, once no dialog is open. */
export const ScreenTree = ({
  container,
  onScreen,
  holdsBackKey = false,
  children,
}: PropsWithChildren<ScreenTreeProps>) => {
  const { currentDialog, hideCurrentDialog } = useDialog();
  const lastName = useRef<string>(undefined);

  const tellScreen = () => {
    const route = container.getCurrentRoute();
    if (route?.name === lastName.current) return;
    lastName.current = route?.name;
    onScreen(route);
  };

  const goBack = () => {
    if (currentDialog) void hideCurrentDialog();
    else if (container.isReady() && container.canGoBack()) container.goBack();
    else return holdsBackKey;
    return true;
  };
  const onBackPress = useEffectEvent(goBack);

  useEffect(() => {
    if (!isAndroid) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBackPress());
    return () => subscription.remove();
  }, []);

  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      documentTitle={documentTitle}
      onReady={tellScreen}
      onStateChange={tellScreen}
    >
      <View style={styles.screen} onAccessibilityEscape={goBack}>
        {children}
      </View>
    </NavigationContainer>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
