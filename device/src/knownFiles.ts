import type { NamedFile } from './files.types';
import { mediaTypeOf } from './mediaTypes';

const known = new Map<string, NamedFile>();

/** On iOS one file has several URIs: with or without "file://" or "/private", escaped or not. */
const keyOf = (address: string) => {
  const path = address.replace(/^(file:\/\/)?(\/private)?/, '');
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

/**
 * The picked and written files. Their URIs don't carry their names: a blob URL has none, and a picker's is
 * random.
 */
export const knownFiles = {
  /** Returns the file's URI. */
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
