import type { NamedFile } from './files.types';
import { mediaTypeOf } from './mediaTypes';

const known = new Map<string, NamedFile>();

/** On iOS one file has several spellings: with "file://" or "/private" before it, escaped or not. */
const keyOf = (address: string) => {
  const path = address.replace(/^(file:\/\/)?(\/private)?/, '');
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

/** The picked and written files. Their addresses don't tell their names: a browser's has none, a picker's is random. */
export const knownFiles = {
  /** Returns the file's address. */
  add(file: NamedFile) {
    known.set(keyOf(file.uri), file);
    return file.uri;
  },
  find: (address: string) => known.get(keyOf(address)),
  async read(address: string, readBase64: (uri: string) => Promise<string>) {
    const file = knownFiles.find(address);
    if (!file) throw new Error('The file is no longer available.');
    return { name: file.name, type: file.type || mediaTypeOf(file.name), base64: await readBase64(file.uri) };
  },
  all: () => [...known.values()],
  clear: () => known.clear(),
};
