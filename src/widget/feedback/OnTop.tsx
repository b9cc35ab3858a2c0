import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { nextMoment } from '@/core/waits';

interface OnTopProps {
  place: 'error' | 'success' | 'loading';
  /** Dialogs that opened after this moment stay above it. */
  since?: number;
  children: ReactNode;
}

/** When each open dialog came, and what is to be shown. */
let state = { dialogs: [] as number[], shown: {} as Partial<Record<string, OnTopProps>> };
const listeners = new Set<() => void>();

function change(changed: Partial<typeof state>) {
  state = { ...state, ...changed };
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Shows its children over every screen, sheet and dialog. On a phone each dialog is a window of
 * its own that nothing outside can cover, so the topmost one draws them.
 */
export function OnTop(props: OnTopProps) {
  useLayoutEffect(() => {
    const show = (shown?: OnTopProps) =>
      change({ shown: { ...state.shown, [props.place]: shown } });
    show(props);
    return () => show();
  }, [props]);
  return null;
}

/** Ends the root, where `opened` is 0, and every dialog. */
export function FeedbackLayer({ opened = 0, keyboard = 0 }) {
  const { dialogs, shown } = useSyncExternalStore(subscribe, () => state);
  const drawn = (place: OnTopProps['place']) => {
    const { since = Infinity, children } = shown[place] ?? {};
    return Math.max(0, ...dialogs.filter((at) => at < since)) === opened ? children : null;
  };
  return (
    <>
      <View style={[styles.toasts, { bottom: 50 + keyboard }]}>
        {drawn('error')}
        {drawn('success')}
      </View>
      {drawn('loading')}
    </>
  );
}

export function DialogFeedback() {
  const [opened] = useState(nextMoment);
  useLayoutEffect(() => {
    change({ dialogs: [...state.dialogs, opened] });
    return () => change({ dialogs: state.dialogs.filter((at) => at !== opened) });
  }, [opened]);
  return <FeedbackLayer opened={opened} />;
}

const styles = StyleSheet.create({
  toasts: { position: 'absolute', width: '100%', alignItems: 'center', pointerEvents: 'none' },
});
