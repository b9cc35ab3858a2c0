/*
 * Draws a square box with a tick inside `CheckBox`, which gets the current value and a change
 * handler. A change is stored here and then passed on, so the box also works without
 * `onValueChange`.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '../theme';
import { useFollowed } from '../useFollowed';
import { CheckBox, type CheckBoxProps } from './CheckBox';

/** A square `CheckBox` that keeps its own value until its owner passes another. */
export function NativeCheckBox({
  isChoice = false,
  onValueChange,
  ...box
}: Partial<CheckBoxProps>) {
  const [isChosen, setIsChosen] = useFollowed(isChoice);
  const change = (value: boolean) => {
    setIsChosen(value);
    onValueChange?.(value);
  };
  return (
    <CheckBox {...box} isChoice={isChosen} onValueChange={change}>
      <View style={[styles.box, isChosen && styles.chosen]}>
        {isChosen ? <View style={styles.tick} /> : null}
      </View>
    </CheckBox>
  );
}

/**
 * The tick is an empty 6 by 11 view with only its right and bottom borders drawn, turned 45
 * degrees so that their corner points down.
 */
const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    margin: 4,
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 3,
    borderColor: Colors.buttonDisabled,
  },
  chosen: { borderColor: Colors.brand, backgroundColor: Colors.brand },
  tick: {
    width: 6,
    height: 11,
    borderColor: Colors.surface,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
});
