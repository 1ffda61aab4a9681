import { alerts, mail } from '@wren/device';

type InboxText = 'menu.description' | 'label.cancel' | 'alert.title' | 'alert.description';

/** Opens a mail app, or alerts that there is none. `t` must be bound to a namespace with these four keys. */
export const openInbox = (t: (key: InboxText) => string) =>
  void mail
    .openInbox({ title: t('menu.description'), cancel: t('label.cancel') })
    .catch(() => alerts.show(t('alert.title'), t('alert.description'), undefined, { isAboveLock: true }));
