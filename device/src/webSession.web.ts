import { openNewTab } from './newTab.web';
import { redirectUri } from './redirectUri.web';
import { type WebSession, type WebSessionEnd, WindowBlockedError } from './webSession.types';

const POPUP_FEATURES = 'popup,width=420,height=760';
const CLOSED_CHECK = 300;
/** After an error the user may continue in the same window, so it stays open this long. */
const SECOND_PAGE_WAIT = 3000;
/** The pop-up closes itself if its opener navigated away or reloaded. */
const LONGEST_WAIT = 15_000;

const isReturn = (address: unknown): address is string =>
  typeof address === 'string' && address.startsWith(redirectUri);

let last: { page: Window; closing?: ReturnType<typeof setTimeout> } | undefined;

const openWindow = () => {
  const opened = window.open('about:blank', '_blank', POPUP_FEATURES);
  if (!opened) {
    throw new WindowBlockedError('The browser blocked the sign-in window.');
  }
  // As on phones, there is only one. What the patient left in the other one is cancelled.
  last?.page.close();
  return opened;
};

const loadInWindow = async (page: Window, pageAddress: string | Promise<string>): Promise<WebSessionEnd> => {
  if (last?.page === page) clearTimeout(last.closing);
  last = { page };
  const ours = last;
  try {
    page.location.href = await pageAddress;
  } catch (error) {
    page.close();
    throw error;
  }
  return new Promise(resolve => {
    const end = (result: WebSessionEnd) => {
      window.removeEventListener('message', listen);
      clearInterval(closedCheck);
      resolve(result);
    };
    const listen = ({ source, origin, data }: MessageEvent) => {
      if (source !== page || origin !== location.origin || !isReturn(data)) return;
      const mayGoOn = new URL(data).searchParams.has('error');
      ours.closing = setTimeout(() => page.close(), mayGoOn ? SECOND_PAGE_WAIT : 0);
      end({ type: 'success', url: data });
    };
    const closedCheck = setInterval(() => page.closed && end({ type: 'dismiss' }), CLOSED_CHECK);
    window.addEventListener('message', listen);
  });
};

export const webSession: WebSession = {
  redirectUri,
  isAvailable: async () => true,
  canOpen: () => navigator.userActivation.isActive,
  open: async pageAddress => loadInWindow(openWindow(), pageAddress),
  reopen: async pageAddress =>
    loadInWindow(last && !last.page.closed ? last.page : openWindow(), pageAddress),
  show: async pageAddress => openNewTab(pageAddress),
  showPrivately: async pageAddress => openNewTab(pageAddress),
  finishHere() {
    const { opener } = window as { opener: Window | null };
    if (!opener || !isReturn(location.href)) return false;
    opener.postMessage(location.href, location.origin);
    setTimeout(() => window.close(), LONGEST_WAIT);
    return true;
  },
};
