import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/** The keyboard's focus goes into what is open and comes back to where it was. */
export const useBrowserFocus = (isOpen: boolean, onEscape: () => void) => {
  const opened = useRef<View>(null);

  useLayoutEffect(() => {
    if (!isOpen) return;
    const before = document.activeElement as HTMLElement | null;
    const element = opened.current as unknown as HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
    // Not at once: React puts the focus back to where it was when this change began.
    return () => queueMicrotask(() => before?.focus({ preventScroll: true }));
  }, [isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape') onEscape();
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isOpen, onEscape]);

  return opened;
};
