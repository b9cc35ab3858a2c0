/*
 * Lets the user pick one of several reasons in a sheet. The sheet works with positions in the
 * list, and `askReason` turns the confirmed position back into the reason's text, so callers deal
 * only with text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/widget/Button';
import { askInSheet } from '@/widget/dialog/askInSheet';
import { Sheet } from '@/widget/dialog/Sheet';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** The reason that the user confirms, or nothing. */
export const askReason = (title: string, reasons: string[], held: string) =>
  askInSheet<string>((answer) => (
    <ReasonChoiceSheet {...{ title, reasons, held }} callBack={(at) => answer(reasons[at])} />
  ));

interface ReasonChoiceSheetProps {
  title: string;
  reasons: string[];
  /**
   * The reason chosen before, which is marked when the sheet opens.
   */
  held: string;
  /** Told -1 while none is chosen. */
  callBack: (index: number) => void;
}

function ReasonChoiceSheet({ title, reasons, held, callBack }: ReasonChoiceSheetProps) {
  // A `held` text that is not in the list gives -1, so nothing is marked. Confirming then passes
  // on -1, and `reasons[-1]` makes the answer undefined.
  const [chosen, setChosen] = useState(reasons.indexOf(held));
  return (
    <Sheet>
      <ZText style={styles.title}>{title}</ZText>
      <ZSplitLine />
      <CircleChoice isList options={reasons} value={chosen} onChange={setChosen} />
      <Button size="wide" name="确定" style={styles.confirm} onPress={() => callBack(chosen)} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  title: { ...TextStyles.heading, lineHeight: 50, textAlign: 'center' },
  confirm: { marginHorizontal: 15 },
});
