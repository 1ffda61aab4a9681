import { Alert, AppState, DeviceEventEmitter, Linking, View } from 'react-native';
import { phone } from './phone';

const addEventListener = (event: string, listener: () => void) =>
  DeviceEventEmitter.addListener(event, listener);

Object.assign(AppState, { currentState: 'active', addEventListener });

Object.assign(Linking, {
  addEventListener,
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: async (address: string) => void phone.opened.push(address),
});

// Nothing has a size.
Object.assign(View.prototype, { getBoundingClientRect: () => ({ width: 0, height: 0 }) });

Alert.alert = (title, message, buttons) => void phone.alerts.push({ title, message, buttons });
