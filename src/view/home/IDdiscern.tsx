/*
 * Lays out a mock camera page: a black area with arrows and a dashed frame, and a narrow column of
 * regions beside it. Nothing is scanned; the middle arrow and the label in the frame just open the
 * next screens. The page holds the landscape lock while it is mounted, and the two ways onward
 * release it first. The chosen region affects only the colour of its own text.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { orientation } from '@/platform/orientation';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { ThumbRoom, thumbSize } from '@/widget/ThumbRoom';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Twenty entries with the same name, so the index serves as id and is the only thing that tells
 * them apart.
 */
const regions = Array.from({ length: 20 }, (_, at) => ({ id: at, name: '大陆' }));
const arrow = { uri: `${ImageRoots.HOME_ICON}back.png` };

/**
 * Unlocking comes first so that the next screen can open in the way the phone is held. The cleanup
 * of this page's effect cannot do it: that runs on unmount, which opening another screen on top
 * does not cause, and it locks to portrait instead.
 */
function leaveTo(open: () => void): void {
  orientation.unlockAllOrientations();
  open();
}

/** A sketch of a camera page for documents, held sideways. */
export default function IDdiscern() {
  // Undefined until the first tap, which equals no id, so no region starts out highlighted. The
  // strict comparison below also lets id 0 be chosen.
  const [region, setRegion] = useState<number>();
  useHeader({ headerShown: false });
  // The returned function is the cleanup: leaving for good turns the app back to portrait. The
  // screens for choosing a document and for the result lock to landscape when they unmount, which
  // suits a return to this page.
  useEffect(() => {
    orientation.lockToLandscape();
    return orientation.lockToPortrait;
  }, []);

  return (
    <View style={styles.page}>
      <StatusBar hidden />
      <View style={styles.camera}>
        <View style={styles.arrows}>
          <ImageButton source={arrow} label="" style={styles.arrow} />
          <ImageButton
            source={arrow}
            label="选择证件"
            style={styles.arrow}
            onPress={() => leaveTo(NavigationService.gotoChousePapersDiscern)}
          />
          <ImageButton source={arrow} label="" style={styles.arrow} />
        </View>
        <View style={styles.frame}>
          <Pressable
            role="button"
            onPress={() => leaveTo(NavigationService.gotoPapersDiscernResult)}
          >
            <ThumbRoom />
            <ZText style={styles.text}>扫描结果</ZText>
          </Pressable>
        </View>
      </View>
      <ScrollView style={styles.regions}>
        {regions.map(({ id, name }) => (
          <Pressable key={id} role="button" onPress={() => setRegion(id)}>
            <ZText style={[styles.region, id === region && styles.chosen]} numberOfLines={1}>
              {name}
            </ZText>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The camera takes 90% of the width and the regions, with flex 1, the remaining 10%. The frame
 * uses box-none, so it takes no touches itself while the button inside it still does. A region's
 * line height equals thumbSize, which gives each one-line entry its touch height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  camera: {
    width: '90%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  arrows: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 10,
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  arrow: { width: 25, height: 25 },
  frame: {
    width: '80%',
    height: '70%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: 'red',
    pointerEvents: 'box-none',
  },
  text: { fontSize: 16, color: Colors.surface },
  regions: { flex: 1, backgroundColor: '#A1A1A1' },
  region: { lineHeight: thumbSize, textAlign: 'center', fontSize: 12, color: Colors.surface },
  chosen: { color: '#FFA737' },
});
