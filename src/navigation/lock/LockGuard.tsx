import { createNavigationContainerRef } from '@react-navigation/native';
import { appLock, CoveredContext } from '@wren/device';
import { hidden } from '@wren/mobile-ui';
import { type PropsWithChildren, useEffect, useLayoutEffect, useRef } from 'react';
import { Keyboard, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { Layer } from '#/components/Layer';
import { useBiometricUnlock } from '#/core/lock';
import { logScreen } from '#/navigation/logScreen';
import { ScreenTree } from '#/navigation/ScreenTree';
import { LockStack } from './LockStack';

const container = createNavigationContainerRef();

/** With no screen beneath it, its header shows a close button, which signs the patient out. */
const LockedAtStart = LockStack.with(({ Navigator }) => {
  const { setBackButtonIcon } = useBiometricUnlock();
  useEffect(() => {
    setBackButtonIcon('x');
    return () => setBackButtonIcon('arrow-left');
  }, [setBackButtonIcon]);
  return <Navigator initialRouteName="OnboardingSignInBiometrics" />;
}).getComponent();
const LockedAgain = LockStack.getComponent();

/**
 * Covers the whole app until a signed-in patient unlocks it. The app stays mounted but can't be seen, touched
 * or navigated to: the lock's screens have their own navigation tree.
 */
export const LockGuard = ({ children }: PropsWithChildren) => {
  const { guard } = useBiometricUnlock();
  const hasBeenOpen = useRef(false);
  useEffect(() => {
    if (guard === 'open') hasBeenOpen.current = true;
  }, [guard]);
  // A layout effect, so that iOS closes a document before the native modal that opened it.
  useLayoutEffect(() => {
    if (guard !== 'closed') return;
    // A field beneath would still take what is typed.
    Keyboard.dismiss();
    appLock.close();
    return appLock.open;
  }, [guard]);

  return (
    <>
      <CoveredContext value={guard !== 'open'}>
        <View {...hidden(guard !== 'open')} style={guard === 'open' ? styles.screens : styles.covered}>
          {children}
        </View>
      </CoveredContext>
      {guard === 'closed' && (
        <Layer>
          {/* A sheet beneath has a light one. */}
          <StatusBar barStyle="dark-content" backgroundColor="transparent" />
          <ScreenTree container={container} onScreen={logScreen} blocksBackButton>
            {hasBeenOpen.current ? <LockedAgain /> : <LockedAtStart />}
          </ScreenTree>
        </Layer>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  screens: { flex: 1 },
  // iOS would end the web pages in a view without `display`, with all that the patient has typed there.
  covered: Platform.OS === 'web' ? { display: 'none' } : { ...StyleSheet.absoluteFill, opacity: 0 },
});
