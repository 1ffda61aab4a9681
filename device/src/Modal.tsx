import { createContext, use } from 'react';
import { type ModalProps, Modal as PhoneModal } from 'react-native';

/** True for screens covered by the app's lock or by another screen. */
export const CoveredContext = createContext(false);

/**
 * A native modal renders above everything, wherever it is in the tree. This one hides while its screen is
 * covered.
 */
export const Modal = ({ visible = true, ...rest }: ModalProps) => (
  <PhoneModal {...rest} visible={visible && !use(CoveredContext)} />
);
