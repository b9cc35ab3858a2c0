import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../theme';
import { useAppEvent } from '../useAppEvent';
import { ZText } from '../ZText';
import { OnTop } from './OnTop';

interface ToastProps {
  /** The event that brings the message. */
  event: 'EventCommonError' | 'EventCommonSuccess';
  /** How far above the place of toasts it stands. */
  lift?: number;
}

const shownMS = 2000;

/** A short message over every screen. A newer one replaces it and is shown for its own full time. */
export function Toast({ event, lift }: ToastProps) {
  const [toast, setToast] = useState({ message: '' });
  useAppEvent(event, (message) => setToast({ message: String(message ?? '') }));

  useEffect(() => {
    if (!toast.message) return;
    // A newer one may have come a moment ago.
    const hide = () => setToast((latest) => (latest === toast ? { message: '' } : latest));
    const timer = setTimeout(hide, shownMS);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast.message) return null;
  return (
    <OnTop place={event === 'EventCommonError' ? 'error' : 'success'}>
      <View style={[styles.pill, { marginBottom: lift }]} role="alert">
        <ZText style={styles.message}>{toast.message}</ZText>
      </View>
    </OnTop>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '60%',
    minHeight: 40,
    paddingVertical: 8,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#2b2b2b',
  },
  message: { fontSize: 16, color: Colors.surface, textAlign: 'center' },
});
