import {
  isValidElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isMeantSwipe } from './gesture/drag';
import { useDrag } from './gesture/useDrag';
import { Colors } from './theme';

interface PagerProps {
  /** Each as wide as the pager. One with a key stays in view when others come or go before it. */
  pages: ReactNode[];
  /** Tells which page is in view: below the pages, or in white over their lower edge. */
  hasDots?: boolean | 'over';
  dotColors?: { current: string; other: string };
  /** The first page follows the last. */
  loops?: boolean;
  /** Turns by itself after so many milliseconds, unless it is being held. */
  turnsAfter?: number;
  /** For pages narrower than the pager: one stands in the middle, its neighbours at the edges. */
  pageWidth?: number;
  /** Told where each move has ended, also one that could not turn any further. */
  onTurn?: (page: number) => void;
}

/** Pages side by side that are turned by finger or mouse. */
export function Pager(props: PagerProps) {
  const { pages, hasDots, dotColors, loops, turnsAfter, pageWidth, onTurn } = props;
  const [ownWidth, setWidth] = useState(0);
  const width = pageWidth ?? ownWidth;
  const [page, setPage] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  /** The page in view; a fraction while the pages move. */
  const [position] = useState(() => new Animated.Value(0));
  const count = pages.length;
  // A ring has a copy of its other end at each side.
  const copies = loops && count > 1 ? 1 : 0;
  const drawn = copies ? [pages.at(-1), ...pages, pages[0]] : pages;
  const within = (place: number) => Math.max(-copies, Math.min(place, count - 1 + copies));

  const turn = (from: number, by: number) => {
    const wanted = within(page + by);
    const toValue = copies ? (wanted + count) % count : wanted;
    // Over the ring's seam the move goes on at the other end, which looks the same.
    position.setValue(from + toValue - wanted);
    setPage(toValue);
    onTurn?.(toValue);
    Animated.timing(position, { toValue, duration: 200, useNativeDriver: false }).start();
  };

  const drag = useDrag({
    claims: (dx, dy) => Math.abs(dx) > Math.abs(dy),
    onMove: (dx) => {
      setIsHeld(true);
      position.setValue(within(page - dx / width));
    },
    onEnd: (dx, _dy, speedX) => {
      setIsHeld(false);
      turn(within(page - dx / width), isMeantSwipe(dx, speedX, width / 3) ? -Math.sign(dx) : 0);
    },
  });

  const stayWithin = useEffectEvent((last: number) => {
    if (page > last) turn(page, 0);
  });
  useEffect(() => stayWithin(Math.max(count - 1, 0)), [count]);

  const keys = pages.map((content) => (isValidElement(content) ? content.key : null));
  const inView = useRef({ page, key: keys[page] });
  useLayoutEffect(() => {
    const before = inView.current;
    inView.current = { page, key: keys[page] };
    // Others may have come or gone before the page in view.
    const place = before.page === page && before.key ? keys.indexOf(before.key) : page;
    if (place < 0 || place === page) return;
    inView.current = { page: place, key: before.key };
    position.setValue(place);
    setPage(place);
    onTurn?.(place);
  });

  const turnOn = useEffectEvent((from: number) => turn(from, 1));
  useEffect(() => {
    if (!turnsAfter || isHeld || count < 2) return;
    const timer = setTimeout(() => turnOn(page), turnsAfter);
    return () => clearTimeout(timer);
  }, [turnsAfter, isHeld, count, page]);

  const translateX = Animated.multiply(Animated.add(position, copies), -width);
  const { current, other } = dotColors ?? {
    current: hasDots === 'over' ? Colors.surface : Colors.muted,
    other: 'rgba(0, 0, 0, 0.18)',
  };
  const narrow = pageWidth ? ({ width: pageWidth, alignSelf: 'center' } as const) : undefined;
  const dotOf = (at: number) => ({ backgroundColor: at === page ? current : other });
  return (
    <View
      {...drag}
      style={styles.window}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.pages, narrow, { transform: [{ translateX }] }]}>
        {drawn.map((content, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          <View key={at} style={{ width }} aria-hidden={at !== page + copies}>
            {content}
          </View>
        ))}
      </Animated.View>
      {hasDots ? (
        <View style={[styles.dots, hasDots === 'over' && styles.over]}>
          {pages.map((_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            <View key={at} style={[styles.dot, dotOf(at)]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  pages: { flexDirection: 'row' },
  dots: { flexDirection: 'row', justifyContent: 'center', columnGap: 6 },
  over: { position: 'absolute', left: 0, right: 0, bottom: 10, pointerEvents: 'none' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
