import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { FeatureOptions, Features } from '@wren/mobile-bridge';
import { DeviceEventEmitter, Platform } from 'react-native';
import { jump } from '../../src/core/routing';
import { buildBridgeParams } from '../../src/hooks/bridge/buildBridgeParams';
import { phone } from '../native/phone';
import { world } from './network';
import { takeProblems } from './problems';

type Name = string | RegExp;

/**
 * Waits for an enabled control with that name and presses it. If there are several, it takes the last, which
 * is on top.
 */
export const press = async (name: Name, role: Name = /^(button|link|tab|radio|checkbox|switch)$/) => {
  const controls = await screen.findAllByRole(role, { name, disabled: false });
  expect(takeProblems()).toEqual([]);
  fireEvent.press(controls.at(-1)!);
};

/** Presses the button that sends the operation, and presses again while it is in flight. */
export const pressTwice = async (name: Name, operation: string) => {
  await world.traffic.fail(operation, { silent: true });
  await press(name);
  await waitFor(async () => expect(await world.traffic.requests(operation)).toHaveLength(1));
  fireEvent.press(screen.getByRole('button', { name }));
  await world.traffic.repair();
};

/** Replaces the text of the field with that label, and blurs it. */
export const fill = async (label: Name, text: string) => {
  const field = await waitFor(() => {
    const found = screen.getAllByLabelText(label).findLast(({ type }) => String(type) === 'TextInput');
    if (!found) throw new Error(`No text field has the label ${label}`);
    return found;
  });
  fireEvent(field, 'focus', { nativeEvent: {} });
  fireEvent.changeText(field, text);
  fireEvent(field, 'blur', { nativeEvent: {} });
};

/** Waits until the text shows. */
export const see = (text: Name) => screen.findAllByText(text);

/** Waits until the text no longer shows. */
export const seeNo = (text: Name) => waitFor(() => expect(screen.queryAllByText(text).length).toBe(0));

/** Waits for a system alert with that button and presses it. */
export const pressInAlert = async (text: string) => {
  const buttons = () => phone.alerts.at(-1)?.buttons ?? [];
  await waitFor(() => expect(buttons().map(button => button.text)).toContain(text));
  const { onPress } = buttons().find(button => button.text === text)!;
  phone.alerts.pop();
  act(() => void onPress?.());
};

/** Presses Android's back button. */
export const pressBackKey = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

/** Goes back as a patient does: by Android's key, or by the screen's button. */
export const goBack = async () => (Platform.OS === 'android' ? pressBackKey() : press('Back'));

/** Opens a host screen directly. */
export const openScreen = ((...route: Parameters<typeof jump>) => act(() => jump(...route))) as typeof jump;

/** Opens a feature of the package directly, with the parameters that the host builds. */
export const openFeature = async (feature: Features | FeatureOptions) =>
  openScreen('BridgeRoot', await buildBridgeParams(feature));
