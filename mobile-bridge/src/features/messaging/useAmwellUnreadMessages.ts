import { AmwellMessagingModule } from '@wren/device';
import { useEffect, useSyncExternalStore } from 'react';

/** The polling interval for unread messages, in milliseconds. */
const PAUSE = 10_000;

/* Shared by all callers, so that a message opened on one screen also clears the tab bar's dot. */
let state = { unreadMessageCount: 0, loading: false };
let listeners: (() => void)[] = [];
let uses = 0;
let latestAsk = 0;
let nextAsk: ReturnType<typeof setTimeout> | undefined;

const change = (changes: Partial<typeof state>) => {
  state = { ...state, ...changes };
  for (const listener of listeners) listener();
};

const stopAsking = () => {
  latestAsk++;
  clearTimeout(nextAsk);
};

const ask = async () => {
  stopAsking();
  const thisAsk = latestAsk;
  change({ loading: true });
  const unreadMessageCount = await AmwellMessagingModule.getUnreadMessageCount().catch(() => 0);
  if (thisAsk !== latestAsk) return;
  change({ unreadMessageCount, loading: false });
  if (!unreadMessageCount) nextAsk = setTimeout(ask, PAUSE);
};

const takeUse = () => {
  uses++;
  if (uses === 1) ask();
  return () => {
    uses--;
    if (uses) return;
    stopAsking();
    change({ loading: false });
  };
};

const setCount = (unreadMessageCount: number) => {
  change({ unreadMessageCount });
  if (!unreadMessageCount && uses) ask();
};

/** Called when a message has just been read. */
const decrementLocalUnreadCount = () => setCount(Math.max(0, state.unreadMessageCount - 1));

/** Resets the count for the next patient. */
export const forgetAmwellUnreadMessages = () => setCount(0);

const subscribe = (listener: () => void) => {
  listeners = [...listeners, listener];
  return () => {
    listeners = listeners.filter(other => other !== listener);
  };
};

/** The telehealth vendor's unread count. It is polled while any caller is enabled. */
export const useAmwellUnreadMessages = (enabled: boolean) => {
  useEffect(() => (enabled ? takeUse() : undefined), [enabled]);
  return { ...useSyncExternalStore(subscribe, () => state), decrementLocalUnreadCount };
};
