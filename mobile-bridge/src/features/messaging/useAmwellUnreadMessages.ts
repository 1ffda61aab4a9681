import { AmwellMessagingModule, createListeners } from '@wren/device';
import { useEffect, useSyncExternalStore } from 'react';

/** The polling interval for unread messages, in milliseconds. */
const POLL_INTERVAL = 10_000;

/* Shared by all callers, so that a message opened on one screen also clears the tab bar's dot. */
let state = { unreadMessageCount: 0, loading: false, hasAnswered: false };
const { notify, subscribe } = createListeners();
let callerCount = 0;
let latestPoll = 0;
let pollTimer: ReturnType<typeof setTimeout> | undefined;

const change = (changes: Partial<typeof state>) => {
  state = { ...state, ...changes };
  notify();
};

const stopPolling = () => {
  latestPoll++;
  clearTimeout(pollTimer);
};

const poll = async () => {
  stopPolling();
  const thisPoll = latestPoll;
  change({ loading: true });
  const answer = await AmwellMessagingModule.getUnreadMessageCount().catch(() => undefined);
  if (thisPoll !== latestPoll) return;
  const unreadMessageCount = answer ?? 0;
  change({ unreadMessageCount, loading: false, hasAnswered: answer !== undefined });
  if (!unreadMessageCount) pollTimer = setTimeout(poll, POLL_INTERVAL);
};

const retainPolling = () => {
  callerCount++;
  if (callerCount === 1) poll();
  return () => {
    callerCount--;
    if (callerCount) return;
    stopPolling();
    change({ loading: false, hasAnswered: false });
  };
};

const setCount = (unreadMessageCount: number) => {
  change({ unreadMessageCount });
  if (!unreadMessageCount && callerCount) poll();
};

/** Called when a message has just been read. */
const decrementLocalUnreadCount = () => setCount(Math.max(0, state.unreadMessageCount - 1));

/** Resets the count for the next patient. */
export const forgetAmwellUnreadMessages = () => setCount(0);

/** The telehealth vendor's unread count. It is polled while any caller is enabled. */
export const useAmwellUnreadMessages = (enabled: boolean) => {
  useEffect(() => (enabled ? retainPolling() : undefined), [enabled]);
  return { ...useSyncExternalStore(subscribe, () => state), decrementLocalUnreadCount };
};
