import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { pressLinksByEnter } from './linkKeys.web';
import { followOtherTabs } from './otherTabs.web';
import { showInPhoneColumn } from './phoneColumn.web';
import { ignoreStrayClicks } from './strayClicks.web';

export const registerApp = (App: ComponentType) => {
  showInPhoneColumn();
  pressLinksByEnter();
  ignoreStrayClicks();
  followOtherTabs();
  registerRootComponent(App);
};
