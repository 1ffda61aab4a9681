export interface NamedFile {
  uri: string;
  type: string;
  name: string;
}

export interface Files {
  /**
   * Writes the bytes into a fresh temporary folder; returns the file's address. The title may come from outside: the
   * file gets a safe name made of it, with this ending ("pdf"), or "bin" if that isn't letters and digits.
   */
  write(title: string, ending: string, base64: string): Promise<string>;
  /** Makes a PDF from untrusted HTML, which runs no script and loads only data addresses; returns the file's address. */
  pdfFromHtml(html: string, title: string): Promise<string>;
  /** A bundled asset as a data URL, for embedding in a page that is printed. */
  bundled(file: number): Promise<string>;
  /** Opens the file in the phone's viewer, under its own name. */
  view(address: string): Promise<void>;
  /** Opens the share sheet with a file or a web address. Closing it is no failure. */
  share(address: string): Promise<void>;
  /** A picked or written file as a `FormData` value. */
  forUpload(file: NamedFile): Promise<Blob>;
  /** A picked or written file, by its address alone. Rejects once `removeAll` has removed it. */
  read(address: string): Promise<{ name: string; type: string; base64: string }>;
  readBase64(address: string): Promise<string>;
  /** Deletes every written, picked or printed file: they are patient data. */
  removeAll(): Promise<void>;
}
