import { allScreens, container, jumpUnchecked } from '#/core/routing';
import { store } from '#/core/store';
import { actions } from '#/core/store/auth';

/** Opens the screen in "?screen=UrgentCareFacility&id=401", with its params, once the app is ready. */
export const openAt = (parameters: URLSearchParams) => {
  const { screen, ...params } = Object.fromEntries(parameters);
  if (!screen) return;
  const stop = container.addListener('ready', () => {
    stop();
    jumpUnchecked(screen, params);
  });
};

/** For the browser's console: `app.jump('SetAddress')`. */
Object.assign(globalThis, {
  app: {
    jump: jumpUnchecked,
    allScreens,
    goBack: () => container.goBack(),
    signIn: (accessToken: string, refreshToken: string) =>
      store.dispatch(actions.authSet(accessToken, refreshToken)),
    currentScreen: () => container.isReady() && container.getCurrentRoute()?.name,
  },
});
