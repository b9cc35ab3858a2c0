/*
 * Draws the row above the prize board: a badge with the draws left, a note on the cost and a link.
 * What the caller leaves out of count or link is not drawn.
 */
import { ImageBackground, StyleSheet, View } from 'react-native';

import { Button } from '@/widget/Button';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';

/** The number of draws that are left, on a badge. */
export const Counter = ({ count, picture }: { count: number; picture: string }) => (
  <ImageBackground source={gamePicture(picture)} style={styles.counter}>
    <ZText aria-label={`剩余${count}次`} style={styles.count}>
      {count}
    </ZText>
  </ImageBackground>
);

interface GameBarProps {
  /**
   * Left undefined, the badge is hidden; 0 still shows a badge.
   */
  count?: number;
  /** What a draw costs. */
  note?: string;
  /**
   * Spread into the Button, so its keys must be names of Button props.
   */
  link?: { name: string; onPress: () => void };
}

/** The row above the board. */
export const GameBar = ({ count, note, link }: GameBarProps) => (
  <View style={styles.bar}>
    {count === undefined ? null : <Counter count={count} picture="frequencyT.png" />}
    <ZText style={styles.note}>{note}</ZText>
    {link ? <Button kind="outline" size="small" {...link} /> : null}
  </View>
);

/**
 * The note takes the free width even when it is empty, which keeps the link at the right edge.
 */
const styles = StyleSheet.create({
  bar: { height: 64, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', gap: 10 },
  counter: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  count: { ...TextStyles.heading, color: Colors.surface },
  note: { ...TextStyles.body, flex: 1 },
});
