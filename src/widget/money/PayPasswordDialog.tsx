/*
 * Asks for a six-digit password in a modal and hands it over without a confirm button. `Digits`
 * holds what is typed and reports once the sixth digit is in; the dialog then dismisses itself and
 * passes the digits to `sendPassword` as the follow-up of that dismissal. The close button
 * dismisses too, but with the cover's handler as its follow-up, so an owner handles both ways of
 * giving up in one place.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { machine } from '@/core/machine';
import { shortYuan } from '@/core/money';
import { ModalBase, type ModalProps } from '../dialog/ModalBase';
import { ZTextInput } from '../form/ZTextInput';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

interface PayPasswordDialogProps extends ModalProps {
  title?: string;
  /** In fen; the empty text shows no amount. */
  money?: number | '';
  /** Gets the six digits once the dialog has closed. */
  sendPassword?: (digits: string) => void;
}

/**
 * The length of this list is also the length of the password: the cut, the completeness check and
 * the drawn cells all depend on it.
 */
const cells = [0, 1, 2, 3, 4, 5];

/** `askPayPassword` does the same without a dialog of the screen's own. */
export function PayPasswordDialog(props: PayPasswordDialogProps) {
  // No amount is told by the empty text and not by a falsy value, so a `money` of 0 still gets its
  // line. What is not taken out here goes on to `ModalBase`.
  const { title = '', money = '', sendPassword, ...modal } = props;
  return (
    <ModalBase
      {...modal}
      contentPosition={styles.aboveKeyboard}
      renderContent={({ dismiss }) => (
        <View style={styles.box}>
          <View style={styles.titleRow}>
            <ZText style={TextStyles.heading}>{title}</ZText>
            <Pressable
              role="button"
              aria-label="关闭"
              style={styles.close}
              onPress={() => dismiss(modal.onCoverPress)}
            >
              <Image source={{ uri: `${ImageRoots.MINE_ICON}back.png` }} style={styles.cross} />
            </Pressable>
          </View>
          {money === '' ? null : <ZText style={styles.money}>¥{shortYuan(money)}</ZText>}
          <Digits onComplete={(digits) => dismiss(() => sendPassword?.(digits))} />
        </View>
      )}
    />
  );
}

/** An unseen field over six cells. It forgets the digits with the dialog. */
function Digits({ onComplete }: { onComplete: (digits: string) => void }) {
  const [digits, setDigits] = useState('');

  // The field's whole text comes in, not just the last key. Full-width digits become plain ones,
  // everything else is dropped and a longer paste is cut: "１2a3" gives "123", and "12345678" gives
  // "123456".
  const type = (text: string) => {
    // A full entry is final. Without this, deleting a digit while the dialog closes and typing it
    // again would complete the password twice.
    if (digits.length === cells.length) return;
    const typed = text.normalize('NFKC').replace(/\D/g, '').slice(0, cells.length);
    setDigits(typed);
    // Passes on `typed`, because `digits` keeps its old value until the next render.
    if (typed.length === cells.length) onComplete(typed);
  };

  // The cells are drawn from the number of digits alone. After two digits, cells 0 and 1 have a
  // dot and cell 2 the highlighted border; after six, no cell is highlighted. The real field lies
  // over the row, so a touch on a cell lands in it.
  return (
    <View style={styles.cells}>
      {cells.map((at) => (
        <View key={at} style={[styles.cell, at === digits.length && styles.next]}>
          {at < digits.length ? <View style={styles.dot} /> : null}
        </View>
      ))}
      <ZTextInput
        autoFocus
        secureTextEntry
        caretHidden
        aria-label="支付密码"
        autoComplete="off"
        inputMode="numeric"
        value={digits}
        onChangeText={type}
        style={styles.unseen}
      />
    </View>
  );
}

/**
 * Spread into both the title row and the amount, so without an amount the title's line is the only
 * one.
 */
const line = { borderBottomWidth: 1, borderColor: Colors.line };

const styles = StyleSheet.create({
  // On a phone the dialog's window makes the room.
  aboveKeyboard: { paddingBottom: machine.isBrowser ? 160 : 0 },
  box: { width: 307, borderRadius: 8, backgroundColor: Colors.surface },
  titleRow: { ...line, height: 50, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 0, padding: 16 },
  cross: { width: 18, height: 18 },
  money: { ...TextStyles.figure, ...line, marginHorizontal: 20, padding: 16, textAlign: 'center' },
  cells: { flexDirection: 'row', margin: 20, columnGap: 6 },
  cell: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.disabled,
  },
  next: { borderColor: Colors.link },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.text },
  // iPhones pass over what is wholly transparent when they look for what was touched.
  unseen: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: 44,
    opacity: 0.02,
    color: 'transparent',
  },
});
