/*
 * Shows one thread, a question or a comment, with its entries below and an input at the bottom.
 * `requestType` chooses between the two looks and decides what a press on an entry does. The first
 * piece of data gives the head and each page adds rows. Sending and deleting both go through
 * `changeThread`, while votes are kept by `useVotes`, whose state is read for the head as well as
 * for the rows.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { QuestionType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { QuestionParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type AnswerData,
  type QuestionData,
  ServicePoseQuestion,
} from '@/service/ServicePoseQuestion';
import { choose } from '@/widget/dialog/choose';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import {
  changeThread,
  openAuthor,
  reportEntry,
  threadChanged,
  threadPaging,
} from './thread/actions';
import { MarkedText, ThreadEntry, threadStyles } from './thread/ThreadEntry';
import { ThreadInput } from './thread/ThreadInput';
import { useVotes } from './thread/useVotes';

/**
 * Made once for the module from a page length of 10: `page` turns an offset into the request's
 * paging fields, and `lengths` tells the list the matching sizes.
 */
const { lengths, page } = threadPaging(10);

/** A question with its answers, or a comment with its replies. */
export default function ChildCommentDetails({ route }: ScreenProps<Partial<QuestionParam>>) {
  const { questionId: question_id = '', requestType } = route.params;
  // Any other type, a missing one included, is treated as a comment.
  const isQuestion = requestType === QuestionType.question;
  const isIos = Util.isIOSPlatform();
  useHeader({ title: ' ' });

  const service = new ServicePoseQuestion();
  const { list, rows, data } = usePagedList({
    load: (offset: number) =>
      service.callGetAskAnswerByQuestionId({ question_id, ...page(offset) }),
    rowsOf: ({ answer_list }) => answer_list,
    idOf: ({ id }: AnswerData) => id,
    // A push may lead here while another thread is open.
    keys: [question_id],
    events: [threadChanged],
    ...lengths,
  });
  const [text, setText] = useState('');
  // Given the loaded data, this returns a function that yields the vote state of one item, named
  // by its id field and its id.
  const voteOn = useVotes(data);

  // An empty text stops at a toast and sends nothing. The input is cleared after a success alone,
  // so a failed comment stays there to be sent again.
  const submit = async () => {
    if (!text) return toast('评论不能为空');
    const send = () => service.callPutAskAnswer({ question_id, put_answer: text });
    if (await changeThread(send)) setText('');
  };

  const remove = (answer_id: string) =>
    changeThread(() => service.callDeleteAnswer({ answer_id }), { done: '删除成功' });

  // Offers a single choice, headed by the author's name and words. Dismissing it gives nothing
  // truthy, so no report is started.
  const offer = async ({ id, user_nick_name: name, answer_content: words }: AnswerData) => {
    if (await choose(['举报'], String, `${name} : ${words}`)) reportEntry(id, name, words);
  };

  // A question's head shows the time of the last answer once there are rows, and its own creation
  // time until then. A comment's head is an ordinary entry that can be voted on, with a reply
  // count that opens nothing, since its replies are already below.
  const renderHead = (thread: QuestionData) =>
    isQuestion ? (
      <View style={[threadStyles.block, threadStyles.head]}>
        <MarkedText isLarge>{thread.title}</MarkedText>
        <ZText style={TextStyles.note}>
          {rows.length > 0 ? `更新于${thread.last_answer_time}` : `提问时间:${thread.create_time}`}
        </ZText>
      </View>
    ) : (
      <ThreadEntry
        picture={thread.head_image_id}
        name={thread.user_nick_name}
        time={thread.create_time}
        text={thread.title}
        onOpenAuthor={() => openAuthor(question_id)}
        vote={voteOn('question_id', question_id, thread)}
        replies={{ count: thread.answer_count }}
        style={threadStyles.head}
      />
    );

  // Under a question, a press on an entry opens its own replies; under a comment, it offers to
  // report the entry. The link to the author exists just under a comment, and the delete action
  // just where `is_self` is truthy.
  const renderEntry = ({ item }: { item: AnswerData }) => {
    const vote = voteOn('answer_id', item.id, item);
    // The next page receives these two values on top of the item's own, so it starts from the vote
    // as it stands here rather than as it was loaded. A missing count becomes 0.
    const { is_useful, votes_number = 0 } = vote;
    const open = () =>
      NavigationService.gotoThirdCommentDetailsPage({ ...item, is_useful, votes_number });
    return (
      <ThreadEntry
        picture={item.head_image_id}
        name={item.user_nick_name}
        time={item.time}
        text={item.answer_content}
        onOpenAuthor={isQuestion ? undefined : () => openAuthor(item.id)}
        onPress={isQuestion ? open : () => offer(item)}
        onDelete={item.is_self && (() => remove(item.id))}
        vote={vote}
        replies={isQuestion && { count: item.answer_count, onPress: open }}
      />
    );
  };

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        ListHeaderComponent={data && renderHead(data.question)}
        renderItem={renderEntry}
        ItemSeparatorComponent={ZSplitLine}
        showsVerticalScrollIndicator={false}
        footerEmptyDataText="还没有人评论，快去抢沙发吧！"
      />
      <ThreadInput
        placeholder={isIos ? '请输入您的评论' : '请输入你的评论'}
        emptiesOnFocus={isIos}
        value={text}
        onChangeText={setText}
        onSubmit={submit}
      />
    </PageContainer>
  );
}
