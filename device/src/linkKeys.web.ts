const linkAt = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('[role=link]:not(a)') ? target : undefined;

/**
 * Makes Enter press the focused link. `react-native-web` leaves that to the browser, which does it only for
 * links with an address.
 */
export const pressLinksByEnter = () => {
  let held: HTMLElement | undefined;
  const listen = (event: 'keydown' | 'keyup', handle: (key: string, link?: HTMLElement) => void) =>
    document.addEventListener(event, ({ key, target }) => handle(key, linkAt(target)), { capture: true });

  listen('keydown', (key, link) => {
    held = key === 'Enter' ? link : undefined;
  });
  // An Enter that opened this screen may be released on one of its links.
  listen('keyup', (key, link) => {
    if (key === 'Enter' && link === held) link?.click();
    held = undefined;
  });
};
