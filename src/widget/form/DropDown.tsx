import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { askInSheet } from '../dialog/askInSheet';
import { ConfirmSheet } from '../dialog/Sheet';
import { Colors, TextStyles } from '../theme';
import { PickedText } from './FormRow';

interface DropDownProps {
  /** What is asked, for people who cannot see the title beside it. */
  label: string;
  options: readonly string[];
  /** The position of the chosen option. Any other number shows the placeholder. */
  value: number;
  onChange: (index: number) => void;
  placeholder?: string;
}

/** One of many options, in the system's own list. In a form it stands in a `FormLine`. */
export function DropDown(props: DropDownProps) {
  const { label, options, value, onChange, placeholder } = props;
  if (Platform.OS !== 'ios') return <OptionList {...props} />;

  // On iOS the list is a wheel, too high for a row.
  const pick = async () => {
    const index = await askInSheet<number>((answer) => <WheelSheet {...props} answer={answer} />);
    if (index !== undefined) onChange(index);
  };
  return <PickedText {...{ label, placeholder }} value={options[value]} onPress={pick} />;
}

function OptionList({ label, options, value, onChange, placeholder = '请选择' }: DropDownProps) {
  const isChosen = options[value] !== undefined;
  return (
    <Picker
      accessibilityLabel={label}
      mode="dropdown"
      selectedValue={isChosen ? value : -1}
      // A browser hands the value back as text.
      onValueChange={(index) => Number(index) >= 0 && onChange(Number(index))}
      style={Platform.OS !== 'ios' && [styles.list, !isChosen && styles.empty]}
    >
      {isChosen ? null : <Picker.Item label={placeholder} value={-1} />}
      {options.map((text, index) => (
        <Picker.Item key={text} label={text} value={index} />
      ))}
    </Picker>
  );
}

function WheelSheet({ answer, ...list }: DropDownProps & { answer: (index?: number) => void }) {
  const [index, setIndex] = useState(list.options[list.value] === undefined ? 0 : list.value);
  return (
    <ConfirmSheet onCancel={() => answer()} onConfirm={() => answer(index)}>
      <OptionList {...list} value={index} onChange={setIndex} />
    </ConfirmSheet>
  );
}

const styles = StyleSheet.create({
  list: {
    ...TextStyles.body,
    fontSize: 16,
    minHeight: 50,
    // The list brings an inset of its own, which would push its text out of the form's column.
    marginLeft: -4,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  empty: { color: Colors.placeholder },
});
