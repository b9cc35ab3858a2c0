/*
 * Draws an entry of a thread in two shapes from the same row data. `QuestionRow` is a whole
 * pressable row that previews the top answer, while `CommentExtras` is only the lower part of a
 * comment and leaves the text above it to its caller. Both let `answer_count` decide whether there
 * is an answer to show, and both hand opening the thread back through `onOpen`.
 */
import { StyleSheet, View } from 'react-native';
import { ImageUrl } from '@/service/ImageUrl';
import type { ResponsePoseCommentData } from '@/service/ServicePoseQuestion';
import { Button } from '@/widget/Button';
import { LargePicture } from '@/widget/picture/LargePicture';
import { PressRow } from '@/widget/row/PressRow';
import { Colors, ScreenDimensions, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { openAuthor } from './actions';
import { Author, MarkedText, threadStyles } from './ThreadEntry';

interface RowProps {
  row: ResponsePoseCommentData;
  /** Leads to all that was written under it. */
  onOpen: () => void;
}

/**
 * The top answer is read only when `answer_count` is above 0, so a question without answers needs
 * none in its data and gets a fixed line instead.
 */
export const QuestionRow = ({ row, onOpen }: RowProps) => (
  <PressRow onPress={onOpen} style={threadStyles.block}>
    <MarkedText>{row.question}</MarkedText>
    {row.answer_count > 0 ? (
      <>
        <MarkedText isAnswer>{row.most_vote_number_ask_answer.answer_content}</MarkedText>
        <View style={styles.facts}>
          <ZText style={styles.count}>{`全部${row.answer_count}个回答`}</ZText>
          <ZText style={TextStyles.note}>{`提出于${row.put_time}`}</ZText>
        </View>
      </>
    ) : (
      <ZText style={styles.unanswered}>此问题暂无回答</ZText>
    )}
  </PressRow>
);

/** What stands below a comment's text: its pictures and its best reply. */
export function CommentExtras({ row, onOpen }: RowProps) {
  // Taken before the count is tested, but its fields are touched only where `answer_count` is
  // above 0. This reply is itself one of the counted: with a count of 5 the link speaks of 4 more,
  // and with 1 there is no link.
  const best = row.most_vote_number_ask_answer;
  // Three pictures go to a line. On a screen 390 wide, (390 - 80) / 3 is rounded down to 103;
  // three of those and two gaps of 5 take 319. Rounding up could push the third to the next line
  // where room is tight.
  const side = Math.floor((ScreenDimensions().width - 80) / 3);
  return (
    <>
      {row.upload_image_id.length > 0 ? (
        <View style={styles.pictures}>
          {row.upload_image_id.map((id) => (
            <LargePicture key={id} url={ImageUrl.getCommentImage(id)} size={side} />
          ))}
        </View>
      ) : null}
      {row.answer_count > 0 ? (
        <View style={styles.best}>
          <Author
            picture={best.image}
            name={best.ask_user}
            time={best.time}
            onOpenAuthor={() => openAuthor(best.id)}
          />
          <ZText style={threadStyles.text}>{best.answer_content}</ZText>
          {row.answer_count > 1 ? (
            <Button
              kind="link"
              size="small"
              name={`还有${row.answer_count - 1}条评论 >>`}
              style={styles.more}
              onPress={onOpen}
            />
          ) : null}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  facts: { marginLeft: 30, flexDirection: 'row', justifyContent: 'space-between' },
  count: { ...TextStyles.note, color: Colors.link },
  unanswered: { ...TextStyles.detail, marginLeft: 30 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  best: { padding: 10, rowGap: 6, borderRadius: 6, backgroundColor: Colors.ground },
  more: { height: 22, alignSelf: 'flex-start' },
});
