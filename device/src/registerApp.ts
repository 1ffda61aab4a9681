import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { expo } from '../../app.json';

/** The native side launches the app by the manifest's name. */
export const registerApp = (App: ComponentType) => {
  AppRegistry.registerComponent(expo.name, () => App);
};
