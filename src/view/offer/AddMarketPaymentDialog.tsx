import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { toast, withLoading } from '@/core/events';
import { Button } from '@/widget/Button';
import { Colors, TextStyles } from '@/widget/theme';
import { useKeyboardCover } from '@/widget/useKeyboardHeight';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';
import { changed, type Draft, steps, ViewType, wayOf } from './draft';
import { useBillPictures } from './offerParts';
import { stepViews } from './publishingSteps';

interface AddMarketPaymentDialogProps {
  /** The panel works on a copy, and hands it over step by step. */
  initial: Draft;
  viewType: ViewType;
  /** It was opened to change one step. */
  editType: boolean;
  onDone: (step: ViewType, entered: Draft) => void;
  /** Without a step the panel is to close. */
  onTurn: (step: ViewType | undefined) => void;
}

/** The panel in which an offer is entered, one step at a time. */
export function AddMarketPaymentDialog(props: AddMarketPaymentDialogProps) {
  const { initial, viewType, editType, onDone, onTurn } = props;
  const [draft, setDraft] = useState(initial);
  const pictures = useBillPictures(initial.billImage);
  const tap = useSingleTap();
  const covered = useKeyboardCover();
  const [Body, title] = stepViews[viewType];
  const [before, next] = neighboursOf(viewType, draft);

  async function finish(then: ViewType | undefined) {
    const refusal = steps[viewType].refusal?.(draft, then === undefined);
    if (refusal) return toast(refusal);
    const billImage =
      viewType === ViewType.needDetail && pictures.count() > 0
        ? await withLoading(pictures.ids).catch(() => undefined)
        : [];
    // A picture has failed, and the user has been told.
    if (!billImage) return;
    onDone(viewType, { ...draft, billImage });
    onTurn(then);
  }

  const finishing = (then?: ViewType) => () => void tap(() => finish(then));
  const mayClose = editType && next !== undefined;

  return (
    <View style={[styles.panel, covered > 0 && { marginBottom: covered + 10 }]}>
      <ScrollView keyboardShouldPersistTaps="handled">
        {title || mayClose ? (
          <View style={styles.head}>
            <ZText style={TextStyles.heading}>{title}</ZText>
            {mayClose ? <Button kind="link" name="修改完成" onPress={finishing()} /> : null}
          </View>
        ) : null}
        <Body
          draft={draft}
          set={(changes) => setDraft((held) => changed(held, changes))}
          pictures={pictures}
        />
      </ScrollView>
      <View style={styles.buttons}>
        {before === undefined ? null : (
          <Button
            kind="outline"
            name="上一步"
            style={styles.button}
            onPress={() => onTurn(before)}
          />
        )}
        <Button
          name={next === undefined ? '完成' : '下一步'}
          style={styles.button}
          onPress={finishing(next)}
        />
      </View>
    </View>
  );
}

/** The bill may be opened again after the role has changed, and then lies on no way. */
function neighboursOf(step: ViewType, draft: Draft) {
  const way = wayOf(step === ViewType.needDetail ? { ...draft, provideType: 1 } : draft);
  const at = way.indexOf(step);
  return [way[at - 1], way[at + 1]];
}

const styles = StyleSheet.create({
  panel: {
    // What has been entered so far gives way, and scrolls.
    flexShrink: 0,
    maxHeight: '70%',
    marginHorizontal: 10,
    marginBottom: 30,
    paddingTop: 6,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 16px rgba(0, 0, 0, 0.12)',
  },
  head: {
    height: 44,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  buttons: { padding: 15, flexDirection: 'row', columnGap: 12 },
  button: { flex: 1 },
});
