import { Alert } from 'react-native';
import type { Alerts, SystemAlert } from './alerts.types';
import { appLock } from './appLock';
import { cancelButtonOf } from './cancelButtonOf';
import { phone } from './phone';

const showing = new Set<SystemAlert>();

const draw = (alert: SystemAlert) => {
  showing.add(alert);
  // Without a text the phone writes "OK" in its own language.
  const buttons: { text?: string; onPress?: () => void }[] = alert.buttons?.length ? alert.buttons : [{}];
  const answer = (onPress?: () => void) => () => {
    showing.delete(alert);
    onPress?.();
  };
  Alert.alert(
    alert.title,
    alert.message,
    buttons.map(button => ({ ...button, onPress: answer(button.onPress) })),
  );
};

/** Closes the alerts and returns them, oldest first. Without our native module they stay. */
const withdrawAll = () => {
  if (!phone || showing.size === 0) return [];
  phone.closeAlerts().catch(() => {});
  const withdrawn = [...showing];
  showing.clear();
  return withdrawn;
};

appLock.onClose(() => {
  for (const alert of withdrawAll()) appLock.whenSeen(() => draw(alert));
});

export const alerts: Alerts = {
  show(title, message, buttons, { isAboveLock = false } = {}) {
    const show = () => draw({ title, message, buttons });
    if (isAboveLock) show();
    else appLock.whenSeen(show);
  },
  dismiss() {
    for (const { buttons = [] } of withdrawAll()) cancelButtonOf(buttons)?.onPress?.();
  },
};
