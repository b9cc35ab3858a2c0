import { useState } from 'react';
import { Modal, type ModalProps, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { hasLayers } from '@/core/layers';
import { AboveKeyboard, useKeyboardHeight } from '../useKeyboardHeight';

/**
 * A modal that makes room for the keyboard, and which may come over another one. What its content
 * leaves free for the phone's lower bar then lies behind the keyboard, too.
 */
export function ModalWindow({ children, ...modal }: ModalProps) {
  // iOS shows one modal at a time: the next one goes into the app's own window.
  const [isUpon] = useState(() => Platform.OS === 'ios' && hasLayers());
  const keyboard = useKeyboardHeight();
  const content = (
    <AboveKeyboard value>
      <View style={[StyleSheet.absoluteFill, { bottom: keyboard }]}>{children}</View>
    </AboveKeyboard>
  );
  return isUpon ? (
    <FullWindowOverlay>{content}</FullWindowOverlay>
  ) : (
    <Modal {...modal}>{content}</Modal>
  );
}
