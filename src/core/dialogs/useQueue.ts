/*
 * Keeps the queue in a ref, which the functions read and change, and its head in state, which
 * re-renders the owner. Each change goes through `replace`, which updates both, so several calls
 * before the next render build on one another.
 */
import { useCallback, useRef, useState } from 'react';

export type Queued<Item> = Item & { id: string };

/**
 * Shared by all queues, so two of them never give out the same id.
 */
let lastId = 0;

/** A FIFO queue whose oldest item is the current one. */
export const useQueue = <Item extends object>() => {
  // A ref, because callers often hold functions from an earlier render.
  const items = useRef<Queued<Item>[]>([]);
  const [currentItem, setCurrentItem] = useState<Queued<Item>>();

  const replace = useCallback((next: Queued<Item>[]) => {
    items.current = next;
    // A change behind the head passes the same object again, so React has nothing new to show.
    setCurrentItem(next[0]);
  }, []);

  const addToQueue = useCallback(
    (item: Item) => {
      lastId += 1;
      const id = String(lastId);
      replace([...items.current, { ...item, id }]);
      return id;
    },
    [replace],
  );

  const removeFromQueue = useCallback(
    (id: string) => replace(items.current.filter(item => item.id !== id)),
    [replace],
  );

  const filterQueue = useCallback(
    (shouldStay: (item: Item) => boolean) => replace(items.current.filter(shouldStay)),
    [replace],
  );

  const latestItem = useCallback((): Queued<Item> | undefined => items.current[0], []);

  return { addToQueue, currentItem, filterQueue, latestItem, removeFromQueue };
};
