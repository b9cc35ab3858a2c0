/*
 * Puts three wheel pages into swipeable tabs under a bar made of pictures instead of text. The tab
 * component hands the bar its tabs, the selected key and a callback; the bar only draws these and
 * passes presses back.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Util } from '@/core/Util';
import { useHeader } from '@/widget/page/useHeader';
import type { TabBarProps } from '@/widget/tabs/TabBar';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { Colors } from '@/widget/theme';
import { gamePicture } from '../pictures';
import HundredThousand from './HundredThousand';
import TenThousand from './TenThousand';
import WishBuy from './WishBuy';

/**
 * Each key is also the first part of a picture name, so renaming a key needs renamed pictures too.
 */
const wheels = [
  { key: 'TenThousand', label: '万人购', content: <TenThousand /> },
  { key: 'HundredThousand', label: '十万人购', content: <HundredThousand /> },
  { key: 'WishBuy', label: '心愿购', content: <WishBuy /> },
];

/**
 * The picture follows from key and state: a selected 'WishBuy' reads `WishBuyPress.png`, the
 * others end in `Render.png`. The pictures carry the words, so `aria-label` gives the tab its
 * name. On iOS the bar gets 20 more at the top.
 */
const pictureBar = ({ tabs, selected, onSelect }: TabBarProps<string>) => (
  <View role="tablist" style={[styles.bar, Util.isIOSPlatform() && styles.belowStatus]}>
    {tabs.map(({ key, label }) => (
      <Pressable
        key={key}
        role="tab"
        aria-label={label}
        aria-selected={key === selected}
        style={styles.tab}
        onPress={() => onSelect(key)}
      >
        <Image
          source={gamePicture(`${key}${key === selected ? 'Press' : 'Render'}.png`)}
          resizeMode="contain"
          style={styles.picture}
        />
      </Pressable>
    ))}
  </View>
);

/** The three wheels side by side. */
export default function TurntableTabs() {
  // The picture bar takes the place of the usual header.
  useHeader({ headerShown: false });
  return <TopTabs tabs={wheels} swipes bar={pictureBar} />;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Colors.surface },
  belowStatus: { paddingTop: 20 },
  tab: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 110, height: 40 },
});
