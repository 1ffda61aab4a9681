import type { ActionSheetIOSStatic } from 'react-native';

export interface Clipboard {
  copy(text: string): Promise<void>;
}

export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** True when the platform showed its review sheet. */
  request(): Promise<boolean>;
}

/** Sets Android's keyboard mode; a no-op elsewhere. */
export interface KeyboardAdjust {
  pan(): void;
  resize(): void;
}

export interface WebPages {
  /** Deletes what the pages shown in `WebFrame` have stored on a phone, cookies included. */
  forget(): Promise<void>;
}

/** The splash screen, shown until the first screen is ready. */
export interface BootSplash {
  hide(): Promise<void>;
}

export interface Fonts {
  /** Registers font files under the family names that styles use. "swap": a fallback font shows until one has loaded. */
  load(files: Record<string, number>, display: 'swap' | 'block'): Promise<void>;
}

/** The system's action sheet, which only iOS has. Dismissing it does nothing if none is open. */
export type IosActionSheet = Pick<ActionSheetIOSStatic, 'showActionSheetWithOptions' | 'dismissActionSheet'>;
