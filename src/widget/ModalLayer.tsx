import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';

import { onBackKey } from '../navigation/backKey';

interface ModalLayerProps {
  /** The back key, the browser's back button or Escape. */
  onRequestClose: () => void;
  /** How the layer comes into view; at once when left out. */
  animationType?: 'fade' | 'slide';
  children: ReactNode;
}

/** A transparent layer over the whole screen, for as long as it is mounted. */
export function ModalLayer({ onRequestClose, animationType, children }: ModalLayerProps) {
  const close = useEffectEvent(onRequestClose);
  useEffect(() => {
    const backKey = onBackKey(() => close());
    return () => backKey.remove();
  }, []);

  return (
    <Modal
      transparent
      visible
      animationType={animationType}
      onRequestClose={onRequestClose}
      // Browsers focus the first thing that can be: not a text field that nobody has touched.
      tabIndex={-1}
    >
      {children}
    </Modal>
  );
}
