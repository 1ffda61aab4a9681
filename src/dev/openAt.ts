import { allScreens, container, jumpUnchecked } from '#/core/routing';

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
    currentScreen: () => container.isReady() && container.getCurrentRoute()?.name,
  },
});
