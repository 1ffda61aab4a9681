import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
  type Route,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { navigation } from '#/components/theme';
import { useDialog } from '#/core/dialogs';
import { isAndroid } from '#/core/platform';

interface ScreenTreeProps {
  container: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;
  /** Called whenever a screen gains focus. */
  onScreen: (route?: Route<string>) => void;
  /** With nothing to go back to, Android's back button does nothing instead of exiting the app. */
  blocksBackButton?: boolean;
}

const theme = { ...navigation, fonts: DefaultTheme.fonts };
const documentTitle = { enabled: false };

/**
 * A navigation container that handles the back button and the screen reader's escape gesture while no dialog
 * is open.
 */
export const ScreenTree = ({
  container,
  onScreen,
  blocksBackButton = false,
  children,
}: PropsWithChildren<ScreenTreeProps>) => {
  const { currentDialog, hideCurrentDialog } = useDialog();
  const lastName = useRef<string>(undefined);

  const reportScreenChange = () => {
    const route = container.getCurrentRoute();
    if (route?.name === lastName.current) return;
    lastName.current = route?.name;
    onScreen(route);
  };

  const goBack = () => {
    if (currentDialog && !currentDialog.isPassive) void hideCurrentDialog();
    else if (container.isReady() && container.canGoBack()) container.goBack();
    else return blocksBackButton;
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
      onReady={reportScreenChange}
      onStateChange={reportScreenChange}
    >
      <View style={styles.screen} onAccessibilityEscape={goBack}>
        {children}
      </View>
    </NavigationContainer>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
