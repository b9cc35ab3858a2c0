import { type ReactNode, use, useMemo, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { isMeantSwipe } from '../gesture/drag';
import { useDrag } from '../gesture/useDrag';
import { TabBar, type TabBarLook, type TabBarProps } from './TabBar';
import { TabContext } from './TabContext';

interface Tab<Key extends string = string> {
  key: Key;
  label: string;
  /** Created when the tab is first shown, and kept from then on. */
  content: ReactNode;
}

interface TopTabsProps<Key extends string> extends TabBarLook {
  tabs: readonly Tab<Key>[];
  /** The tab shown at first; without it, the first. */
  initial?: NoInfer<Key>;
  /** For an owner that decides which tab is shown. */
  selected?: NoInfer<Key>;
  onSelect?: (key: Key) => void;
  /** A swipe leads to the neighbour. Not for tabs whose rows are swiped themselves. */
  swipes?: boolean;
  /** The header is that of the shown tab. Otherwise `useHeader` in a tab changes nothing. */
  tabsSetHeader?: boolean;
  /** Draws another bar than the row of labels. */
  bar?: (props: TabBarProps<Key>) => ReactNode;
  isBarAtBottom?: boolean;
}

/**
 * Tabs inside a screen, or inside another tab. They are no routes: no goto leads to one, and the
 * back key leaves the screen from any of them.
 */
export function TopTabs<Key extends string>(props: TopTabsProps<Key>) {
  const { tabs, initial, swipes, tabsSetHeader = false, bar, isBarAtBottom, ...look } = props;
  const [chosen, setChosen] = useState(initial);
  const place = Math.max(
    0,
    tabs.findIndex(({ key }) => key === (props.selected ?? chosen)),
  );
  const selected = tabs[place]?.key;
  const [visited, setVisited] = useState<Key[]>([]);
  if (selected !== undefined && !visited.includes(selected)) setVisited([...visited, selected]);

  const onSelect = (key: Key | undefined) => {
    if (key === undefined || key === selected) return;
    setChosen(key);
    props.onSelect?.(key);
  };

  const drag = useDrag({
    claims: (dx, dy) => !!swipes && Math.abs(dx) > Math.abs(dy),
    onMove: () => {},
    onEnd: (dx, _dy, speedX) => {
      if (isMeantSwipe(dx, speedX, swipeLength)) onSelect(tabs[place - Math.sign(dx)]?.key);
    },
  });

  const barProps = selected === undefined ? undefined : { ...look, tabs, selected, onSelect };
  const drawnBar = barProps && (bar ? bar(barProps) : <TabBar {...barProps} />);
  return (
    <View style={styles.filling}>
      {isBarAtBottom ? null : drawnBar}
      <View {...drag} style={styles.filling}>
        {tabs
          .filter(({ key }) => visited.includes(key))
          .map(({ key, content }) => (
            <TabPanel key={key} isOpen={key === selected} setsHeader={tabsSetHeader}>
              {content}
            </TabPanel>
          ))}
      </View>
      {isBarAtBottom ? drawnBar : null}
    </View>
  );
}

const swipeLength = 60;

interface TabPanelProps {
  isOpen: boolean;
  setsHeader: boolean;
  children: ReactNode;
}

function TabPanel({ isOpen, setsHeader, children }: TabPanelProps) {
  const outer = use(TabContext);
  const own = useMemo(
    () => ({
      isShown: outer.isShown && isOpen,
      setsHeader: outer.setsHeader && setsHeader && isOpen,
    }),
    [outer, isOpen, setsHeader],
  );
  return (
    <View
      role="tabpanel"
      aria-hidden={!isOpen}
      style={[StyleSheet.absoluteFill, !isOpen && hidden]}
    >
      <TabContext value={own}>{children}</TabContext>
    </View>
  );
}

/** A hidden tab keeps its size: a list without height would take itself to be at its end. */
const hidden = Platform.select<object>({
  web: { visibility: 'hidden' },
  default: { opacity: 0, pointerEvents: 'none' },
});

const styles = StyleSheet.create({ filling: { flex: 1 } });
