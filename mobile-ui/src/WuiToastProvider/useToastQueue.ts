import { appLock } from '@wren/device';
import { type ReactElement, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

/** How long a toast is visible, in milliseconds. */
const DISPLAY_TIME = 3000;

export interface ToastItem {
  id: number;
  message: string;
  icon?: ReactElement;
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

  const add = useCallback((message: string, icon?: ReactElement) => {
    const id = nextId.current++;
    setToasts(shown => [...shown, { id, message, icon }]);
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      setToasts(shown => shown.filter(toast => toast.id !== id));
    }, DISPLAY_TIME);
    timers.current.add(timer);
  }, []);

  const show = useCallback(
    (message: string, options?: { icon?: ReactElement }) =>
      appLock.whenSeen(() => add(message, options?.icon)),
    [add],
  );

  const hideAll = useCallback(() => {
    stopTimers();
    setToasts([]);
  }, [stopTimers]);

  const showAgainLater = useEffectEvent(() => {
    for (const { message, icon } of toasts) show(message, { icon });
    hideAll();
  });
  useEffect(() => appLock.onClose(() => showAgainLater()), []);

  return { toasts, show, hideAll };
};
