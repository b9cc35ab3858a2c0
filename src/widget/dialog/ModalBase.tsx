import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { ModalLayer } from './ModalLayer';
import { useCoverTap } from './useCoverTap';

/** How a screen opens and closes its dialog. */
export interface ModalHandle<Data = void> {
  /** Calls back when the opening animation has ended. Data stays until a later opening brings other. */
  show(onShown?: () => void, data?: Data): void;
  /** Calls back when the dialog is gone. */
  dismiss(onHidden?: () => void): void;
  /** Hides at once, as the back key does. */
  closeModal(): void;
}

export interface ModalProps<Data = void> {
  /** Opens by itself as soon as it is mounted. */
  startsOpen?: boolean;
  /** False: a tap beside the content does nothing. */
  coverClickable?: boolean;
  /** Called after a tap beside the content has closed the dialog. */
  onCoverPress?: () => void;
  showAnimationType?: 'spring' | 'timing';
  /** Called when the back key has closed the dialog. */
  onPressBack?: () => void;
  ref?: Ref<ModalHandle<Data>>;
}

interface ModalBaseProps<Data> extends ModalProps<Data> {
  renderContent: (dialog: ModalHandle<Data>, data: Data | undefined) => ReactNode;
  /** Where the content stands on the cover; a sheet says `{ justifyContent: 'flex-end' }`. */
  contentPosition?: ViewStyle;
  /** How the content moves while it comes and goes. */
  getContentInterpolate?: (progress: Animated.Value) => Animated.WithAnimatedValue<ViewStyle>;
}

interface Opening<Data> {
  isVisible: boolean;
  data?: Data;
  /** Runs once this state has taken effect. */
  done?: () => void;
}

const useNativeDriver = Platform.OS !== 'web';

// Clamped, so that the content rests as soon as it has arrived: a spring that swings on moves
// the buttons away from a quick finger.
const secondHalf = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({
    inputRange: [0.5, 1],
    outputRange: [from, to],
    extrapolate: 'clamp',
  });

const slideUp = (progress: Animated.Value) => ({
  transform: [{ translateY: secondHalf(progress, 200, 0) }],
});

/** The base of the app's dialogs: a dimming cover and a content that slides in over it. */
export function ModalBase<Data = void>({
  startsOpen = false,
  coverClickable = true,
  onCoverPress,
  showAnimationType = 'spring',
  onPressBack,
  renderContent,
  contentPosition,
  getContentInterpolate = slideUp,
  ref,
}: ModalBaseProps<Data>) {
  const [progress] = useState(() => new Animated.Value(0));
  const [opening, setOpening] = useState<Opening<Data>>({ isVisible: startsOpen });
  // What still moves takes no touch: its button would slip away from under the finger.
  const [hasArrived, setArrived] = useState(false);
  const isClosing = useRef(false);

  const dialog: ModalHandle<Data> = {
    show: (done, data) =>
      setOpening((last) => ({ isVisible: true, data: data ?? last.data, done })),
    dismiss: (done) => {
      // The first answer counts, whatever a second tap meets on its way out.
      if (isClosing.current) return;
      isClosing.current = true;
      setArrived(false);
      Animated.timing(progress, { toValue: 0, duration: 200, useNativeDriver }).start(
        ({ finished }) => finished && setOpening(({ data }) => ({ isVisible: false, data, done })),
      );
    },
    closeModal: () => {
      if (isClosing.current) return;
      setOpening(({ data }) => ({ isVisible: false, data }));
      onPressBack?.();
    },
  };
  useImperativeHandle(ref, () => dialog);
  const pressCover = useCoverTap(opening.isVisible, () => dialog.dismiss(onCoverPress));

  useEffect(() => {
    const { isVisible, done } = opening;
    isClosing.current = false;
    if (!isVisible) {
      done?.();
      return;
    }
    // Each opening needs its own: on phones a value forgets its listeners with the last view it moved.
    progress.addListener(({ value }) => {
      if (value > 0.98 && !isClosing.current) setArrived(true);
    });
    const animation =
      showAnimationType === 'spring'
        ? Animated.spring(progress, { toValue: 1, overshootClamping: true, useNativeDriver })
        : Animated.timing(progress, { toValue: 1, useNativeDriver });
    animation.start(({ finished }) => finished && done?.());
    return () => progress.removeAllListeners();
  }, [opening, progress, showAnimationType]);

  if (!opening.isVisible) return null;
  return (
    <ModalLayer onRequestClose={dialog.closeModal}>
      <View
        style={styles.cover}
        onStartShouldSetResponder={() => coverClickable}
        onResponderRelease={pressCover}
      />
      <View style={[styles.placement, contentPosition]}>
        <Animated.View
          style={[{ opacity: secondHalf(progress, 0, 1) }, getContentInterpolate(progress)]}
        >
          {renderContent(dialog, opening.data)}
        </Animated.View>
      </View>
      {/* Not `pointerEvents`: in a browser the content's own parts can undo that. */}
      {hasArrived ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    // A layer of its own: else Chromium paints it twice behind the content's round corners.
    backfaceVisibility: 'hidden',
  },
  placement: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
