import { appLock } from '@wren/device';
import { type ReactElement, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

/** How long a toast is visible, in milliseconds. */
const DISPLAY_TIME = 3000;

export interface ToastOptions {
  icon?: ReactElement;
  /** The height of a footer that the toast must not cover. */
  footerHeight?: number;
}

export interface ToastItem extends ToastOptions {
  id: number;
  message: string;
}

/** The visible toasts, oldest first; each has its own timer. While the app is locked they wait. */
export const useToastQueue = () => {
  const [toasts, setToasts] = useState<ToastItem[]>([]);
  const nextId = useRef(0);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());

  const stopTimers = useCallback(() => {
    for (const timer of timers.current) clearTimeout(timer);
    timers.current.clear();
  }, []);
  useEffect(() => stopTimers, [stopTimers]);

  const add = useCallback((message: string, options?: ToastOptions) => {
    const id = nextId.current++;
    setToasts(shown => [...shown, { ...options, id, message }]);
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      setToasts(shown => shown.filter(toast => toast.id !== id));
    }, DISPLAY_TIME);
    timers.current.add(timer);
  }, []);

  const show = useCallback(
    (message: string, options?: ToastOptions) => appLock.whenSeen(() => add(message, options)),
    [add],
  );

  const hideAll = useCallback(() => {
    stopTimers();
    setToasts([]);
  }, [stopTimers]);

  const showAgainLater = useEffectEvent(() => {
    for (const { id, message, ...options } of toasts) show(message, options);
    hideAll();
  });
  useEffect(() => appLock.onClose(() => showAgainLater()), []);

  return { toasts, show, hideAll };
};
