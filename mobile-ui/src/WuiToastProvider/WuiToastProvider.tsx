import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from './Toast';
import { type ToastItem, type ToastOptions, useToastQueue } from './useToastQueue';

interface Toasts {
  show: (message: string, options?: ToastOptions) => void;
  /** Dismisses all toasts. */
  hideAll: () => void;
}

const ToastContext = createContext<Toasts | null>(null);

const QueueContext = createContext({ toasts: [] as ToastItem[], moveIntoModal: () => () => {} });

const ToastList = ({ toasts }: { toasts: ToastItem[] }) => {
  const { top, bottom } = useSafeAreaInsets();
  const footerHeight = Math.max(0, ...toasts.map(toast => toast.footerHeight ?? 0));
  return (
    <View
      aria-live="polite"
      style={[styles.toasts, { paddingTop: top, paddingBottom: bottom + footerHeight + TOAST_MARGIN }]}
    >
      {toasts.map(toast => (
        <Toast key={toast.id} {...toast} />
      ))}
    </View>
  );
};

const ToastLayer = ({ children }: { children?: ReactNode }) => {
  const { toasts, show, hideAll } = useToastQueue();
  const [openModals, setOpenModals] = useState(0);
  const moveIntoModal = useCallback(() => {
    setOpenModals(count => count + 1);
    return () => setOpenModals(count => count - 1);
  }, []);
  const context = useMemo(() => ({ show, hideAll }), [show, hideAll]);
  const queue = useMemo(() => ({ toasts, moveIntoModal }), [toasts, moveIntoModal]);

  return (
    <ToastContext value={context}>
      <QueueContext value={queue}>{children}</QueueContext>
      <ToastList toasts={openModals > 0 ? [] : toasts} />
    </ToastContext>
  );
};

/** A modal covers the provider's toasts. Render this as the modal's last child to show them inside it. */
export const ModalToasts = () => {
  const { toasts, moveIntoModal } = useContext(QueueContext);
  useEffect(moveIntoModal, [moveIntoModal]);
  return <ToastList toasts={toasts} />;
};

/**
 * Shows toasts at the bottom of its children. When nested it defers to the outer provider, so that toasts
 * outlive the screen that showed them.
 */
export const WuiToastProvider = ({ children }: { children?: ReactNode }) =>
  useContext(ToastContext) ? children : <ToastLayer>{children}</ToastLayer>;

/** The toasts of the outermost provider. */
export const useToast = () => {
  const toasts = useContext(ToastContext);
  if (!toasts) throw new Error('A toast needs a WuiToastProvider above it.');
  return toasts;
};

const TOAST_MARGIN = 16;

const styles = StyleSheet.create({
  toasts: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
});
