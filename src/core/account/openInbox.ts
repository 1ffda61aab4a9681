import { alerts, mail } from '@wren/device';

type InboxText = 'menu.description' | 'label.cancel' | 'alert.title' | 'alert.description';

/** Opens a mail app, or says that there is none. `t` is that of a namespace with these four texts. */
export const openInbox = (t: (key: InboxText) => string) =>
  void mail
    .openInbox({ title: t('menu.description'), cancel: t('label.cancel') })
    .catch(() => alerts.show(t('alert.title'), t('alert.description')));
