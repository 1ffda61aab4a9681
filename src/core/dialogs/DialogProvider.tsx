/*
 * Publishes the head of the dialog queue through context and controls how it leaves. A hide first
 * sets `transitioning`, which turns `visible` off, and takes the dialog out of the queue only
 * after the pause, so the next one can't show too early. The callbacks ask `latestItem` for the
 * head instead of using rendered state, so copies from earlier renders keep working.
 */
import { CoveredContext, pause } from '@wren/device';
import { type ReactNode, use, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { onAccountLeft } from '#/core/accountCleanup';
import { DialogContext, type DialogItem } from './DialogContext';
import { useQueue } from './useQueue';

/**
 * In milliseconds. The default slide of 250 ms fits within it.
 */
const HIDE_TIME = 300;

/** Shows queued dialogs one at a time, in order. While the app is locked they wait. */
export const DialogProvider = ({ children }: { children: ReactNode }) => {
  const { addToQueue, currentItem, filterQueue, latestItem, removeFromQueue } = useQueue<DialogItem>();
  const hides = useRef(new Map<string, Promise<void>>());
  const waiting = useRef<(() => void)[]>([]);
  const [transitioning, setTransitioning] = useState(false);
  const currentDialog = use(CoveredContext) ? undefined : currentItem;

  const hideCurrentDialog = useCallback(() => {
    // Noted before the pause, because another dialog may be at the head when it ends.
    const id = latestItem()?.id ?? '';
    const hide = async () => {
      setTransitioning(true);
      await pause(HIDE_TIME);
      removeFromQueue(id);
      hides.current.delete(id);
      // Hides of different dialogs can overlap, for example if the head is filtered out in
      // mid-exit and the next one is hidden. The last to finish ends the transition.
      setTransitioning(hides.current.size > 0);
    };
    // A second call for the same dialog gets the promise of the first instead of a new animation.
    const running = hides.current.get(id) ?? hide();
    hides.current.set(id, running);
    return running;
  }, [latestItem, removeFromQueue]);

  const removeDialog = useCallback(
    (id: string) => {
      if (latestItem()?.id === id) hideCurrentDialog();
      else removeFromQueue(id);
    },
    [hideCurrentDialog, latestItem, removeFromQueue],
  );

  useEffect(() => {
    // `splice(0)` empties the list as it hands it over, so each waiting caller is resolved once.
    if (!currentItem) for (const goOn of waiting.current.splice(0)) goOn();
  }, [currentItem]);

  const whenClosed = useCallback(
    () => new Promise<void>(resolve => (latestItem() ? waiting.current.push(resolve) : resolve())),
    [latestItem],
  );

  // One that can't be dismissed, such as a mandatory update, is removed by whoever showed it.
  useEffect(() => onAccountLeft(() => filterQueue(item => item.dismissable === false)), [filterQueue]);

  const queue = useMemo(
    () => ({
      currentDialog,
      showDialog: addToQueue,
      hideCurrentDialog,
      removeDialog,
      whenClosed,
      transitioning,
      visible: Boolean(currentDialog) && !transitioning,
    }),
    [addToQueue, currentDialog, hideCurrentDialog, removeDialog, whenClosed, transitioning],
  );

  return <DialogContext value={queue}>{children}</DialogContext>;
};
