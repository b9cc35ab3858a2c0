/*
 * Shows a list of options as a radio group over a cover, and reports the one that is pressed. The
 * two exported popups hand their fixed lists to `OptionsPopup`, which does all the work. A choice
 * is remembered, reported through `onChoice`, and then the popup closes; closing without a choice
 * skips the first two steps.
 */
import { Fragment, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { MenuCover } from '@/widget/dialog/MenuCover';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { Colors, TextStyles } from '@/widget/theme';
import { useFollowed } from '@/widget/useFollowed';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/**
 * The id is the React key and also decides which option is ticked, so it must be unique within a
 * list.
 */
type Option = readonly [id: number, name: string];

/**
 * `Choice` is the tuple of arguments that `onChoice` receives, which lets each popup report a
 * different number of them.
 */
interface PopupProps<Choice extends unknown[]> {
  show: boolean;
  onChoice: (...choice: Choice) => void;
  closeModal?: (show: false) => void;
}

/**
 * The popup follows `show` but can also hide itself, so it closes even where no `closeModal` is
 * given.
 */
function OptionsPopup(props: PopupProps<[...Option]> & { options: Option[] }) {
  const [isShown, setIsShown] = useFollowed(props.show);
  // Kept while the popup is hidden, since returning null doesn't unmount it: opened again, it
  // ticks the last choice. It starts undefined, not 0, because 0 is a real id in both lists.
  const [chosen, setChosen] = useState<number>();
  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!isShown) return null;

  const close = () => {
    setIsShown(false);
    props.closeModal?.(false);
  };
  // `onChoice` runs before `closeModal`, so the caller knows the choice by the time it hears of
  // the closing.
  const choose = (id: number, name: string) => {
    setChosen(id);
    props.onChoice(id, name);
    close();
  };
  return (
    <ModalLayer onRequestClose={close}>
      <MenuCover close={close} />
      <View role="radiogroup" style={[styles.panel, { top: Util.isIPhoneXPlatform() ? 260 : 200 }]}>
        {props.options.map(([id, name]) => (
          <Fragment key={id}>
            <Pressable
              role="radio"
              aria-checked={id === chosen}
              style={styles.option}
              onPress={() => choose(id, name)}
            >
              <ZText style={TextStyles.body}>{name}</ZText>
              {id === chosen ? (
                <Image
                  source={{ uri: `${ImageRoots.ORVANE_ICON}checkMark.png` }}
                  style={styles.tick}
                />
              ) : null}
            </Pressable>
            <ZSplitLine />
          </Fragment>
        ))}
      </View>
    </ModalLayer>
  );
}

const orders: Option[] = [
  [-1, '综合排序'],
  [0, '优惠券'],
  [1, '会员卡'],
  [2, '低价优先'],
];

/**
 * The ids are the distances themselves: 3 becomes `[3, '3km']`. The whole city has no distance and
 * is reported as 0, so a caller mustn't take 0 for "nothing chosen".
 */
const areas: Option[] = [...[1, 3, 5, 10].map((km): Option => [km, `${km}km`]), [0, '全城']];

export const MarketSortPopup = (props: PopupProps<[id: number, name: string]>) => (
  <OptionsPopup {...props} options={orders} />
);

/**
 * `onChoice` stands after the spread and so replaces the caller's own, cutting the name off:
 * pressing 3km calls it with 3 alone.
 */
export const MarketAreaPopup = (props: PopupProps<[kilometres: number]>) => (
  <OptionsPopup {...props} options={areas} onChoice={(id) => props.onChoice(id)} />
);

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  option: {
    height: 46,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  tick: { width: 15, height: 15 },
});
