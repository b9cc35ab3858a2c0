/*
 * Lists the user's own questions page by page, each as a block with the thing asked about, the
 * question and, if there is one, the answer with the most votes. The screen only reads: the link
 * in a block opens the question's own thread, where answering takes place. The list listens for
 * `threadChanged`, so changes made there can reach it.
 */
import { StyleSheet, View } from 'react-native';
import { Format, timePattern } from '@/core/dateFormat';
import { QuestionType, ScanCodeType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { type ResponseUserQuestion, ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { Button } from '@/widget/Button';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { Picture } from '@/widget/picture/Picture';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { listPicture } from '@/widget/thing/listPicture';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { threadChanged } from './thread/actions';
import { MarkedText } from './thread/ThreadEntry';

/**
 * Serves both as the limit of a request and as the list's page length; the two have to agree.
 */
const limitCount = 20;

/**
 * The kinds of scanned things whose questions are asked for; a kind that is not named here is not
 * requested.
 */
const scannerTypes = [
  ScanCodeType.ScanCode_Type_Unknown,
  ScanCodeType.ScanCode_Type_Goods,
  ScanCodeType.ScanCode_Type_Car_Brand,
  ScanCodeType.ScanCode_Type_Shared_Bicycles,
  ScanCodeType.ScanCode_Type_Website,
  ScanCodeType.ScanCode_Type_Books,
  ScanCodeType.ScanCode_Type_Medicine,
  ScanCodeType.ScanCode_Type_Wechat_Public,
  ScanCodeType.ScanCode_Type_Train,
  ScanCodeType.ScanCode_Type_OrderFood,
];

/** What the user has asked about scanned things, each with its best answer. */
export default function PoseQuestion() {
  useHeader({ title: '问问' });
  const { list } = usePagedList({
    // Runs for each page, so `end_time` is the moment of that request and not the time the screen
    // was opened.
    load: (skip_number) =>
      new ServicePoseQuestion().callGetUserPoseQuestion({
        question_type: QuestionType.question,
        skip_number,
        limit: limitCount,
        scanner_types: scannerTypes,
        end_time: Format(new Date(), timePattern),
      }),
    // The row itself has no id at its top level, so the question's id identifies it.
    idOf: ({ question_data }) => question_data.id,
    events: [threadChanged],
    pageLength: limitCount,
  });
  return (
    <PageContainer isGrey>
      <ZFlatList {...list} renderItem={({ item }) => <PoseQuestionCell data={item} />} />
    </PageContainer>
  );
}

function PoseQuestionCell({ data }: { data: ResponseUserQuestion }) {
  // All three parts are read without a check, so they must be present. A question without an
  // answer is recognised by an empty `best.id`, not by a missing `best`.
  const { question_data: question, most_vote_number_ask_answer: best, good_data: thing } = data;
  // With no picture for the thing, its place is left out and the name moves to the left edge.
  const picture = listPicture(thing.type, thing);
  // Passes the question type along, so that the thread opens as a question and not as a comment.
  const open = () =>
    NavigationService.gotoChildCommentDetails({
      questionId: question.id,
      requestType: QuestionType.question,
    });
  return (
    <Block style={styles.cell}>
      <View style={styles.line}>
        {picture ? <Picture uri={picture} size={40} /> : null}
        <ZText style={styles.name} numberOfLines={1}>
          {thing.name}
        </ZText>
        <Button kind="link" size="small" name="查看详情 >>" onPress={open} />
      </View>
      <ZSplitLine />
      <MarkedText>{question.title}</MarkedText>
      {best.id ? (
        <>
          <View style={styles.line}>
            <Avatar picture={best.image} size={18} style={styles.head} />
            <ZText style={TextStyles.note}>{best.ask_user}</ZText>
          </View>
          <MarkedText isAnswer>{best.answer_content}</MarkedText>
        </>
      ) : null}
    </Block>
  );
}

/**
 * `name` takes the free width and so pushes the link to the right edge. In `head` the radius of 9
 * is half the avatar's 18, which makes it round, and the margins of 1 bring it to 20 across.
 */
const styles = StyleSheet.create({
  cell: { paddingTop: 10, rowGap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  name: { ...TextStyles.body, flex: 1 },
  head: { marginHorizontal: 1, borderRadius: 9 },
});
