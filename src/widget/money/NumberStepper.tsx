/*
 * Draws a whole-number field between a minus and a plus button and steers its count towards the
 * bounds. Two numbers are held: the one on view, which typing may push out of range, and the
 * accepted one, which accompanies an error. Presses go through `step`; typed text, and the
 * correction made when the field is left, arrive from the field's rule through `type`. The handle
 * writes a count without calling the owner back.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors } from '../theme';
import { ZText } from '../ZText';
import { NumberField, type NumberFieldHandle } from './NumberField';
import { countRule } from './numberRules';

/**
 * The first code is 0 and therefore falsy, so an error has to be compared with `undefined`, not
 * tested for truth.
 */
export const StepperError = { Surpass_Err: 0, Below_Err: 1 } as const;
export type StepperError = (typeof StepperError)[keyof typeof StepperError];

/** None of these reports anything. */
interface NumberStepperHandle {
  setCanChange(canChange: boolean): void;
  setDefaultNum(count: number | string): void;
  setDefaultNumber(count: number | string): void;
}

interface NumberStepperProps {
  /** The count at first. */
  num?: number | string;
  minimum?: number;
  maximum?: number;
  canChange?: boolean;
  /** With an error comes the last count that was within the bounds. */
  callBack?: (count: number, error?: StepperError) => void;
  label?: string;
  left?: StyleProp<ViewStyle>;
  center?: StyleProp<TextStyle>;
  right?: StyleProp<ViewStyle>;
  ref?: Ref<NumberStepperHandle>;
}

/** A whole number between a minus and a plus. */
export function NumberStepper(props: NumberStepperProps) {
  const { num = 0, minimum = 0, maximum = Number.MAX_VALUE, callBack, label = '数量' } = props;
  const field = useRef<NumberFieldHandle>(null);
  // The prop counts at the first render only; later the handle's `setCanChange` decides.
  const [canChange, setCanChange] = useState(props.canChange ?? true);
  const [shown, setShown] = useState(Number(num));
  const accepted = useRef(Number(num));

  // Writes the field and both numbers together, since a stale `accepted` would come back with the
  // next error. The bounds are not checked here, so a count from the handle becomes the accepted
  // one as it is.
  const show = (count: number | string) => {
    accepted.current = Number(count);
    setShown(Number(count));
    field.current?.setDefaultValue(String(count));
  };
  useImperativeHandle(props.ref, () => ({
    setCanChange,
    setDefaultNum: show,
    setDefaultNumber: show,
  }));

  const errorOf = (count: number) => {
    if (count > maximum) return StepperError.Surpass_Err;
    if (count < minimum) return StepperError.Below_Err;
  };

  // Only the bound in the step's direction refuses it. With bounds 1 to 5, plus at 5 makes 6 and
  // reports the accepted count with an error, while minus at a typed 99 makes 98, which is clamped
  // to 5.
  const step = (by: 1 | -1) => {
    const next = shown + by;
    const error = errorOf(next);
    if (error === (by > 0 ? StepperError.Surpass_Err : StepperError.Below_Err)) {
      return callBack?.(accepted.current, error);
    }
    // A typed count may still be far out: a step towards the bounds ends on them.
    const count = Math.min(Math.max(next, minimum), maximum);
    // Comes before the report, so that a count which the owner sets from within `callBack` is not
    // overwritten.
    show(count);
    callBack?.(count);
  };

  // A count out of bounds is reported twice: with 4 accepted and a maximum of 5, typing 9 tells 9,
  // then 4 with error 0. Leaving the field brings the clamped 5 through here, which is accepted.
  const type = (count: number) => {
    setShown(count);
    callBack?.(count);
    const error = errorOf(count);
    if (error === undefined) accepted.current = count;
    else callBack?.(accepted.current, error);
  };

  // Each box is narrower than its touch area, so the alignment pushes it against the count: plus
  // to the left, minus to the right.
  const button = (by: 1 | -1) => (
    <Pressable
      role="button"
      aria-label={`${by > 0 ? '增加' : '减少'}${label}`}
      disabled={!canChange}
      style={[styles.touch, { alignItems: by > 0 ? 'flex-start' : 'flex-end' }]}
      onPress={() => step(by)}
    >
      <View style={[styles.box, by > 0 ? [styles.plus, props.right] : [styles.minus, props.left]]}>
        <ZText style={!canChange && styles.blocked}>{by > 0 ? '+' : '—'}</ZText>
      </View>
    </Pressable>
  );

  return (
    <View style={styles.row}>
      {button(-1)}
      <NumberField
        ref={field}
        isWhole
        label={label}
        value={String(num)}
        editable={canChange}
        rule={countRule(minimum, maximum)}
        onValue={type}
        style={[styles.count, { width: String(shown).length > 3 ? 70 : 44 }, props.center]}
      />
      {button(1)}
    </View>
  );
}

/**
 * The touch area exceeds the box by 19, which the row takes back with margins of -19 at the sides
 * and -9.5 above and below.
 */
const [size, touch] = [25, 44];
const border = { height: size, borderWidth: 1, borderColor: '#B8B8B8' };

const styles = StyleSheet.create({
  // The buttons take touches beyond their boxes, but no room.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: size - touch,
    marginVertical: (size - touch) / 2,
  },
  touch: { width: touch, height: touch, justifyContent: 'center' },
  box: { ...border, width: size, alignItems: 'center', justifyContent: 'center' },
  minus: { borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  plus: { borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  count: { ...border, borderLeftWidth: 0, borderRightWidth: 0, fontSize: 14, textAlign: 'center' },
  blocked: { color: Colors.disabled },
});
