export interface Files {
  /** Writes the bytes into a fresh temporary folder; returns the file's address. */
  write(fileName: string, base64: string): Promise<string>;
  /** Makes a PDF from HTML; returns the file's address. */
  pdfFromHtml(html: string, fileName: string): Promise<string>;
  /** Opens the file in the phone's viewer, under its own name. */
  view(address: string): Promise<void>;
  share(address: string): Promise<void>;
  remove(address: string): Promise<void>;
  readBase64(address: string): Promise<string>;
}
