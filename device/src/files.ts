import { Asset } from 'expo-asset';
import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { Files } from './files.types';
import { mediaTypeOf } from './mediaTypes';
import { phone } from './phone';
import { safeFileName } from './safeFileName';

const OWN_FOLDER = 'documents';
/** Where the pickers and the printer leave their copies. */
const FOLDERS = [OWN_FOLDER, 'ImagePicker', 'DocumentPicker', 'Print'];

/** Two documents of one name must not replace each other. */
const freshFile = (title: string, ending: string) => {
  const own = new Directory(Paths.cache, OWN_FOLDER, randomUUID());
  own.create({ intermediates: true });
  return new File(own, safeFileName(title, ending));
};

const shareFile = (address: string) => shareAsync(address, { mimeType: mediaTypeOf(address) });

export const files: Files = {
  async write(title, ending, base64) {
    const file = freshFile(title, ending);
    file.create();
    file.write(base64, { encoding: 'base64' });
    return file.uri;
  },
  async pdfFromHtml(html, title) {
    const made = new File((await printToFileAsync({ html })).uri);
    const file = freshFile(title, 'pdf');
    await made.move(file);
    return file.uri;
  },
  async bundled(file) {
    const { localUri } = await Asset.fromModule(file).downloadAsync();
    if (!localUri) throw new Error('The build lacks the file.');
    return `data:${mediaTypeOf(localUri)};base64,${await new File(localUri).base64()}`;
  },
  async view(address) {
    try {
      if (!phone) throw new Error('This build has no viewer.');
      await phone.viewFile(address, mediaTypeOf(address));
    } catch {
      await shareFile(address); // an app that takes the file may still show it
    }
  },
  async share(address) {
    if (address.startsWith('file:')) await shareFile(address);
    else await Share.share({ url: address, message: address });
  },
  // The phone's requests read the file themselves when they are told where it lies.
  forUpload: async ({ uri, type, name }) => ({ uri, type, name }) as unknown as Blob,
  readBase64: address => new File(address).base64(),
  async removeAll() {
    for (const folder of FOLDERS.map(name => new Directory(Paths.cache, name))) {
      if (folder.exists) folder.delete();
    }
  },
};
