/*
 * Shows a web page in a screen whose header is set up from the route's params. The frame ref links
 * the page to the sign-in hand-off, which supplies session items up front and is announced after a
 * load. Closing either goes back directly or first opens a confirmation sheet, depending on
 * `showExitForm`.
 */
import { type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { WebFrameHandle } from '@wren/device';
import { useLayoutEffect, useRef, useState } from 'react';
import { HeaderControl, RootView } from '../../chrome';
import { SvgAssets } from '../../pictures';
import { settings } from '../../settings';
import { BottomSheetExitForm } from './BottomSheetExitForm';
import type { WebViewRoutes } from './routes';
import { useSignInHandOff } from './useSignInHandOff';
import { WebPage } from './WebPage';

const ICON_SIZE = 18;

/** A care group web page inside the app. */
export const WebViewScreen = () => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  // The route can be opened without params; the default keeps the destructuring below from
  // failing, and the home page is then shown.
  const { params = {} } = useRoute<RouteProp<WebViewRoutes, 'WebViewLandingScreen'>>();
  const { uri, hideHeader, showBackButton, showCloseButton, showExitForm, injectedJavaScript } = params;
  const [isExitFormOpen, setIsExitFormOpen] = useState(false);
  const frame = useRef<WebFrameHandle>(null);
  const { sessionItems, announce } = useSignInHandOff(frame);

  // A layout effect applies the header options before the screen is painted, so the default header
  // doesn't flash first.
  useLayoutEffect(() => {
    // After the first press the screen loses focus, so a quick second press doesn't pop another
    // screen as well.
    const goBack = () => navigation.isFocused() && navigation.goBack();
    // Only the close button asks for confirmation; the header's back button leaves at once.
    const close = () => (showExitForm ? setIsExitFormOpen(true) : goBack());
    navigation.setOptions({
      headerShown: !hideHeader,
      ...(showBackButton && {
        headerLeft: () => (
          <HeaderControl
            name="Back"
            icon={SvgAssets.BackKestrel}
            size={ICON_SIZE}
            onPress={goBack}
            testID="back-button"
          />
        ),
      }),
      ...(showCloseButton && {
        headerRight: () => (
          <HeaderControl
            name="Close"
            icon={SvgAssets.CloseKestrel}
            size={ICON_SIZE}
            onPress={close}
            testID="close-button"
          />
        ),
      }),
    });
  }, [navigation, hideHeader, showBackButton, showCloseButton, showExitForm]);

  // Runs after each page load, not just the first, so the script is injected again when the
  // patient follows a link. The announcement needs both a given `uri` and a page that the frame
  // reports as its own; the fallback home page gets neither it nor the session items.
  const onLoad = (isOwn: boolean) => {
    if (injectedJavaScript) frame.current?.run(injectedJavaScript);
    if (uri && isOwn) announce();
  };

  // Closes the sheet before going back, so that it isn't left open over the screen beneath.
  const exit = () => {
    setIsExitFormOpen(false);
    navigation.goBack();
  };

  return (
    <RootView edges={[]}>
      <WebPage
        ref={frame}
        title="Web page"
        url={uri ?? settings.homePage}
        incognito
        sessionItems={uri ? sessionItems : undefined}
        onLoad={onLoad}
        onError={() => console.log('The page failed to load')}
      />
      <BottomSheetExitForm
        isOpen={isExitFormOpen}
        handleClose={() => setIsExitFormOpen(false)}
        onExit={exit}
      />
    </RootView>
  );
};
