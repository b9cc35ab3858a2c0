import { type ReactNode, useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useMouseScroll } from '../gesture/useMouseScroll';
import { thumbSize } from '../ThumbRoom';
import { Colors } from '../theme';
import { ZText } from '../ZText';

const rowHeight = thumbSize;
/** Rows that stay visible above and below the chosen one. */
const rowsAround = 2;
/** A wheel that has not moved for this long has come to rest. */
const restTime = 120;

interface WheelProps {
  label: string;
  rows: string[];
  index: number;
  onChange: (index: number) => void;
}

/** A column of values that turns until the wanted one stands in the middle. A tap chooses, too. */
export function Wheel({ label, rows, index, onChange }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const mouse = useMouseScroll();
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offset = useRef(-1);

  useEffect(() => {
    const target = index * rowHeight;
    if (Math.abs(offset.current - target) < 1) return;
    scroller.current?.scrollTo({ y: target, animated: offset.current >= 0 });
  }, [index]);
  useEffect(() => () => clearTimeout(rest.current), []);

  // Other wheels may have changed the rows and the handler since this one last moved.
  const settle = useRef(() => {});
  useEffect(() => {
    settle.current = () => {
      const nearest = Math.round(offset.current / rowHeight);
      const chosen = Math.min(Math.max(nearest, 0), rows.length - 1);
      if (chosen !== index) onChange(chosen);
    };
    // A browser reports the end of a scroll even after the wheel is gone, and then as its top.
    return () => {
      settle.current = () => {};
    };
  });

  const follow = (y: number) => {
    offset.current = y;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => settle.current(), restTime);
  };

  const blanks = Array.from({ length: rowsAround }, (_, at) => `blank ${at}`);
  const blankRows = blanks.map((key) => <View key={key} style={styles.row} />);
  return (
    <View {...mouse} style={styles.wheel}>
      <ScrollView
        ref={scroller}
        role="radiogroup"
        accessibilityLabel={label}
        contentOffset={{ x: 0, y: index * rowHeight }}
        // Phones snap to the interval; browsers know only pages, and take each row for one.
        snapToInterval={rowHeight}
        pagingEnabled
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {blankRows}
        {rows.map((row, at) => (
          <Pressable
            key={row}
            role="radio"
            aria-checked={at === index}
            style={styles.row}
            onPress={() => onChange(at)}
          >
            <ZText style={at === index ? styles.chosen : styles.other}>{row}</ZText>
          </Pressable>
        ))}
        {blankRows}
      </ScrollView>
    </View>
  );
}

/** Wheels side by side, with their chosen rows marked. */
export function Wheels({ children }: { children: ReactNode }) {
  return (
    <View style={styles.wheels}>
      <View style={styles.marker} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', paddingHorizontal: 20 },
  marker: {
    position: 'absolute',
    top: rowsAround * rowHeight,
    left: 20,
    right: 20,
    height: rowHeight,
    borderRadius: 8,
    backgroundColor: Colors.brandTint,
  },
  wheel: { flex: 1, height: rowHeight * (2 * rowsAround + 1) },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
  chosen: { fontSize: 18 },
  other: { fontSize: 16, color: Colors.muted },
});
