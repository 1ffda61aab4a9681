import { requireOptionalNativeModule } from 'expo';

/** Our own native module for what no package offers; absent until the native projects include it. */
interface Phone {
  /** Opens the file in the viewer that the phone has for its kind. */
  viewFile(address: string, mediaType: string): Promise<void>;
  /** iOS: whether the owner chose the larger display. */
  isDisplayZoomed?(): Promise<boolean>;
  /** Android: whether the window moves up above the keyboard, or shrinks. */
  setKeyboardMode?(mode: 'pan' | 'resize'): Promise<void>;
  /** Android: draws each page into a picture of this width; iOS shows the files themselves. */
  drawPdf?(address: string, width: number): Promise<{ uri: string; height: number }[]>;
}

export const phone = requireOptionalNativeModule<Phone>('WrenPhone');
