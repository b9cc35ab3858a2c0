import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface GuardScoreDialProps {
  diameter?: number;
  /** The score, from 0 to 100. */
  marks: number;
  children?: ReactNode;
}

const green = '#00ff1a';

/** The score as a needle, which turns there once and then stays. */
export function GuardScoreDial({ diameter = 100, marks, children }: GuardScoreDialProps) {
  const [value] = useState(() => new Animated.Value(0));
  const [toValue] = useState(marks);
  useEffect(() => {
    const config = { toValue, duration: 2000, easing: Easing.linear, useNativeDriver: false };
    const turn = Animated.timing(value, config);
    turn.start();
    return turn.stop;
  }, [value, toValue]);

  const between = (...outputRange: string[]) =>
    value.interpolate({ inputRange: [0, 100], outputRange });
  const circle = [styles.circle, { borderRadius: diameter / 2 }];
  const turning = {
    borderColor: between('#ff000d', green),
    transform: [{ rotate: between('0deg', '360deg') }],
  };
  return (
    <View style={[styles.dial, { width: diameter, height: diameter }]}>
      <View style={[circle, styles.dotted]} />
      <Animated.View style={[circle, turning]}>
        <View style={styles.needle} />
      </Animated.View>
      <ZText style={styles.marks}>{marks}分</ZText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  dial: { alignItems: 'center', justifyContent: 'center' },
  circle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderWidth: 3,
  },
  dotted: { borderStyle: 'dotted', borderColor: Colors.surface },
  needle: { width: 3, height: '50%', backgroundColor: green },
  marks: { fontSize: 25, fontWeight: 'bold', color: '#fc484c' },
});
