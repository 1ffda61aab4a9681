import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

/** A browser draws it at once. */
export const registerApp = (App: ComponentType) => registerRootComponent(App);
