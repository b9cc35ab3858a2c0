/*
 * Renders a posting checkbox that, once ticked, reveals a row for the place of dispatch and a
 * choice of free postage. The block keeps its own state: taps change it and report through the
 * callbacks, while the owner writes into it through the ref. The place makes a round trip, since a
 * tap on its row only calls `showAreaPicker` and the text changes when the owner calls
 * `setPlaceDelivery`. Nothing is reported on mount, so the owner has to begin with the same values
 * as this block.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Colors, TextStyles } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';
import { RadioButtonGroup } from './RadioButtonGroup';

/** None of these reports anything. */
export interface LogisticsHandle {
  /** Free postage can be changed either way. */
  setCanChange(canChange: boolean): void;
  setPlaceDelivery(place: string): void;
  setIsNeedLogistics(isOpen: boolean): void;
}

interface LogisticsSettingProps {
  needLogistics: (isNeeded: boolean) => void;
  isFreePackage?: (isFree: boolean) => void;
  /** The owner asks for the place and hands it back through `setPlaceDelivery`. */
  showAreaPicker?: () => void;
  /** For goods that are always posted. */
  notCanClose?: boolean;
  /** False for goods whose buyer has paid the postage so far. */
  startsFree?: boolean;
  ref?: Ref<LogisticsHandle>;
}

/** Whether goods are posted, from where, and who pays for it. */
export function LogisticsSetting(props: LogisticsSettingProps) {
  const { needLogistics, isFreePackage, showAreaPicker, notCanClose = false, ref } = props;
  // Reads `notCanClose` on the first render only; a later change to it locks or unlocks the
  // checkbox but does not open the block.
  const [isOpen, setIsNeedLogistics] = useState(notCanClose);
  const [place, setPlaceDelivery] = useState('');
  // Locks the checkbox and the place row, not the handle: `setIsNeedLogistics` still works while
  // this is false.
  const [canChange, setCanChange] = useState(true);
  // Outlives the closed block, so that what shows on reopening is what the owner holds.
  const [isFree, setIsFree] = useState(props.startsFree ?? true);
  // React keeps state setters the same between renders, so the empty dependency list cannot leave
  // the owner with stale ones.
  useImperativeHandle(ref, () => ({ setCanChange, setPlaceDelivery, setIsNeedLogistics }), []);

  // Fewer than three characters count as no place: '北京' has length 2 and leaves the prompt
  // showing, '北京市' has 3 and is shown.
  const hasPlace = place.length >= 3;
  const tick = isOpen ? `${ImageRoots.WIDGET}choice.png` : `${ImageRoots.MINE_ICON}unchoice.png`;
  return (
    <View>
      <Pressable
        role="checkbox"
        aria-checked={isOpen}
        disabled={!canChange || notCanClose}
        style={styles.row}
        onPress={() => {
          setIsNeedLogistics(!isOpen);
          needLogistics(!isOpen);
        }}
      >
        <ZText style={styles.title}>物流</ZText>
        <Image source={{ uri: tick }} accessible={false} style={styles.tick} />
      </Pressable>
      {isOpen ? (
        <>
          <ZSplitLine style={styles.line} />
          <Pressable
            role="button"
            disabled={!canChange}
            style={styles.row}
            onPress={() => showAreaPicker?.()}
          >
            <ZText style={styles.title}>发货地:</ZText>
            <ZText style={[styles.place, hasPlace ? TextStyles.body : TextStyles.detail]}>
              {hasPlace ? place : '请选择发货地'}
            </ZText>
          </Pressable>
          <ZSplitLine style={styles.line} />
          <View style={styles.row}>
            <ZText style={styles.title}>是否包邮</ZText>
            <RadioButtonGroup
              radioButtonTexts={['是', '否']}
              currentChoiceIndex={isFree ? 0 : 1}
              containerViewStyle={styles.choices}
              currentChoiceFun={(index) => {
                // The radio group keeps its own mark and reads `currentChoiceIndex` only on
                // mounting. Closing the block unmounts it, so this copy restores the choice: after
                // 否, index 1, `isFree` is false and a reopened group starts at 1 again.
                setIsFree(index === 0);
                isFreePackage?.(index === 0);
              }}
            />
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  line: { width: 'auto', marginLeft: 15 },
  title: { ...TextStyles.body, fontSize: 16 },
  tick: { width: 22, height: 22 },
  place: { flex: 1, marginLeft: 20, padding: 8, borderRadius: 6, backgroundColor: Colors.ground },
  choices: { width: 140, height: 44, flexDirection: 'row' },
});
