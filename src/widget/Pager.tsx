import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Colors } from './theme';
import { useDrag } from './useDrag';

interface PagerProps {
  /** Each as wide as the pager. */
  pages: ReactNode[];
  /** Tells below the pages which one is in view. */
  hasDots?: boolean;
}

/** In units per millisecond: a flick turns the page however short it is. */
const flickSpeed = 0.3;

/** Pages side by side that are turned by finger or mouse. */
export function Pager({ pages, hasDots }: PagerProps) {
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  /** The page in view; a fraction while the pages move. */
  const [position] = useState(() => new Animated.Value(0));
  const within = (place: number) => Math.max(0, Math.min(place, pages.length - 1));

  const drag = useDrag({
    claims: (dx, dy) => Math.abs(dx) > Math.abs(dy),
    onMove: (dx) => position.setValue(within(page - dx / width)),
    onEnd: (dx, _dy, speedX) => {
      const isMeant = Math.abs(speedX) > flickSpeed || Math.abs(dx) > width / 3;
      const toValue = within(isMeant ? page - Math.sign(dx) : page);
      setPage(toValue);
      Animated.timing(position, { toValue, duration: 200, useNativeDriver: false }).start();
    },
  });

  return (
    <View
      {...drag}
      style={styles.window}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View
        style={[styles.pages, { transform: [{ translateX: Animated.multiply(position, -width) }] }]}
      >
        {pages.map((content, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          <View key={at} style={{ width }} aria-hidden={at !== page}>
            {content}
          </View>
        ))}
      </Animated.View>
      {hasDots ? (
        <View style={styles.dots}>
          {pages.map((_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            <View key={at} style={[styles.dot, at === page && styles.current]} />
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
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.line },
  current: { backgroundColor: Colors.muted },
});
