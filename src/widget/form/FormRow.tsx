import { createContext, type ReactNode, type Ref, use } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { toast } from '@/core/events';
import { Colors, TextStyles } from '../theme';
import { useFollowed } from '../useFollowed';
import { ZText } from '../ZText';
import { ZTextInput } from './ZTextInput';

/** Around a form with a title of more than four characters: keeps its controls in one column. */
export const TitleWidth = createContext(76);

export interface FormLineProps {
  title?: string;
  /** Stands before the title, as a picture does. */
  left?: ReactNode;
  /** Stands at the end, as a unit or a button does. */
  right?: ReactNode;
  /** Small print below. */
  hint?: string;
  /** The style of the row, not of what is in it. */
  style?: StyleProp<ViewStyle>;
}

/** A row of a form around any control: a `DropDown`, a `CircleChoice`, a number field. */
export function FormLine(props: FormLineProps & { isTall?: boolean; children: ReactNode }) {
  const { title, left, right, hint, style, isTall, children } = props;
  const minWidth = use(TitleWidth);
  return (
    <View style={[styles.row, style]}>
      <View style={styles.line}>
        {left}
        {title ? (
          <ZText style={[styles.title, { minWidth }, isTall && styles.atTop]}>{title}</ZText>
        ) : null}
        <View style={styles.control}>{children}</View>
        {right}
      </View>
      {hint ? <ZText style={styles.hint}>{hint}</ZText> : null}
    </View>
  );
}

export interface FormRowProps extends FormLineProps, Omit<TextInputProps, 'style' | 'children'> {
  /** Said when the text has reached its `maxLength`. */
  limitText?: string;
  /** Takes digits only. A keyboard is no limit: a pasted text or a browser brings anything. */
  isDigits?: boolean;
  inputRef?: Ref<TextInput>;
  inputStyle?: StyleProp<TextStyle>;
}

/** Chinese keyboards also write digits in full width. */
const digitsOf = (text: string) => text.normalize('NFKC').replace(/\D/g, '');

/** A row of a form in which a text is typed. */
export function FormRow(props: FormRowProps) {
  const { title, left, right, hint, style, ...field } = props;
  const { limitText, isDigits, inputRef, inputStyle, maxLength, onChangeText, ...input } = field;
  const [held, setHeld] = useFollowed(input.defaultValue ?? '');
  const value = input.value ?? held;
  const isNarrow = useWindowDimensions().width < 360;
  const isHintLong = !value && !input.multiline && (input.placeholder?.length ?? 0) >= 12;

  const change = (typed: string) => {
    const text = isDigits ? digitsOf(typed).slice(0, maxLength) : typed;
    setHeld(text);
    onChangeText?.(text);
    if (maxLength !== undefined && text.length >= maxLength) toast(limitText);
  };

  return (
    <FormLine {...{ title, left, right, hint, style }} isTall={input.multiline}>
      <ZTextInput
        accessibilityLabel={title?.trim()}
        keyboardType={isDigits ? 'number-pad' : undefined}
        {...input}
        ref={inputRef}
        value={value}
        // A pasted number may be written with spaces, which must not cost it its last digits.
        maxLength={isDigits ? undefined : maxLength}
        onChangeText={change}
        style={[
          styles.input,
          input.multiline && styles.lines,
          inputStyle,
          isNarrow && isHintLong && styles.longHint,
        ]}
      />
    </FormLine>
  );
}

/** A `FormRow` for pages that bring their own margins, as the login does. */
export const BareRow = ({ style, ...row }: FormRowProps) => (
  <FormRow inputStyle={styles.bareInput} {...row} style={[styles.bare, style]} />
);

interface PickedTextProps {
  /** What is asked, for people who cannot see the title beside it. */
  label?: string;
  value?: string;
  placeholder?: string;
  onPress: () => void;
}

/** What has been picked, or the invitation to pick, before an arrow. */
export function PickedText({ label, value, placeholder = '请选择', onPress }: PickedTextProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={[label?.trim(), value || placeholder].filter(Boolean).join(' ')}
      style={styles.picked}
      onPress={() => onPress()}
    >
      <ZText style={[styles.value, !value && styles.placeholder]}>{value || placeholder}</ZText>
      <Image source={arrow} accessible={false} resizeMode="contain" style={styles.arrow} />
    </Pressable>
  );
}

/** A row of a form whose value is picked elsewhere: by `choose`, `askDate` or on another screen. */
export function ChoiceRow({
  value,
  placeholder,
  onPress,
  ...line
}: FormLineProps & Omit<PickedTextProps, 'label'>) {
  return (
    // The title takes the press as well.
    <Pressable accessible={false} tabIndex={-1} onPress={() => onPress()}>
      <FormLine {...line}>
        <PickedText label={line.title} {...{ value, placeholder, onPress }} />
      </FormLine>
    </Pressable>
  );
}

const arrow = require('@assets/icons/explore/next.png');
const height = 50;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, backgroundColor: Colors.surface },
  line: { minHeight: height, flexDirection: 'row', alignItems: 'center' },
  title: { ...TextStyles.body, fontSize: 16, marginRight: 10 },
  atTop: { alignSelf: 'flex-start', paddingTop: 14 },
  control: { flex: 1, minWidth: 0 },
  hint: { ...TextStyles.note, paddingBottom: 10 },
  input: { ...TextStyles.body, fontSize: 16, height },
  longHint: { fontSize: 13 },
  bare: { paddingHorizontal: 0, backgroundColor: 'transparent' },
  bareInput: { fontSize: 14, color: '#000' },
  lines: { height: 100, paddingVertical: 14, textAlignVertical: 'top' },
  picked: { minHeight: height, paddingVertical: 6, flexDirection: 'row', alignItems: 'center' },
  value: { ...TextStyles.body, fontSize: 16, flex: 1 },
  placeholder: { color: Colors.placeholder },
  arrow: { width: 20, height: 20, marginLeft: 4, marginRight: -4 },
});
