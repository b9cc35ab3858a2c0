import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  Image,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface DropDownSelectProps<Option> {
  /** What is asked, for people who cannot see the title beside it. */
  label: string;
  options: readonly Option[];
  /** Draws an option, in the list and as the title. */
  renderItem: (option: Option) => ReactNode;
  /** Chosen at the start; below 0, none. */
  defaultIndex: number;
  onSelect: (index: number, option: Option) => void;
  /** Laid over the list's own style. */
  dropdownStyle?: StyleProp<ViewStyle>;
}

const rowHeight = 44;
/** The half of a row shows that there are more. */
const listHeight = rowHeight * 5.5;

/** One of some options that are more than words, from a list that unrolls below the chosen one. */
export function DropDownSelect<Option>(props: DropDownSelectProps<Option>) {
  const { label, options, renderItem, defaultIndex, onSelect, dropdownStyle } = props;
  const [chosen, setChosen] = useState(defaultIndex);
  const [place, setPlace] = useState<{ top: number; left: number; width: number }>();
  const [height] = useState(() => new Animated.Value(0));
  const [isUnrolled, setIsUnrolled] = useState(false);
  const title = useRef<View>(null);

  const roll = (toValue: number) =>
    Animated.timing(height, { toValue, duration: 300, useNativeDriver: false });
  const open = () =>
    title.current?.measureInWindow((left, top, width, titleHeight) => {
      setPlace({ left, width, top: top + titleHeight });
      roll(listHeight).start(({ finished }) => setIsUnrolled(finished));
    });
  const close = () => {
    setIsUnrolled(false);
    roll(0).start(({ finished }) => finished && setPlace(undefined));
  };
  const select = (index: number, option: Option) => {
    setChosen(index);
    onSelect(index, option);
    close();
  };

  const current = options[chosen];
  return (
    <>
      <Pressable
        ref={title}
        role="combobox"
        accessibilityLabel={label}
        aria-expanded={!!place}
        style={[styles.row, styles.title]}
        onPress={open}
      >
        {current ? renderItem(current) : <ZText style={styles.none}>{'>>>请选择<<<'}</ZText>}
        <Image
          source={ExploreImages.arrow}
          accessible={false}
          resizeMode="contain"
          style={styles.arrow}
        />
      </Pressable>
      {place ? (
        <ModalLayer onRequestClose={close}>
          <Pressable accessibilityLabel="收起" style={StyleSheet.absoluteFill} onPress={close} />
          <Animated.View style={[styles.list, place, { height }, dropdownStyle]}>
            <ScrollView>
              {options.map((option, index) => (
                <Pressable
                  // biome-ignore lint/suspicious/noArrayIndexKey: the options never change places
                  key={index}
                  role="option"
                  // The second tap of a double tap would choose what has just rolled under it.
                  disabled={!isUnrolled}
                  aria-selected={index === chosen}
                  style={[styles.row, styles.option, index === chosen && styles.chosen]}
                  onPress={() => select(index, option)}
                >
                  {renderItem(option)}
                </Pressable>
              ))}
            </ScrollView>
          </Animated.View>
        </ModalLayer>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { height: 50 },
  none: { ...TextStyles.detail, fontSize: 16 },
  arrow: { width: 14, height: 14, marginLeft: 'auto', transform: [{ rotate: '90deg' }] },
  list: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  },
  option: { paddingHorizontal: 12 },
  chosen: { backgroundColor: Colors.brandTint },
});
