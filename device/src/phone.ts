import { requireOptionalNativeModule } from 'expo';

/** Our own native module for what no package offers; absent until the native projects include it. */
interface Phone {
  /** Opens the file in the system viewer for its type. */
  viewFile(address: string, mediaType: string): Promise<void>;
  /** Android: opens a page that shares nothing with the browser's other tabs, if the browser is Chrome. */
  openPrivateTab?(address: string): Promise<void>;
  /** iOS: closes the file viewer and the share sheet. On Android they are other apps. */
  closeFiles?(): Promise<void>;
  /** Closes React Native's alerts, which it can't do itself. */
  closeAlerts(): Promise<void>;
  /** Deletes the cookies, storage and cache of all web views. */
  forgetWebPages(): Promise<void>;
  /** iOS: whether Display Zoom is on. */
  isDisplayZoomed?(): Promise<boolean>;
  /** Android: whether the window pans or resizes for the keyboard. */
  setKeyboardMode?(mode: 'pan' | 'resize'): Promise<void>;
  /** Android: renders each page to an image of this width. iOS shows PDFs directly. */
  drawPdf?(address: string, width: number): Promise<string[]>;
}

export const phone = requireOptionalNativeModule<Phone>('WrenPhone');
