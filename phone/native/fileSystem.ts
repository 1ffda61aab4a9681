/* `expo-file-system` and `expo-print` in memory. A printed file holds its HTML. */

/** The bytes of each file, by its URI. */
export const storedFiles = new Map<string, Buffer>();

type Part = string | { uri: string };

class Entry {
  uri: string;

  constructor(...parts: Part[]) {
    this.uri = parts.map(part => (typeof part === 'string' ? part : part.uri)).join('/');
  }

  create() {}
}

export class Directory extends Entry {
  exists = true;

  delete() {
    for (const uri of storedFiles.keys()) {
      if (uri.startsWith(`${this.uri}/`)) storedFiles.delete(uri);
    }
  }
}

export class File extends Entry {
  get name() {
    return this.uri.split('/').at(-1);
  }

  write(content: string, options?: { encoding: BufferEncoding }) {
    storedFiles.set(this.uri, Buffer.from(content, options?.encoding));
  }

  async bytes() {
    const bytes = storedFiles.get(this.uri);
    if (!bytes) throw new Error(`There is no file ${this.uri}`);
    return bytes;
  }

  async base64() {
    return (await this.bytes()).toString('base64');
  }

  async move({ uri }: File) {
    storedFiles.set(uri, await this.bytes());
    storedFiles.delete(this.uri);
    this.uri = uri;
  }
}

export const Paths = { cache: new Directory('file:///cache') };

export const printToFileAsync = async ({ html }: { html: string }) => {
  const file = new File(Paths.cache, 'Print', `${storedFiles.size}.pdf`);
  file.write(html);
  return { uri: file.uri };
};
