export interface NamedFile {
  uri: string;
  type: string;
  name: string;
}

/** While the app is locked, `view` and `share` wait for the patient. */
export interface Files {
  /**
   * Writes the bytes to a new temporary folder and returns the file's URI. The title may be untrusted, so it
   * is sanitised into the file name. The extension ("pdf") falls back to "bin" unless it is alphanumeric.
   */
  write(title: string, ending: string, base64: string): Promise<string>;
  /**
   * Makes a PDF from untrusted HTML, which runs no script and loads only data URIs. Returns the file's URI.
   */
  pdfFromHtml(html: string, title: string): Promise<string>;
  /** A bundled asset as a data URL, for embedding in a page that is printed. */
  bundled(file: number): Promise<string>;
  /** Opens the file in the phone's viewer, under its own name. */
  view(address: string): Promise<void>;
  /** Opens the share sheet with a file or a web URL. Dismissing it isn't an error. */
  share(address: string): Promise<void>;
  /** A picked or written file as a `FormData` value. */
  forUpload(file: NamedFile): Promise<Blob>;
  /** Reads a picked or written file by its URI. Rejects once `removeAll` has deleted it. */
  read(address: string): Promise<{ name: string; type: string; base64: string }>;
  readBase64(address: string): Promise<string>;
  /** Deletes every written, picked or printed file: they are patient data. */
  removeAll(): Promise<void>;
}
