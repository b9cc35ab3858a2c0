import { type Ref, useImperativeHandle, useState, useSyncExternalStore } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { FeedbackEvents } from '@/core/events';
import { nextMoment, waits } from '@/core/waits';
import { Colors } from '../theme';
import { useAppEvent } from '../useAppEvent';
import { ZText } from '../ZText';
import { LoadingSpinner } from './LoadingSpinner';
import { LoadingState } from './LoadingState';
import { OnTop } from './OnTop';

interface LoadingOverlayProps {
  /** Shown by requests whose text is empty. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Laid over the cover's look. */
  bottomStyle?: StyleProp<ViewStyle>;
  /** Laid over the box's look. */
  loadingStyle?: StyleProp<ViewStyle>;
  /** After this many milliseconds the overlay hides by itself; 0 means never. */
  timeout?: number;
  onLoadingTimeout?: () => void;
  ref?: Ref<LoadingState>;
}

const LOADING_WIDTH = 100;
const LOADING_HEIGHT = 80;

/** Dims the screen and takes its touches while a long operation runs. */
export function LoadingOverlay(props: LoadingOverlayProps) {
  const [state] = useState(
    () => new LoadingState(props.text, props.timeout, props.onLoadingTimeout),
  );
  const view = useSyncExternalStore(state.subscribe, () => state.view);
  const window = useWindowDimensions();
  useImperativeHandle(props.ref, () => state);
  const [askedAt, setAskedAt] = useState<number>();
  useAppEvent(FeedbackEvents.SHOWLOADING, (show, text, minWait) => {
    if (show) setAskedAt(nextMoment());
    state.onMessage(show, text, minWait);
  });
  // A question asked in the middle of a wait, as for the pay password, must stay within reach.
  const since = useSyncExternalStore(waits.subscribe, waits.newestSince) ?? askedAt;

  if (!view) return null;
  const place = {
    top: (window.height + view.offsetY - LOADING_HEIGHT) / 2,
    left: (window.width + view.offsetX - LOADING_WIDTH) / 2,
  };
  return (
    <OnTop place="loading" since={since}>
      <View style={[styles.fill, { pointerEvents: view.pointerEvents ? 'none' : 'auto' }]}>
        <View style={[styles.fill, styles.cover, props.bottomStyle]} />
        <View style={[styles.box, place, props.loadingStyle]} role="status">
          <LoadingSpinner />
          <ZText style={[styles.text, props.textStyle]}>{view.text}</ZText>
        </View>
      </View>
    </OnTop>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  cover: { backgroundColor: 'black', opacity: 0.4, pointerEvents: 'none' },
  box: {
    position: 'absolute',
    width: LOADING_WIDTH,
    height: LOADING_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  text: { paddingHorizontal: 6, color: Colors.surface, fontSize: 12, textAlign: 'center' },
});
