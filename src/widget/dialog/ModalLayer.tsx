import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@/core/layers';
import { DialogFeedback } from '../feedback/OnTop';
import { ModalWindow } from './ModalWindow';

interface ModalLayerProps {
  /** The back key, the browser's back button or Escape. */
  onRequestClose: () => void;
  /** How the layer comes into view; at once when left out. */
  animationType?: 'fade' | 'slide';
  children: ReactNode;
}

/** A transparent layer over the whole screen, for as long as it is mounted. */
export function ModalLayer({ children, ...props }: ModalLayerProps) {
  const close = useEffectEvent(props.onRequestClose);
  useEffect(() => {
    const backKey = onBackKey(() => close());
    return () => backKey.remove();
  }, []);
  return (
    <ModalWindow transparent {...props}>
      {children}
      <DialogFeedback />
    </ModalWindow>
  );
}
