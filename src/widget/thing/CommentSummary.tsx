/*
 * Loads the number of comments on one object together with its latest comment, and draws them as a
 * white block. Until the data is there the heading has no number. Below it stands the latest
 * comment or, in its place, a notice row that holds the empty text, a retry button or nothing. The
 * heading's button and the comment itself share one way to the thread.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { Button } from '../Button';
import { Avatar } from '../people/Avatar';
import { allOf } from '../record/answers';
import { useLoaded } from '../record/useLoaded';
import { Colors, TextStyles } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';

/**
 * `goodsID` and `commentType` pick the thread in both requests. `objectType` takes no part in
 * loading and is only handed on to the thread's page.
 */
interface CommentSummaryProps {
  goodsID: string;
  /** `QuestionType` */
  commentType: number;
  /** `ScanCodeType` */
  objectType: number;
}

/** How many have commented on something, and the latest comment; both lead to the thread. */
export function CommentSummary({ goodsID, commentType, objectType }: CommentSummaryProps) {
  const { data, isFailed, reload } = useLoaded(
    () => {
      const service = new ServicePoseQuestion();
      // Shared by both requests, so that the number and the comment belong to the same thread. The
      // second one adds a page of a single entry with none skipped.
      const thread = { common_object_id: goodsID, question_type: commentType };
      return allOf({
        count: service.callGetQuestionCount(thread),
        latest: service.callGetPoseQuestion({ ...thread, page_size: 1, skip_number: 0 }),
      });
    },
    { keys: [goodsID], reloadsOnReturn: true },
  );
  // Undefined while nothing is loaded and also when the list is empty; the notice row tells the
  // two apart by `data`.
  const comment = data?.latest[0];
  const openThread = () =>
    NavigationService.gotoCommentDetails({
      objectId: goodsID,
      objectType,
      questionType: commentType,
    });

  // A comment without `question_owner` is not drawn, and the notice row takes its place. The retry
  // button needs both a failure and no data, so it never replaces a comment that can be shown.
  // During the first load the row is empty but keeps its height.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <ZText style={styles.heading}>{data ? `评论(${data.count})` : '评论'}</ZText>
        <Button kind="link" size="small" name="查看更多 >" onPress={openThread} />
      </View>
      <ZSplitLine />
      {comment?.question_owner ? (
        <Pressable role="button" onPress={openThread}>
          <View style={styles.row}>
            <Avatar picture={comment.user_head} size={30} style={styles.head} />
            <ZText style={styles.author} numberOfLines={1}>
              {comment.question_owner}
            </ZText>
            <ZText style={TextStyles.note}>{comment.put_time}</ZText>
          </View>
          <ZText style={styles.comment} numberOfLines={3}>
            {comment.question}
          </ZText>
        </Pressable>
      ) : (
        <View style={[styles.row, styles.notice]}>
          {data ? <ZText style={TextStyles.detail}>此商品暂无评论</ZText> : null}
          {!data && isFailed ? (
            <Button kind="link" size="small" name="评论加载失败，点击重试" onPress={reload} />
          ) : null}
        </View>
      )}
    </View>
  );
}

/**
 * The radius of `head` is half the avatar's size of 30, which makes it round; change both
 * together.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, backgroundColor: Colors.surface },
  row: { height: 50, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  notice: { justifyContent: 'center' },
  heading: { ...TextStyles.body, flex: 1, fontWeight: '600' },
  head: { borderRadius: 15 },
  author: { ...TextStyles.detail, flex: 1 },
  comment: { ...TextStyles.body, lineHeight: 22, paddingBottom: 15 },
});
