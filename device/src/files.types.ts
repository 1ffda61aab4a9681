export interface Files {
  /**
   * Writes the bytes into a fresh temporary folder; returns the file's address. The title may come from outside: the
   * file gets a safe name made of it, with this ending ("pdf").
   */
  write(title: string, ending: string, base64: string): Promise<string>;
  /** Makes a PDF from HTML; returns the file's address. */
  pdfFromHtml(html: string, title: string): Promise<string>;
  /** A file that the build carries along, as a data address: a page that is printed may hold it. */
  bundled(file: number): Promise<string>;
  /** Opens the file in the phone's viewer, under its own name. */
  view(address: string): Promise<void>;
  /** Opens the share sheet with a file or a web address. Closing it is no failure. */
  share(address: string): Promise<void>;
  /** A picked or written file in the form that a request's body takes. */
  forUpload(file: { uri: string; type: string; name: string }): Promise<Blob>;
  readBase64(address: string): Promise<string>;
  /** Removes all that was written, picked or printed: it is a patient's. */
  removeAll(): Promise<void>;
}
