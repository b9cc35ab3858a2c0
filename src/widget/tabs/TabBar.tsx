/*
 * Draws a row of labels, marks the open one and hands the key of a pressed label to `onSelect`. It
 * holds no choice of its own: the mark moves when the owner passes a new `selected`. With
 * `tabWidth` the labels stand in a horizontal scroller, and the bar's measured width together with
 * the open tab's place decides how far that is scrolled. Without it they are laid straight into
 * the bar.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useMouseScroll } from '../gesture/useMouseScroll';
import { Colors } from '../theme';
import { ZText } from '../ZText';

export interface TabBarLook {
  activeColor?: string;
  inactiveColor?: string;
  fontSize?: number;
  /** The line under the open tab. */
  hasIndicator?: boolean;
  /** With it the bar scrolls; without it the tabs share the width. */
  tabWidth?: number;
  barStyle?: StyleProp<ViewStyle>;
}

export interface TabBarProps<Key extends string> extends TabBarLook {
  /**
   * The keys must differ, since they find the open tab and are React's keys as well.
   */
  tabs: readonly { key: Key; label: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
}

/** A row of labels of which one is open. By itself it serves as a filter above one list. */
export function TabBar<Key extends string>(props: TabBarProps<Key>) {
  const { tabs, selected, onSelect, tabWidth, fontSize = 15, hasIndicator = true } = props;
  const { activeColor = Colors.link, inactiveColor = Colors.muted } = props;
  const scroller = useRef<ScrollView>(null);
  const mouse = useMouseScroll();
  // Zero until the first layout, which tells the effect below that there is nothing to measure by
  // yet.
  const [width, setWidth] = useState(0);

  // The open tab moves to the middle, which brings those beyond it into view.
  const place = tabs.findIndex(({ key }) => key === selected);
  // The middle of the open tab less half the bar: with tabs of 80 in a bar of 320, place 5 gives
  // 5.5 × 80 − 160 = 280. Place 0 gives −120, which is raised to 0, and so is the −1 of a key that
  // no tab has.
  useEffect(() => {
    if (!tabWidth || !width) return;
    scroller.current?.scrollTo({ x: Math.max(0, (place + 0.5) * tabWidth - width / 2) });
  }, [place, tabWidth, width]);

  // A press on the open tab is reported too; `TopTabs` drops it in its own `onSelect`.
  const labels = tabs.map(({ key, label }) => {
    const isOpen = key === selected;
    return (
      <Pressable
        key={key}
        role="tab"
        aria-selected={isOpen}
        style={[styles.tab, { minWidth: tabWidth }]}
        onPress={() => onSelect(key)}
      >
        <ZText
          numberOfLines={1}
          style={[{ fontSize, color: isOpen ? activeColor : inactiveColor }, isOpen && styles.open]}
        >
          {label}
        </ZText>
        {isOpen && hasIndicator ? <View style={styles.indicator} /> : null}
      </Pressable>
    );
  });

  return (
    <View
      {...mouse}
      role="tablist"
      style={[styles.bar, props.barStyle]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {tabWidth ? (
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.scrolled}
        >
          {labels}
        </ScrollView>
      ) : (
        labels
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 46,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  scrolled: { flexGrow: 1 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  open: { fontWeight: '600' },
  indicator: {
    position: 'absolute',
    bottom: 0,
    width: '60%',
    height: 2,
    backgroundColor: Colors.brand,
  },
});
