import { render } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { type AppActions, useAppActions } from '../contract';
import { AppActionsProvider } from './AppActionsProvider';

let actions: AppActions;
const Caller = () => {
  actions = useAppActions();
  return null;
};
const draw = (value?: Partial<AppActions>) =>
  render(
    <AppActionsProvider value={value}>
      <Caller />
    </AppActionsProvider>,
  );

afterEach(() => {
  delete NativeModules.MobileBridgeNative;
});

test('a callback passed as a prop overrides the native one', async () => {
  const native = {
    navigate: jest.fn(),
    recordEvent: jest.fn(),
    isRequestProviderNoteEnabled: async () => true,
  };
  NativeModules.MobileBridgeNative = native;
  const navigate = jest.fn();
  draw({ navigate });

  actions.navigate('{}');
  actions.recordEvent('viewVisits', '{}');
  expect(navigate).toHaveBeenCalledWith('{}');
  expect(native.navigate).not.toHaveBeenCalled();
  expect(native.recordEvent).toHaveBeenCalledWith('viewVisits', '{}');
  expect(await actions.isRequestProviderNoteEnabled()).toBe(true);
});

test('without a native module each call is logged, and every flag is off', async () => {
  const debug = jest.spyOn(console, 'debug').mockImplementation(() => {});
  draw();

  actions.navigate('{}');
  actions.startManualTracking('visits');
  expect(debug.mock.calls).toEqual([
    ['navigate not passed to MobileBridge'],
    ['startManualTracking not passed to MobileBridge'],
  ]);
  expect(await actions.isLegacyHeaderColorsEnabled()).toBe(false);
});
