import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import type { View } from 'react-native';

/** Moves the keyboard focus into the dialog and restores it on close. */
export const useBrowserFocus = (isOpen: boolean, onEscape: () => void) => {
  const opened = useRef<View>(null);
  // Read during render: a field in the dialog may take the focus before any effect runs.
  const before = useMemo(() => (isOpen ? (document.activeElement as HTMLElement | null) : null), [isOpen]);

  useLayoutEffect(() => {
    if (!isOpen) return;
    const element = opened.current as unknown as HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    // Deferred: React restores the focus to where it was when the commit began.
    return () => queueMicrotask(() => before?.focus({ preventScroll: true }));
  }, [isOpen, before]);

  useEffect(() => {
    if (!isOpen) return;
    const onKeyDown = (event: KeyboardEvent) => {
      const element = opened.current as unknown as HTMLElement;
      const isMeant = event.target === document.body || element.contains(event.target as Node);
      if (event.key === 'Escape' && isMeant) onEscape();
    };
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isOpen, onEscape]);

  return opened;
};
