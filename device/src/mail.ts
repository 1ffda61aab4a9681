/*
 * Opens a mail app, with a prefilled draft or at the inbox. The candidates go to `openOneOf`,
 * which throws for none, opens a single one directly and otherwise lets the user choose. Android's
 * inbox skips this and starts an activity by its category, so the chooser's texts go unused there.
 */
import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { alerts } from './alerts';
import type { Mail, MailChooser } from './mail.types';
import { mailAppUrl, mailtoUrl } from './mailtoUrl';

interface Choice {
  name: string;
  address: string;
}

const DEFAULT_APP = 'Default Email';
const OTHER_APPS = [
  { name: 'Gmail', compose: 'googlegmail:///co', inbox: 'googlegmail://' },
  { name: 'Outlook', compose: 'ms-outlook://compose', inbox: 'ms-outlook://' },
];
const INBOXES = [
  { name: 'Mail', address: 'message://' },
  ...OTHER_APPS.map(({ name, inbox }) => ({ name, address: inbox })),
];

/** Without it Android would open the mail app inside this app's task. */
const FLAG_ACTIVITY_NEW_TASK = 0x10000000;

const onlyInstalled = async (apps: Choice[]) => {
  // The answers come in the order of `apps`, so the filter can pair them by index. One rejected
  // check rejects the whole list.
  const isInstalled = await Promise.all(apps.map(({ address }) => Linking.canOpenURL(address)));
  return apps.filter((_, at) => isInstalled[at]);
};

const openOneOf = async (apps: Choice[], { title, message, cancel }: MailChooser) => {
  if (apps.length === 0) throw new Error('No mail app is installed.');
  if (apps.length === 1) return Linking.openURL(apps[0].address);
  // From here on the promise doesn't wait for the user's choice.
  const buttons = apps.map(({ name, address }) => ({
    text: name,
    onPress: () => void Linking.openURL(address),
  }));
  // The lock screen offers help by e-mail too.
  alerts.show(title, message, [...buttons, { text: cancel, style: 'cancel' }], { isAboveLock: true });
};

/** Android shows its own app chooser; on iOS the app has to show one. */
export const mail: Mail = {
  async write(letter, chooser) {
    const others = OTHER_APPS.map(({ name, compose }) => ({
      name,
      address: mailAppUrl(compose, letter),
    }));
    const installed = Platform.OS === 'ios' ? await onlyInstalled(others) : [];
    // The default app is added unchecked, so the list is never empty. On Android it is the only
    // entry, and so opens without a question.
    await openOneOf([{ name: DEFAULT_APP, address: mailtoUrl(letter) }, ...installed], chooser);
  },
  async openInbox(chooser) {
    if (Platform.OS === 'ios') return openOneOf(await onlyInstalled(INBOXES), chooser);
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: FLAG_ACTIVITY_NEW_TASK,
    });
  },
};
