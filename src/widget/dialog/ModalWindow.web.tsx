import { Modal, type ModalProps } from 'react-native';

/** The browser focuses the first thing that can be: not a text field that nobody has touched. */
export const ModalWindow = (modal: ModalProps) => <Modal {...modal} tabIndex={-1} />;
