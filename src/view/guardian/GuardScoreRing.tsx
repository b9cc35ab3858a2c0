import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

interface GuardScoreRingProps {
  diameter?: number;
  /** The score, from 0 to 100. */
  marks: number;
  children?: ReactNode;
}

const tickCount = 50;
const tickLength = 15;
/** The scale goes clockwise over the top and leaves the lowest quarter free. */
const start = 225;
const span = 270;

const ticks = Array.from({ length: tickCount }, (_, at) => {
  const angle = (at * 360) / tickCount;
  return { angle, value: (((angle - start + 360) % 360) / span) * 100 };
}).filter(({ value }) => value > 0 && value <= 100);

const colorOf = (marks: number) => (marks < 50 ? '#ff0002' : marks < 75 ? '#fff30a' : '#20ff1b');

/** A ring of marks that are lit as far as the score goes. */
export function GuardScoreRing({ diameter = 100, marks, children }: GuardScoreRingProps) {
  const middle = diameter / 2;
  return (
    <View style={{ width: diameter, height: diameter }}>
      <Svg width={diameter} height={diameter} style={StyleSheet.absoluteFill}>
        {ticks.map(({ angle, value }) => (
          <Line
            key={angle}
            x1={middle}
            x2={middle}
            y1={0}
            y2={tickLength}
            strokeWidth={3}
            stroke={value <= marks ? colorOf(marks) : '#eee'}
            transform={`rotate(${angle} ${middle} ${middle})`}
          />
        ))}
      </Svg>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
