import { createContext, type ReactElement, useContext } from 'react';
import type { Queued } from './useQueue';

export interface DialogItem {
  content: ReactElement;
  /** "sheet" slides up from the bottom edge; anything else is a centred modal. */
  variant?: 'modal' | 'sheet';
  /** Whether a backdrop tap or a drag closes it; true when the field is absent. */
  dismissable?: boolean;
  /** It only shows that something is under way. The screen beneath still takes touches, such as one on "Back". */
  isPassive?: boolean;
  /** The slide animation's duration in milliseconds; defaults to 250. */
  slideDuration?: number;
}

interface DialogQueue {
  currentDialog?: Queued<DialogItem>;
  /** Queues the dialog and returns its id. */
  showDialog(item: DialogItem): string;
  hideCurrentDialog(): Promise<void>;
  removeDialog(id: string): void;
  /** Resolves once no dialog is left: the patient has answered. */
  whenClosed(): Promise<void>;
  /** A dialog is animating out. */
  transitioning: boolean;
  visible: boolean;
}

export const DialogContext = createContext<DialogQueue>({
  showDialog: () => '',
  hideCurrentDialog: async () => {},
  removeDialog: () => {},
  whenClosed: async () => {},
  transitioning: false,
  visible: false,
});

export const useDialog = () => useContext(DialogContext);
