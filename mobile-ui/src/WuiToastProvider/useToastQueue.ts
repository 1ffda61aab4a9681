import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';

/** How long a toast is visible, in milliseconds. */
const DISPLAY_TIME = 3000;

export interface ToastItem {
  id: number;
  message: string;
  icon?: ReactElement;
}

/** The visible toasts, oldest first; each has its own timer. */
export const useToastQueue = () => {
  const [toasts, setToasts] = useState<ToastItem[]>([]);
  const nextId = useRef(0);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());

  const stopTimers = useCallback(() => {
    for (const timer of timers.current) clearTimeout(timer);
    timers.current.clear();
  }, []);
  useEffect(() => stopTimers, [stopTimers]);

  const show = useCallback((message: string, options?: { icon?: ReactElement }) => {
    const id = nextId.current++;
    setToasts(shown => [...shown, { id, message, icon: options?.icon }]);
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      setToasts(shown => shown.filter(toast => toast.id !== id));
    }, DISPLAY_TIME);
    timers.current.add(timer);
  }, []);

  const hideAll = useCallback(() => {
    stopTimers();
    setToasts([]);
  }, [stopTimers]);

  return { toasts, show, hideAll };
};
