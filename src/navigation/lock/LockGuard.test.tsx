import { useNavigation, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { Provider } from 'react-redux';
import { Layer } from '#/components/Layer';
import { useDialog } from '#/core/dialogs';
import { type BiometricUnlock, BiometricUnlockContext } from '#/core/lock/BiometricUnlockContext';
import { container } from '#/core/routing';
import { store } from '#/core/store';
import { NavigationProvider } from '#/navigation/NavigationProvider';
import { TranslationProvider } from '#/translation/TranslationProvider';
import { LockGuard } from './LockGuard';

/** A screen that shows its name and opens the next one when pressed. */
function mockScreen(next?: string) {
  return () => {
    const { name } = useRoute();
    const { navigate } = useNavigation();
    return <Text onPress={() => next && navigate(next as 'Dashboard')}>{name}</Text>;
  };
}
jest.mock('#/core/platform', () => ({ isAndroid: true, isIos: false }));
jest.mock('#/screens', () => ({
  OnboardingSignIn: mockScreen('PasswordResetStack'),
  onboarding: { screen: () => mockScreen() },
}));

const Patient = createStackNavigator({
  screenOptions: { headerShown: false },
  screens: { Visits: mockScreen('Visit'), Visit: mockScreen() },
}).getComponent();
const AskToCancel = () => {
  const { showDialog } = useDialog();
  return <Text onPress={() => showDialog({ content: <Text>Cancel the visit?</Text> })}>Ask</Text>;
};

const listeners = new Set<() => boolean | null | undefined>();
/** As on Android, the last listener added is called first. */
const pressBackKey = () => act(() => void [...listeners].reverse().some(listener => listener()));

const app = (guard: BiometricUnlock['guard']) => (
  <Provider store={store}>
    <TranslationProvider>
      <BiometricUnlockContext value={{ guard, backButtonIcon: 'arrow-left' } as BiometricUnlock}>
        <LockGuard>
          <Layer>
            <NavigationProvider>
              <Patient />
              <AskToCancel />
            </NavigationProvider>
          </Layer>
        </LockGuard>
      </BiometricUnlockContext>
    </TranslationProvider>
  </Provider>
);

beforeEach(() => {
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
});

it.each([
  ['Android’s back key', pressBackKey],
  [
    'the escape gesture',
    () => fireEvent(screen.getAllByText(/Onboarding|Forgot/).at(-1)!, 'accessibilityEscape'),
  ],
])("%s navigates only between the lock's screens", (_, goBack) => {
  const { rerender } = render(app('open'));
  fireEvent.press(screen.getByText('Visits'));
  fireEvent.press(screen.getByText('Ask'));
  expect(screen.getByText('Cancel the visit?')).toBeVisible();

  rerender(app('closed'));
  expect(screen.queryByText('Visit')).toBeNull();
  fireEvent.press(screen.getByText('OnboardingSignIn'));
  expect(screen.getByText('ForgotPassword')).toBeVisible();
  goBack();
  expect(screen.queryByText('ForgotPassword')).toBeNull();
  goBack();
  expect(screen.getByText('OnboardingSignIn')).toBeVisible();

  rerender(app('open'));
  expect(container.getCurrentRoute()?.name).toBe('Visit');
  expect(screen.getByText('Cancel the visit?')).toBeVisible();
});
