import { createListeners } from '@wren/device';
import { type ReactElement, useEffect, useState, useSyncExternalStore } from 'react';

const createSlot = (initialContent: ReactElement) => {
  let content = initialContent;
  const { notify, subscribe } = createListeners();
  return {
    read: () => content,
    write: (next: ReactElement) => {
      content = next;
      notify();
    },
    subscribe,
  };
};

const SlotContent = ({ slot }: { slot: ReturnType<typeof createSlot> }) =>
  useSyncExternalStore(slot.subscribe, slot.read);

/** Dialog content that follows its owner's props and state; otherwise it stays as it was on opening. */
export const useLiveContent = (content: ReactElement) => {
  const [slot] = useState(() => createSlot(content));
  useEffect(() => slot.write(content));
  return <SlotContent slot={slot} />;
};
