import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Colors, TextStyles } from '../theme';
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
  const [isOpen, setIsNeedLogistics] = useState(notCanClose);
  const [place, setPlaceDelivery] = useState('');
  const [canChange, setCanChange] = useState(true);
  // Outlives the closed block, so that what shows on reopening is what the owner holds.
  const [isFree, setIsFree] = useState(props.startsFree ?? true);
  useImperativeHandle(ref, () => ({ setCanChange, setPlaceDelivery, setIsNeedLogistics }), []);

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
        <ZText style={TextStyles.body}>物流</ZText>
        <Image source={{ uri: tick }} accessible={false} style={styles.tick} />
      </Pressable>
      {isOpen ? (
        <>
          <Pressable
            role="button"
            disabled={!canChange}
            style={styles.row}
            onPress={() => showAreaPicker?.()}
          >
            <ZText style={TextStyles.body}>发货地:</ZText>
            <ZText style={[styles.place, hasPlace ? TextStyles.body : TextStyles.detail]}>
              {hasPlace ? place : '请选择发货地'}
            </ZText>
          </Pressable>
          <View style={styles.row}>
            <ZText style={TextStyles.body}>是否包邮</ZText>
            <RadioButtonGroup
              radioButtonTexts={['是', '否']}
              currentChoiceIndex={isFree ? 0 : 1}
              containerViewStyle={styles.choices}
              currentChoiceFun={(index) => {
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
    borderBottomWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  tick: { width: 22, height: 22 },
  place: { flex: 1, padding: 8, borderWidth: 1, borderRadius: 4, borderColor: Colors.disabled },
  choices: { width: 140, height: 44, flexDirection: 'row' },
});
