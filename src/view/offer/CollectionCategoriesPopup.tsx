/*
 * Draws a bar with the text of the chosen option and, once pressed, a menu right below it in a
 * modal layer. Pressing the bar measures it in the window, and the result sets `top`, which serves
 * both as the menu's offset and as the sign that it is open. The choice itself belongs to the
 * caller: a pick goes out through `onChoose`, and bar and tick change only when a new `chosen`
 * comes back.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { MenuCover } from '@/widget/dialog/MenuCover';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface PopupProps<Option> {
  /**
   * Each `text` is also the React key of its row, so the texts within one list have to differ.
   */
  options: readonly Option[];
  /**
   * Compared by identity, so it must be the very object that stands in `options`; an equal copy
   * would show in the bar but get no tick.
   */
  chosen: Option;
  onChoose: (option: Option) => void;
}

/** A part of a bar that names what a list shows, and lets down a menu of what else it can show. */
export function CollectionCategoriesPopup<Option extends { text: string }>(
  props: PopupProps<Option>,
) {
  const { options, chosen, onChoose } = props;
  const bar = useRef<View>(null);
  /** Where the menu hangs while it is open. */
  const [top, setTop] = useState<number>();
  // The measurement arrives in a callback, so the menu appears only after it. A bar at y 88 with
  // the row height of 46 gives a `top` of 134.
  const open = () => bar.current?.measureInWindow((_x, y, _width, height) => setTop(y + height));
  const close = () => setTop(undefined);

  return (
    <>
      <Pressable ref={bar} role="button" style={[styles.row, styles.bar]} onPress={open}>
        <ZText style={TextStyles.body}>{chosen.text}</ZText>
        <Image source={arrow} accessible={false} style={styles.mark} />
      </Pressable>
      {top === undefined ? null : (
        <ModalLayer animationType="fade" onRequestClose={close}>
          <MenuCover close={close}>
            <View style={[styles.veil, { marginTop: top }]} />
          </MenuCover>
          <View role="menu" style={{ marginTop: top }}>
            {options.map((option) => (
              <Pressable
                key={option.text}
                role="menuitem"
                style={styles.row}
                onPress={() => {
                  // The menu closes on every pick, and picking the option already chosen is
                  // reported like any other.
                  close();
                  onChoose(option);
                }}
              >
                <ZText style={[styles.text, option === chosen && styles.chosen]}>
                  {option.text}
                </ZText>
                {option === chosen ? (
                  <Image source={tick} accessible={false} style={styles.mark} />
                ) : null}
              </Pressable>
            ))}
          </View>
        </ModalLayer>
      )}
    </>
  );
}

const arrow = { uri: `${ImageRoots.MINE_ICON}unfold.png` };
const tick = { uri: `${ImageRoots.ORVANE_ICON}checkMark.png` };

const styles = StyleSheet.create({
  row: {
    height: 46,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  bar: { flex: 1, justifyContent: 'center', columnGap: 4 },
  veil: { flex: 1, backgroundColor: Colors.veil },
  text: { ...TextStyles.body, flex: 1 },
  chosen: { color: Colors.link },
  mark: { width: 16, height: 16 },
});
