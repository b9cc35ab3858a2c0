/*
 * Lets the user pick an amount from chips or type one, and reports each choice in fen through one
 * callback. A tapped chip empties the field, and focusing the field unmarks the chip, so the two
 * don't compete. A parent can switch a ticket on or off through the ref, which rebuilds the chips
 * and locks the field while the ticket is in use.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { shortYuan } from '@/core/money';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { amountChips } from './amountChips';
import { MoneyInput } from './MoneyInput';
import type { NumberFieldHandle } from './NumberField';

export interface MoneySetHandle {
  /** Takes a recharge ticket of so many fen into use, or out of it. */
  initMoneySetWiget(isDiscount: boolean, discount: number): void;
}

interface MoneySetWidgetProps {
  /** In fen. */
  moneyChange: (amount: number) => void;
  /** What is used of the password-free limit, in fen. */
  usedMoney?: number;
  ref?: Ref<MoneySetHandle>;
}

/** Six amounts to tap, and a field for any other. */
export function MoneySetWidget({ moneyChange, usedMoney = 0, ref }: MoneySetWidgetProps) {
  const custom = useRef<NumberFieldHandle>(null);
  // The field's latest amount in fen, kept so that focusing the field can report it again; it is
  // never drawn, so a ref will do.
  const typed = useRef(0);
  // The index of the tapped chip, not its amount: the choice keeps its position when a ticket
  // changes the chips.
  const [chosen, setChosen] = useState<number>();
  const [hasTicket, setHasTicket] = useState(false);

  /** Only one amount is on show at a time: the one that counts. */
  const clearCustom = () => {
    typed.current = 0;
    custom.current?.initAttribute();
    custom.current?.blur();
  };

  // Has no dependency list, so the handle is renewed at each render and reads the current choice,
  // used limit and callback.
  useImperativeHandle(ref, () => ({
    initMoneySetWiget(isDiscount, discount) {
      setHasTicket(isDiscount);
      if (isDiscount) clearCustom();
      // Uses the argument, because the state set above still has its old value here. With nothing
      // chosen, index -1 finds no chip.
      const chip = amountChips(isDiscount, usedMoney)[chosen ?? -1];
      // A chosen chip is reported again from the new set. Otherwise the ticket's own amount
      // counts, and taking a ticket out reports nothing here.
      if (chip) moneyChange(chip.amount);
      else if (isDiscount) moneyChange(discount);
    },
  }));

  // A ticket marks the second chip until the user taps one.
  const marked = chosen ?? (hasTicket ? 1 : undefined);
  return (
    <View role="radiogroup" style={styles.chips}>
      {amountChips(hasTicket, usedMoney).map(({ amount, isDisabled }, at) => {
        // Being marked outranks being disabled, so a marked chip can still be pressed.
        const look = at === marked ? 'chosen' : isDisabled ? 'disabled' : 'plain';
        return (
          <Pressable
            key={amount}
            role="radio"
            aria-checked={look === 'chosen'}
            disabled={look === 'disabled'}
            style={[styles.chip, styles[look]]}
            onPress={() => {
              // The field is emptied first, so that the chip's amount is reported after anything
              // that clearing it sets off.
              clearCustom();
              setChosen(at);
              moneyChange(amount);
            }}
          >
            <ZText style={[styles.amount, { color: textColors[look] }]}>{shortYuan(amount)}</ZText>
          </Pressable>
        );
      })}
      <MoneyInput
        ref={custom}
        maximum={20_000}
        placeholder="输入自定义金额，最低10元"
        editable={!hasTicket}
        style={[styles.custom, hasTicket && styles.disabled]}
        onFocus={() => {
          // Goes back to what was typed, which is 0 after a chip has been tapped.
          setChosen(undefined);
          moneyChange(typed.current);
        }}
        onActualMoney={(amount) => {
          typed.current = amount;
          moneyChange(amount);
        }}
      />
    </View>
  );
}

const textColors = { plain: Colors.link, chosen: Colors.surface, disabled: Colors.disabled };
const box = { height: 48, borderWidth: 1, borderRadius: 6 };

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: { ...box, flexBasis: '30%', flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  plain: { borderColor: Colors.brand },
  chosen: { borderColor: Colors.link, backgroundColor: Colors.link },
  disabled: { borderColor: Colors.line, backgroundColor: Colors.ground },
  amount: { fontSize: 18, fontWeight: '600' },
  custom: {
    ...box,
    width: '100%',
    paddingHorizontal: 12,
    borderColor: Colors.disabled,
    fontSize: 16,
  },
});
