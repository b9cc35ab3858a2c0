/*
 * Shows two bars of options that slide in from the right, of which at most one is out. The owner
 * holds which one in `bar`; each `SlidingBar` turns that into `isOut` and animates towards it.
 * Both stay mounted, so one can slide away while the other comes in. A choice closes the bar first
 * and then goes to the owner.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../Button';
import { edges } from '../page/edges';
import { Colors, ScreenDimensions, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { headerHeight } from './HubHeader';

interface SlidingBarProps<Option> {
  isOut: boolean;
  label: string;
  /**
   * Labels must differ within a bar, as they are the buttons' keys. An empty list shows a short
   * notice instead.
   */
  options: Option[];
  onChoose: (option: Option) => void;
  /** How far from the top or the bottom it stands. */
  place: ViewStyle;
}

/** A bar of options that slides in from the right edge. */
function SlidingBar<Option extends { label: string }>(props: SlidingBarProps<Option>) {
  const { isOut, label, options, onChoose, place } = props;
  const { width } = ScreenDimensions();
  // Created once, a whole window width to the right, so the first opening starts out of sight.
  const [translateX] = useState(() => new Animated.Value(width));
  const [isGone, setIsGone] = useState(true);
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const move = { toValue: isOut ? 0 : width, duration: 500, useNativeDriver };
    // The bar has to be drawn before it moves in, since it renders nothing while `isGone` holds.
    if (isOut) setIsGone(false);
    // `finished` is false when a new slide interrupts this one. A bar that is opened again while
    // it leaves is therefore not removed by the end of the old slide.
    Animated.timing(translateX, move).start(({ finished }) => finished && setIsGone(!isOut));
  }, [isOut, translateX, width]);

  if (isGone) return null;
  // A leaving bar is still drawn for up to half a second; the check of `isOut` makes its buttons
  // ignore presses meanwhile.
  return (
    <Animated.View style={[styles.place, place, { transform: [{ translateX }] }]}>
      <View role="toolbar" accessibilityLabel={label} style={styles.bar}>
        {options.map((option) => (
          <Button
            key={option.label}
            kind="link"
            name={option.label}
            style={styles.option}
            onPress={() => isOut && onChoose(option)}
          />
        ))}
        {options.length === 0 ? <ZText style={styles.none}>暂无可用功能</ZText> : null}
      </View>
    </Animated.View>
  );
}

export type BarName = 'top' | 'function';

interface SlidingBarsProps<Option> {
  /** The one that is out. */
  bar: BarName | undefined;
  close: () => void;
  topOptions: Option[];
  functions: Option[];
  onChoose: (option: Option) => void;
}

/** The two bars of a scanned thing's page. While one is out, a tap beside it only closes it. */
export function SlidingBars<Option extends { label: string }>(props: SlidingBarsProps<Option>) {
  const { bar, close, topOptions, functions } = props;
  // Closing comes first, so a `bar` that the owner sets in answer to the choice is not cleared
  // again.
  const onChoose = (option: Option) => {
    close();
    props.onChoose(option);
  };
  // The tap catcher comes before the bars and so lies beneath them, which keeps their buttons
  // within reach.
  return (
    <>
      {bar ? (
        <Pressable accessibilityLabel="收起" style={StyleSheet.absoluteFill} onPress={close} />
      ) : null}
      <SlidingBar
        label="更多"
        isOut={bar === 'top'}
        options={topOptions}
        onChoose={onChoose}
        place={styles.topBar}
      />
      <SlidingBar
        label="功能"
        isOut={bar === 'function'}
        options={functions}
        onChoose={onChoose}
        place={styles.functionBar}
      />
    </>
  );
}

/** How far above the page's lower edge its round buttons stand. */
export const buttonsBottom = edges.bottom + 24;

/**
 * `place` spans the page's width but lets touches through where it is empty, so a tap beside a
 * short bar reaches the catcher.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 15, alignItems: 'flex-end', pointerEvents: 'box-none' },
  topBar: { top: headerHeight + 8, right: 15 },
  functionBar: { bottom: buttonsBottom + 64, right: 15 },
  bar: {
    paddingHorizontal: 8,
    paddingVertical: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: 26,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
  option: { paddingHorizontal: 13, fontSize: 15 },
  none: { ...TextStyles.detail, paddingHorizontal: 13, lineHeight: 40 },
});
