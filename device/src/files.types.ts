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
  /** A file that the build carries along, as a data address: a page that is printed may hold it. */
  bundled(file: number): Promise<string>;
  /** Opens the file in the phone's viewer, under its own name. */
  view(address: string): Promise<void>;
  /** Opens the share sheet with a file or a web address. Closing it is no failure. */
  share(address: string): Promise<void>;
  /** A picked or written file in the form that a request's body takes. */
  forUpload(file: NamedFile): Promise<Blob>;
  /** A picked or written file, by its address alone. Rejects once `removeAll` has removed it. */
  read(address: string): Promise<{ name: string; type: string; base64: string }>;
  readBase64(address: string): Promise<string>;
  /** Removes all that was written, picked or printed: it is a patient's. */
  removeAll(): Promise<void>;
}
