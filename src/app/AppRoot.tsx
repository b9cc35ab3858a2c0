// First: everything below reads the machine's facts while it loads.
import '@/platform/machine';

import { type ReactNode, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import {
  type EdgeInsets,
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { machine } from '@/core/machine';
import { AlertLayer } from '@/widget/dialog/AlertLayer';
import { DialogHost } from '@/widget/dialog/DialogHost';
import { MoveCarReplyModal } from '@/widget/dialog/MoveCarReplyModal';
import { PickerSheet } from '@/widget/dialog/PickerSheet';
import { ErrorToast } from '@/widget/feedback/ErrorToast';
import { LoadingOverlay } from '@/widget/feedback/LoadingOverlay';
import { FeedbackLayer } from '@/widget/feedback/OnTop';
import { SuccessToast } from '@/widget/feedback/SuccessToast';
import { touchAsMeant } from '@/widget/list/SettlingRow';
import { edges } from '@/widget/page/edges';
import { AboveKeyboard, useKeyboardHeight } from '@/widget/useKeyboardHeight';
import { AppNavigator } from './AppNavigator';
import { startUp } from './startUp';
import { UpdatePrompt } from './UpdatePrompt';

startUp();

/** Browsers have no edges to keep clear of. A phone that does not know its own measures them first. */
const metrics = machine.isBrowser
  ? { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } }
  : initialWindowMetrics;

/** On Android the whole app makes room for the keyboard; on iOS the screens move with it. */
function KeptClear({ edges, children }: { edges: EdgeInsets; children: ReactNode }) {
  const keyboard = useKeyboardHeight();
  const makesRoom = machine.os === 'android';
  const room = {
    paddingLeft: edges.left,
    paddingRight: edges.right,
    paddingBottom: edges.bottom + (makesRoom ? keyboard : 0),
  };
  return (
    <AboveKeyboard value={makesRoom}>
      <View style={[styles.root, room]} onStartShouldSetResponderCapture={touchAsMeant}>
        {children}
      </View>
    </AboveKeyboard>
  );
}

const ScreenFeedback = () => <FeedbackLayer keyboard={useKeyboardHeight()} />;

/** The screens, clear of the phone's own controls and of a notch at the side, and the layers over them. */
function Layers() {
  const insets = useSafeAreaInsets();
  useState(() => Object.assign(edges, insets));
  return (
    <KeptClear edges={insets}>
      <MoveCarReplyModal />
      <StatusBar barStyle="light-content" />
      <SafeAreaInsetsContext.Provider value={{ top: insets.top, left: 0, right: 0, bottom: 0 }}>
        <AppNavigator />
      </SafeAreaInsetsContext.Provider>
      <ErrorToast />
      <SuccessToast />
      <LoadingOverlay text="Loading..." />
      <ScreenFeedback />
      <PickerSheet />
      <DialogHost />
      <AlertLayer />
      <UpdatePrompt />
    </KeptClear>
  );
}

export default function AppRoot() {
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <Layers />
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#ececec' },
});
