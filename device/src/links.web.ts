import { alerts } from './alerts.web';
import type { Links } from './links.types';
import { openNewTab } from './newTab.web';

const PAGES = ['http:', 'https:'];
/** Schemes that every browser passes to another app. */
const EXTERNAL_SCHEMES = ['mailto:', 'tel:', 'sms:'];

const protocolOf = (address: string) => address.match(/^[a-z][\w+.-]*:/i)?.[0].toLowerCase() ?? '';

/**
 * A browser has no deep links, so the page's URL carries one as "#link=<url>". It is removed from the address
 * bar at once, since it may contain a code.
 */
const takeLink = () => {
  const link = new URLSearchParams(location.hash.slice(1)).get('link');
  if (link) history.replaceState(history.state, '', location.pathname + location.search);
  return link;
};

const launchedBy = takeLink();

export const links: Links = {
  canOpen: async address => [...PAGES, ...EXTERNAL_SCHEMES].includes(protocolOf(address)),
  async open(address) {
    const protocol = protocolOf(address);
    if (PAGES.includes(protocol)) openNewTab(address);
    else if (EXTERNAL_SCHEMES.includes(protocol)) {
      const anchor = document.createElement('a');
      anchor.href = address;
      anchor.click();
    } else throw new Error(`A browser can't open "${protocol}" URLs.`);
  },
  async openSettings() {
    alerts.show(
      'Browser settings',
      'What this page may use, such as notifications, is set with the button beside its address.',
    );
  },
  initial: async () => launchedBy,
  subscribe(onAddress) {
    const listen = () => {
      const link = takeLink();
      if (link) onAddress(link);
    };
    window.addEventListener('hashchange', listen);
    return () => window.removeEventListener('hashchange', listen);
  },
};
