/*
 * Creates the toast queue, hands it to the children through context and draws its current toast
 * after them. The queue lives outside React state, so the subscription is what re-renders this
 * component when the current toast or its visibility changes.
 */
import { CoveredContext } from '@wren/device';
import { type PropsWithChildren, use, useEffect, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { onAccountLeft } from '#/core/accountCleanup';
import { createToastQueue, ToastContext } from '#/core/toasts';
import { CurrentToast } from './CurrentToast';

/** Shows toasts on top of its children, one at a time. */
export const ToastProvider = ({ children }: PropsWithChildren) => {
  const [toasts] = useState(createToastQueue);
  const { current, visible } = useSyncExternalStore(toasts.subscribe, toasts.getState, toasts.getState);
  const isCovered = use(CoveredContext);
  const [isInBackground, setIsInBackground] = useState(false);

  useEffect(() => {
    // Only `background` counts; an `inactive` app doesn't hold the queue.
    const onChange = (state: string) => setIsInBackground(state === 'background');
    const subscription = AppState.addEventListener('change', onChange);
    return () => subscription.remove();
  }, []);
  // Both reasons share one flag, so the end of one can't release the queue while the other lasts.
  useEffect(() => toasts.hold(isCovered || isInBackground), [isCovered, isInBackground, toasts]);
  // `onAccountLeft` returns its unregister function, which serves as the effect's clean-up.
  useEffect(() => onAccountLeft(toasts.removeAllToasts), [toasts]);

  return (
    <ToastContext value={toasts}>
      {children}
      {current && (
        <CurrentToast key={current.key} toast={current} visible={visible} onSwipedAway={toasts.hideCurrent} />
      )}
    </ToastContext>
  );
};
