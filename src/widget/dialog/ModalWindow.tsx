import { useState } from 'react';
import { Modal, type ModalProps, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { hasLayers } from '@/core/layers';
import { edges } from '../page/edges';
import { useKeyboardHeight } from '../useKeyboardHeight';

/** A modal whose content keeps clear of the keyboard, and which may come over another one. */
export function ModalWindow({ children, ...modal }: ModalProps) {
  // iOS shows one modal at a time: the next one goes into the app's own window.
  const [isUpon] = useState(() => Platform.OS === 'ios' && hasLayers());
  const keyboard = useKeyboardHeight();
  const content = (
    <View style={[StyleSheet.absoluteFill, keyboard > 0 && { bottom: edges.bottom + keyboard }]}>
      {children}
    </View>
  );
  return isUpon ? (
    <FullWindowOverlay>{content}</FullWindowOverlay>
  ) : (
    <Modal {...modal}>{content}</Modal>
  );
}
