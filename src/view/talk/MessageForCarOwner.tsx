/*
 * Shows the conversations left for a car's owner as chat bubbles, and lets the user start one or
 * answer a bubble. Both kinds of writing pass through `write`, which opens the reply bar, and
 * `sendWords`, which uploads a picture before it posts; they differ in the service call and the
 * notices. The list listens for `threadChanged`, so it can follow what `changeThread` has done.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { CarOwnerPageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import type { MessageComment, MessageData } from '@/service/records/messageBoards';
import { ScanImageUploader } from '@/service/ScanImageUploader';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { Button } from '@/widget/Button';
import { choose } from '@/widget/dialog/choose';
import { failedStep, type Outcome } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { Picture } from '@/widget/picture/Picture';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, ScreenDimensions } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { carOwnerWords, noMessages, page_size } from './board/boards';
import { popReplyBox } from './ReplyInputBar';
import { changeThread, threadChanged } from './thread/actions';
import { threadStyles } from './thread/ThreadEntry';

/**
 * The first page has a length of its own, so it is told to the list as well as to the request.
 */
const firstPageLength = 10;

/**
 * The last step of sending: it gets words whose picture, if there is one, has already become an
 * id.
 */
type Post = (words: { content: string; upload_image_ids: string[] }) => Promise<Outcome>;

/** Nothing is sent without its picture. */
async function sendWords(post: Post, content: string, picture: string) {
  // No picture means no upload, and the post goes out with an empty list of ids.
  const upload_image_ids = picture ? await ScanImageUploader.uploadQuestionImage([picture]) : [];
  // An upload that yields no id stops here with a failed outcome, before `post` is called.
  if (picture && upload_image_ids.length === 0) return failedStep('图片上传失败');
  return post({ content, upload_image_ids });
}

/** What people have left for the owner of a car. */
export default function MessageForCarOwner({ route }: ScreenProps<Partial<CarOwnerPageParam>>) {
  const { carId = '' } = route.params;
  useHeader({ title: '车主留言' });
  const service = new ServicePoseQuestion();
  // Offset 0 asks for 10 rows and later offsets for `page_size`, the same two lengths that the
  // list is given below. A row is a whole conversation without an id of its own, so its first
  // comment's id serves; an empty conversation gets ''.
  const { list } = usePagedList({
    load: (skip_number: number) =>
      carOwnerWords.detail(carId, {
        skip_number,
        page_size: skip_number ? page_size : firstPageLength,
      }),
    rowsOf: ({ message_datas }) => message_datas,
    idOf: ({ comment_datas }: MessageData) => comment_datas[0]?.id ?? '',
    events: [threadChanged],
    firstPageLength,
    pageLength: page_size,
  });

  // Returns nothing to wait for: the bar calls back when the user sends, and stays open with the
  // words if `changeThread` answers false. `failure` may be left out, as replies do.
  const write = (post: Post, done: string, failure?: string) =>
    popReplyBox((text, picture) =>
      changeThread(() => sendWords(post, text, picture), { done, failure }),
    );

  const submitMessage = () =>
    write(
      (words) => service.callAddCarBrandOwnerPrivateWord({ ...words, car_brand_common_id: carId }),
      '留言成功!',
      '留言失败，请重试',
    );

  // The single option makes the dialog a confirmation that quotes the comment; an empty choice
  // ends it without opening the bar.
  const replyMessage = async ({ id, user_data, content }: MessageComment) => {
    if (!(await choose(['回复'], String, `${user_data.nick_name} : ${content}`))) return;
    write((words) => service.callReplyPrivateWord({ ...words, question_id: id }), '回复成功');
  };

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        renderItem={({ item }) => (
          <View style={threadStyles.block}>
            {item.comment_datas.map((comment) => (
              <Bubble key={comment.id} comment={comment} onPress={() => replyMessage(comment)} />
            ))}
          </View>
        )}
        ItemSeparatorComponent={ZSplitLine}
        showsVerticalScrollIndicator={false}
        footerEmptyDataText={noMessages}
      />
      <View style={styles.bar}>
        <Button name="留言" onPress={submitMessage} />
      </View>
    </PageContainer>
  );
}

/** The user's own words stand at the right, and cannot be answered. */
function Bubble({ comment, onPress }: { comment: MessageComment; onPress: () => void }) {
  const { is_owner: isOwn, content, user_data, image_ids } = comment;
  // A bubble shows one picture at most, the first of the comment's ids.
  const picture = ImageUrl.getCommentImage(image_ids[0]);
  // For the user's own words both the role and the handler are dropped, so that they are not
  // announced as a button that does nothing.
  return (
    <Pressable
      role={isOwn ? undefined : 'button'}
      style={[styles.line, isOwn && styles.ownLine]}
      onPress={isOwn ? undefined : onPress}
    >
      <ThumbRoom />
      <Avatar picture={user_data.head_image_id} size={40} />
      <View style={[styles.bubble, isOwn && styles.ownBubble]}>
        {content ? <ZText style={threadStyles.text}>{content}</ZText> : null}
        {picture ? <Picture uri={picture} size={ScreenDimensions().width * 0.3} /> : null}
      </View>
    </Pressable>
  );
}

/**
 * `row-reverse` lays the same children out from the right, so own bubbles need no markup of their
 * own.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 10 },
  ownLine: { flexDirection: 'row-reverse' },
  bubble: {
    maxWidth: '72%',
    paddingHorizontal: 12,
    paddingVertical: 9,
    rowGap: 6,
    borderRadius: 8,
    backgroundColor: Colors.surface,
  },
  ownBubble: { backgroundColor: '#CFE7FF' },
  bar: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: Colors.surface },
});
