import { createContext, use } from 'react';
import { type ModalProps, Modal as PhoneModal } from 'react-native';

/** True for the screens that lie behind the app's lock. */
export const CoveredContext = createContext(false);

/**
 * The phone draws a modal above everything, wherever it stands among the components. This one goes while the
 * screen that it belongs to is covered.
 */
export const Modal = ({ visible = true, ...rest }: ModalProps) => (
  <PhoneModal {...rest} visible={visible && !use(CoveredContext)} />
);
