import { Linking, Platform } from 'react-native';
import { alerts } from './alerts';
import { letterAddress, letterAddressIn } from './letterAddress';
import type { Letter, Mail } from './mail.types';

const OTHER_APPS = [
  { name: 'Gmail', scheme: 'googlegmail:///co' },
  { name: 'Outlook', scheme: 'ms-outlook://compose' },
];

/** Android offers its mail apps by itself. */
const findApps = async (letter: Letter) => {
  const own = { name: 'Default Email', address: letterAddress(letter) };
  if (Platform.OS !== 'ios') return [own];
  const installed = await Promise.all(OTHER_APPS.map(({ scheme }) => Linking.canOpenURL(scheme)));
  const others = OTHER_APPS.filter((_, at) => installed[at]);
  return [own, ...others.map(({ name, scheme }) => ({ name, address: letterAddressIn(scheme, letter) }))];
};

export const mail: Mail = {
  async write(letter, { title, message, cancel }) {
    const apps = await findApps(letter);
    if (apps.length === 1) return Linking.openURL(apps[0].address);
    alerts.show(title, message, [
      ...apps.map(({ name, address }) => ({ text: name, onPress: () => void Linking.openURL(address) })),
      { text: cancel, style: 'cancel' },
    ]);
  },
};
