import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CoveredContext } from '@wren/device';
// biome-ignore lint/correctness/useReactNativePlatformComponents: these tests run as iOS
import { ActionSheetIOS, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { forgetAccount } from '#/core/accountCleanup';
import { useDialog } from '#/core/dialogs';
import { useToasts } from '#/core/toasts';
import { useActionSheet } from './ActionSheetProvider';
import { Layer } from './Layer';

const Screen = () => {
  const showActionSheet = useActionSheet();
  const { showDialog } = useDialog();
  const { showToast } = useToasts();
  const tell = () => {
    showToast({ content: 'Her toast' });
    showDialog({ content: <Text>Her dialog</Text> });
    showDialog({ content: <Text>Mandatory update</Text>, dismissable: false });
  };
  return (
    <>
      <Text onPress={() => showActionSheet({ options: ['Cancel'], cancelButtonIndex: 0 }, () => {})}>
        Attach
      </Text>
      <Text onPress={tell}>Tell</Text>
    </>
  );
};

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const app = ({ isLocked = false } = {}) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <CoveredContext value={isLocked}>
      <Layer>
        <Screen />
      </Layer>
    </CoveredContext>
  </SafeAreaProvider>
);

beforeEach(() => {
  jest.useFakeTimers();
});

test('the lock and a sign-out close the system’s action sheet, if one is open', async () => {
  jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation();
  const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockImplementation();
  render(app({ isLocked: true }));
  screen.rerender(app());
  fireEvent.press(screen.getByText('Attach'));
  expect(dismiss).not.toHaveBeenCalled();
  screen.rerender(app({ isLocked: true }));
  expect(dismiss).toHaveBeenCalledTimes(1);

  screen.rerender(app());
  fireEvent.press(screen.getByText('Attach'));
  await act(forgetAccount);
  expect(dismiss).toHaveBeenCalledTimes(2);
});

test('a patient’s dialogs and toasts are cleared on sign-out, but a mandatory update stays', async () => {
  const shown = () => screen.getAllByText(/Her |Mandatory/, { includeHiddenElements: true });
  render(app());
  fireEvent.press(screen.getByText('Tell'));
  expect(shown()).toHaveLength(2);
  await act(forgetAccount);
  expect(shown().map(text => text.props.children)).toEqual(['Mandatory update']);
});

test('a toast is within a screen reader’s reach while a dialog is open, and the screens aren’t', () => {
  render(app());
  fireEvent.press(screen.getByText('Tell'));
  expect(screen.getAllByText(/Her |Tell/).map(text => text.props.children)).toEqual([
    'Her dialog',
    'Her toast',
  ]);
});
