/*
 * Loads a paged list of questions, lets the user mark one, and sends its id together with the card
 * id from the route. The only state kept here is the position of the marked row. The question
 * itself is looked up from the loaded rows on each render, and both the check mark and the submit
 * button follow from that position.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import type { QRFeedBackParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type QRFeedbackQuestion, ServiceQRFeedback } from '@/service/ServiceQRFeedback';
import { Button } from '@/widget/Button';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { ZSplitLine } from '@/widget/ZSplitLine';

/** The user tells what was wrong with a member card's code. */
export default function QRFeedBack({ route }: ScreenProps<Partial<QRFeedBackParam>>) {
  // A route without a card id gives '', and that empty text is then sent as card_id.
  const { CardId: card_id = '' } = route.params;
  // No row has position -1, so nothing is marked at first, and rows[-1] is undefined.
  const [choicePosition, setChoicePosition] = useState(-1);
  const questions = usePagedList({
    load: (timestamp: number) => new ServiceQRFeedback().callGetQRFeedbackQuestion({ timestamp }),
    // The next page is asked for by the timestamp of the last row, or by 0 while there is no row.
    cursor: (last?: QRFeedbackQuestion) => last?.timestamp ?? 0,
  });
  // Stays undefined until a row is pressed, which keeps the button disabled. Pressing the third
  // row sets 2, and rows[2].id is what gets submitted.
  const chosen = questions.rows[choicePosition];
  useHeader({ title: '问题反馈' });

  // The service call sits in a function so that submitOnce decides when it runs. On success there
  // is only a toast: the page stays open and the row stays marked.
  const submit = (question_id: string) =>
    submitOnce(() => succeeding(new ServiceQRFeedback().callQRQuestion({ card_id, question_id })), {
      onSuccess: () => toast('提交成功'),
    });

  return (
    <PageContainer>
      <ZFlatList
        {...questions.list}
        keyExtractor={({ id }) => id}
        ItemSeparatorComponent={() => <ZSplitLine />}
        renderItem={({ item, index }) => (
          <Row
            title={`${index + 1}、${item.context}`}
            arrow={false}
            onPress={() => setChoicePosition(index)}
          >
            {index === choicePosition ? (
              <Image
                source={{ uri: `${ImageRoots.ORVANE_ICON}checkMark.png` }}
                accessibilityLabel="已选择"
                style={styles.mark}
              />
            ) : null}
          </Row>
        )}
      />
      <Button
        size="wide"
        name="提交"
        disabled={!chosen}
        style={styles.button}
        onPress={() => chosen && submit(chosen.id)}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  mark: { width: 20, height: 20 },
  button: { margin: 15 },
});
