import { Asset } from 'expo-asset';
import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { appLock, untilSeen } from './appLock';
import type { Files } from './files.types';
import { knownFiles } from './knownFiles';
import { mediaTypeOf } from './mediaTypes';
import { phone } from './phone';
import { NARROW_TO_PAGE, WRAP_LONG_LINES } from './printStyles';
import { safeFileName } from './safeFileName';
import { sanitizeHtml } from './sanitizeHtml';

const OWN_FOLDER = 'documents';
/** Where the pickers and the printer leave their copies. */
const FOLDERS = [OWN_FOLDER, 'ImagePicker', 'DocumentPicker', 'Print'];

/** Two documents of one name must not replace each other. */
const freshFile = (title: string, ending: string) => {
  const own = new Directory(Paths.cache, OWN_FOLDER, randomUUID());
  own.create({ intermediates: true });
  return new File(own, safeFileName(title, ending));
};

const remember = ({ uri, name }: File) => knownFiles.add({ uri, name, type: mediaTypeOf(name) });

const shareFile = (address: string) => shareAsync(address, { mimeType: mediaTypeOf(address) });

appLock.onClose(() => void phone?.closeFiles?.().catch(() => {}));

export const files: Files = {
  async write(title, ending, base64) {
    const file = freshFile(title, ending);
    file.create();
    file.write(base64, { encoding: 'base64' });
    return remember(file);
  },
  async pdfFromHtml(html, title) {
    const page = sanitizeHtml(html, WRAP_LONG_LINES + NARROW_TO_PAGE);
    const made = new File((await printToFileAsync({ html: page })).uri);
    const file = freshFile(title, 'pdf');
    await made.move(file);
    return remember(file);
  },
  async bundled(file) {
    const { localUri } = await Asset.fromModule(file).downloadAsync();
    if (!localUri) throw new Error('The build lacks the file.');
    return `data:${mediaTypeOf(localUri)};base64,${await new File(localUri).base64()}`;
  },
  async view(address) {
    await untilSeen();
    try {
      if (!phone) throw new Error('This build has no viewer.');
      await phone.viewFile(address, mediaTypeOf(address));
    } catch {
      await shareFile(address); // an app that receives the file may still be able to show it
    }
  },
  async share(address) {
    await untilSeen();
    if (address.startsWith('file:')) await shareFile(address);
    else await Share.share({ url: address, message: address });
  },
  async forUpload({ uri, type, name }) {
    const bytes = await new File(knownFiles.find(uri)?.uri ?? uri).bytes();
    // React Native's Blob can't be made from bytes; Expo's `fetch` takes any form part that has `bytes()`.
    return { uri, type, name, size: bytes.length, bytes: async () => bytes } as unknown as Blob;
  },
  read: address => knownFiles.read(address, files.readBase64),
  readBase64: address => new File(address).base64(),
  async removeAll() {
    knownFiles.clear();
    for (const folder of FOLDERS.map(name => new Directory(Paths.cache, name))) {
      if (folder.exists) folder.delete();
    }
  },
};
