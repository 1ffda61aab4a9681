import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { showInPhoneColumn } from './phoneColumn.web';

export const registerApp = (App: ComponentType) => {
  showInPhoneColumn();
  registerRootComponent(App);
};
