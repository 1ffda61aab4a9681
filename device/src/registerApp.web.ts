import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { pressLinksByEnter } from './linkKeys.web';
import { followOtherTabs } from './otherTabs.web';
import { showInPhoneColumn } from './phoneColumn.web';

export const registerApp = (App: ComponentType) => {
  showInPhoneColumn();
  pressLinksByEnter();
  followOtherTabs();
  registerRootComponent(App);
};
