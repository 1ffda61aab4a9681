import { Asset } from 'expo-asset';
import { untilSeen } from './appLock';
import { fromBase64, toBase64 } from './base64';
import { download } from './download.web';
import type { Files } from './files.types';
import { knownFiles } from './knownFiles';
import { mediaTypeOf } from './mediaTypes';
import { openNewTab } from './newTab.web';
import { safeFileName } from './safeFileName';
import { toDataUrl } from './toDataUrl.web';

const keep = (bytes: Uint8Array<ArrayBuffer>, name: string) => {
  const type = mediaTypeOf(name);
  return knownFiles.add({ uri: URL.createObjectURL(new Blob([bytes], { type })), name, type });
};

const shareOrSave = async (address: string, name: string) => {
  const file = new File([await (await fetch(address)).blob()], name, { type: mediaTypeOf(name) });
  if (navigator.canShare?.({ files: [file] })) await navigator.share({ files: [file] });
  else download(address, name);
};

const sharePage = async (url: string) => {
  if (navigator.canShare?.({ url })) await navigator.share({ url });
  else openNewTab(url);
};

export const files: Files = {
  write: async (title, ending, base64) => keep(fromBase64(base64), safeFileName(title, ending)),
  async pdfFromHtml(html, title) {
    const { htmlToPdf } = await import('./htmlToPdf.web');
    return keep(await htmlToPdf(html), safeFileName(title, 'pdf'));
  },
  bundled: file => toDataUrl(Asset.fromModule(file).uri),
  async view(address) {
    await untilSeen();
    download(address, knownFiles.find(address)?.name ?? '');
  },
  async share(address) {
    await untilSeen();
    const name = knownFiles.find(address)?.name;
    try {
      await (name ? shareOrSave(address, name) : sharePage(address));
    } catch (error) {
      if ((error as Error).name !== 'AbortError') throw error;
    }
  },
  forUpload: async ({ uri, type, name }) => new File([await (await fetch(uri)).blob()], name, { type }),
  read: address => knownFiles.read(address, files.readBase64),
  async readBase64(address) {
    const bytes = new Uint8Array(await (await fetch(address)).arrayBuffer());
    return toBase64(bytes);
  },
  async removeAll() {
    for (const { uri } of knownFiles.all()) URL.revokeObjectURL(uri);
    knownFiles.clear();
  },
};
