import { createListeners } from '@wren/device';
import type { ReactElement } from 'react';
import type { GlyphName } from '#/asset/fonts/glyphs.generated';

export interface ToastItem {
  content: string | ReactElement;
  /** An icon before the content. */
  icon?: GlyphName;
  /** "error" uses the error colours. */
  type?: string;
  /** Milliseconds on screen; defaults to 5000. */
  duration?: number;
}

type QueuedToast = ToastItem & { id: string; key: number };

interface ToastState {
  /** Oldest first; the visible toast is removed when it is hidden. */
  queue: QueuedToast[];
  current?: QueuedToast;
  visible: boolean;
}

const DURATION = 5000;
const HIDE_TIME = 350;

/**
 * One toast at a time. Every change of the queue restarts the current toast's timer, which stands still while the
 * queue is on hold.
 */
export const createToastQueue = () => {
  let state: ToastState = { queue: [], visible: false };
  let lastKey = 0;
  let isOnHold = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const { notify, subscribe } = createListeners();

  const change = (next: ToastState) => {
    const first = next.queue[0];
    state = !next.current && first ? { ...next, current: first, visible: true } : next;
    clearTimeout(timer);
    if (state.visible && !isOnHold) timer = setTimeout(hideCurrent, state.current?.duration || DURATION);
    notify();
  };

  const hideCurrent = () => {
    const hidden = state.current;
    if (!hidden || !state.visible) return;
    change({ ...state, visible: false });
    setTimeout(
      () => change({ queue: state.queue.filter(toast => toast !== hidden), visible: false }),
      HIDE_TIME,
    );
  };

  return {
    getState: () => state,
    subscribe,
    hideCurrent,
    hold: (isUnseen: boolean) => {
      isOnHold = isUnseen;
      change(state);
    },
    /**
     * A repeated text takes the place of its earlier toast. After a few presses of "Try again" a row of them would cover
     * the header's buttons for a minute, on later screens too.
     */
    showToast: (item: ToastItem) => {
      lastKey += 1;
      const toast = { ...item, id: Date.now().toString(36), key: lastKey };
      const { queue, current, visible } = state;
      const isHiding = (other: QueuedToast) => other === current && !visible;
      const twin = queue.find(other => other.content === item.content && !isHiding(other));
      if (!twin) change({ ...state, queue: [...queue, toast] });
      else
        change({
          queue: queue.map(other => (other === twin ? toast : other)),
          current: twin === current ? toast : current,
          visible,
        });
      return toast.id;
    },
    removeToast: (id: string) => {
      if (state.current?.id === id) hideCurrent();
      else if (state.queue.some(toast => toast.id === id)) {
        change({ ...state, queue: state.queue.filter(toast => toast.id !== id) });
      }
    },
    removeAllToasts: () => change({ queue: [], visible: false }),
  };
};
