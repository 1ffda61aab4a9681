import { type ParamListBase, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { WebFrame, type WebFrameHandle } from '@wren/device';
import { WuiIcon } from '@wren/mobile-ui';
import { useLayoutEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, Pressable, StyleSheet } from 'react-native';
import { RootView } from '../../chrome';
import { SvgAssets } from '../../pictures';
import { settings } from '../../settings';
import { BottomSheetExitForm } from './BottomSheetExitForm';
import { useSignInHandOff } from './useSignInHandOff';

export type WebViewRoutes = {
  WebViewLandingScreen:
    | {
        /** A page of the care group: it gets the app's sign-in. */
        uri?: string;
        hideHeader?: boolean;
        showBackButton?: boolean;
        showCloseButton?: boolean;
        /** The close button asks first. */
        showExitForm?: boolean;
        /** Runs in each page of that origin once it has loaded. */
        injectedJavaScript?: string;
      }
    | undefined;
};

const controls = {
  back: { label: 'Back', icon: SvgAssets.BackKestrel },
  close: { label: 'Close', icon: SvgAssets.CloseKestrel },
};

const HeaderControl = ({ kind, onPress }: { kind: keyof typeof controls; onPress: () => void }) => {
  const { label, icon } = controls[kind];
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={`${kind}-button`}
      onPress={onPress}
      style={styles.control}
    >
      <WuiIcon.Simple src={icon} size={18} />
    </Pressable>
  );
};

/** A page of the care group inside the app. */
export const WebViewScreen = () => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { params = {} } = useRoute<RouteProp<WebViewRoutes, 'WebViewLandingScreen'>>();
  const { uri, hideHeader, showBackButton, showCloseButton, showExitForm, injectedJavaScript } = params;
  const [isExitFormOpen, setIsExitFormOpen] = useState(false);
  const frame = useRef<WebFrameHandle>(null);
  const { sessionItems, announce } = useSignInHandOff(frame);

  useLayoutEffect(() => {
    const close = () => (showExitForm ? setIsExitFormOpen(true) : navigation.goBack());
    navigation.setOptions({
      headerShown: !hideHeader,
      ...(showBackButton && { headerLeft: () => <HeaderControl kind="back" onPress={navigation.goBack} /> }),
      ...(showCloseButton && { headerRight: () => <HeaderControl kind="close" onPress={close} /> }),
    });
  }, [navigation, hideHeader, showBackButton, showCloseButton, showExitForm]);

  const onLoad = (isOwn: boolean) => {
    if (injectedJavaScript) frame.current?.run(injectedJavaScript);
    if (uri && isOwn) announce();
  };

  const exit = () => {
    setIsExitFormOpen(false);
    navigation.goBack();
  };

  return (
    <RootView edges={[]}>
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={Platform.OS === 'android' ? 32 : 0}
        style={styles.page}
      >
        <WebFrame
          ref={frame}
          title="Web page"
          url={uri ?? settings.homePage}
          incognito
          sessionItems={uri ? sessionItems : undefined}
          onLoad={onLoad}
          onError={() => console.log('The page failed to load')}
        />
      </KeyboardAvoidingView>
      <BottomSheetExitForm
        isOpen={isExitFormOpen}
        handleClose={() => setIsExitFormOpen(false)}
        onExit={exit}
      />
    </RootView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  control: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
