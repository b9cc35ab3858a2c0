import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { Colors } from '@/widget/theme';

/** In milliseconds: shorter waits go unnoticed, and a spinner would only flicker. */
const noticeable = 300;

/** Appears once a wait has become noticeable. */
export function SlowSpinner({ label }: { label: string }) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), noticeable);
    return () => clearTimeout(timer);
  }, []);
  return isSlow ? (
    <ActivityIndicator size="small" color={Colors.muted} accessibilityLabel={label} />
  ) : null;
}
