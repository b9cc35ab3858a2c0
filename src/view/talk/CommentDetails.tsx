/*
 * Shows one thread about a thing, in three forms that `questionType` selects: questions, comments
 * or market opinions. `subject` names the thread for reading as well as posting, and the paged
 * list listens for `threadChanged`. Posting, deleting and replying go through `changeThread`. The
 * box at the bottom offers to keep unsent words as a draft under the object's id, and a successful
 * post drops that draft.
 */
import { useEffect, useState } from 'react';
import { QuestionType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { CommentDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type ResponsePoseCommentData, ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { choose } from '@/widget/dialog/choose';
import { confirmLeave, useLeaveCheck } from '@/widget/form/confirmLeave';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { popReplyBox } from './ReplyInputBar';
import {
  changeThread,
  openAuthor,
  reportEntry,
  threadChanged,
  threadPaging,
} from './thread/actions';
import { CommentDraftStore } from './thread/CommentDraftStore';
import { ThreadEntry } from './thread/ThreadEntry';
import { ThreadInput } from './thread/ThreadInput';
import { CommentExtras, QuestionRow } from './thread/ThreadRows';
import { useVotes } from './thread/useVotes';

/**
 * The list's lengths and the paging part of its requests come from the same 10, so the two cannot
 * drift apart.
 */
const { lengths, page } = threadPaging(10);
const failure = '提交失败，请稍后重试';
/**
 * A failing draft store is logged and nothing more: the box works on without a draft.
 */
const warn = (error: unknown) => console.warn('草稿不可用：', error);

/** The text of the input box. Whoever leaves with a new one is offered to keep it. */
function useUnsentText(objectId: string) {
  const [text, setText] = useState('');
  // The draft as the store is believed to hold it; the leave check compares `text` with it.
  const [saved, setSaved] = useState('');
  useEffect(() => {
    CommentDraftStore.getQuestionData(objectId).then((found) => {
      setSaved(found);
      // Reading takes time, so words typed meanwhile win over the draft. With "a" typed and "b"
      // found, `text` stays "a" while `saved` becomes "b", and leaving then asks.
      setText((typed) => typed || found);
    }, warn);
  }, [objectId]);

  const save = () => CommentDraftStore.setQuestionData(objectId, text);
  // An empty box, or one that still equals the stored draft, lets the user go unasked.
  useLeaveCheck(text !== '' && text !== saved && confirmLeave(save, { title: '您有未提交的内容' }));

  const forget = () => {
    setText('');
    // If the old value stayed here, typing the same words again would count as saved although the
    // draft is being removed.
    setSaved('');
    CommentDraftStore.removeQuestionData(objectId).catch(warn);
  };
  return { text, setText, forget };
}

/** The questions or the comments on a thing, or what buyers have said of a card on the market. */
export default function CommentDetails({ route }: ScreenProps<Partial<CommentDetailsParam>>) {
  const { objectId = '', objectType = 0, questionType = QuestionType.comment } = route.params;
  const isQuestion = questionType === QuestionType.question;
  const isMarket = questionType === QuestionType.market;
  useHeader({ title: isQuestion ? '问问' : '评论' });

  const service = new ServicePoseQuestion();
  // Market opinions are requested with type 0, whatever `objectType` the opener passed.
  const subject = {
    common_object_id: objectId,
    common_object_type: isMarket ? 0 : objectType,
    question_type: questionType,
  };
  const { list, data, reload } = usePagedList({
    load: (offset) => service.callGetPoseQuestion({ ...subject, ...page(offset) }),
    idOf: ({ id }) => id,
    events: [threadChanged],
    ...lengths,
  });
  const { text, setText, forget } = useUnsentText(objectId);
  const voteOn = useVotes(data);

  const submit = async () => {
    // An empty submission posts nothing, but still refreshes the list.
    if (!text) {
      toast('评论不能为空');
      return reload();
    }
    const send = () => service.callPutQuestion({ ...subject, put_question: text });
    // A failed post leaves the text in the box for another try.
    if (await changeThread(send, { failure })) forget();
  };

  const remove = (question_id: string) =>
    changeThread(() => service.callDeleteQuestion({ question_id }), {
      done: '删除成功',
      failure: '删除失败',
    });

  const open = (questionId: string) =>
    NavigationService.gotoChildCommentDetails({ questionId, requestType: questionType });

  const offer = async ({ id, question_owner, question }: ResponsePoseCommentData) => {
    const action = await choose(['回复', '举报'], String, `${question_owner}:${question}`);
    if (action === '举报') reportEntry(id, question_owner, question);
    // Whatever is not a reply ends here, also after a report has been started above.
    if (action !== '回复') return;
    // The bar awaits the result of `changeThread`, and keeps the words for another try if it is
    // false.
    popReplyBox((words) =>
      changeThread(() => service.callPutAskAnswer({ question_id: id, put_answer: words }), {
        done: '回复成功',
        failure,
        next: () => open(id),
      }),
    );
  };

  const renderRow = ({ item }: { item: ResponsePoseCommentData }) => {
    const onOpen = () => open(item.id);
    // Questions have a row of their own. Market opinions share `ThreadEntry` with comments, but
    // without pressing, votes or replies; deleting depends on `is_self` alone.
    if (isQuestion) return <QuestionRow row={item} onOpen={onOpen} />;
    return (
      <ThreadEntry
        picture={item.user_head}
        name={item.question_owner}
        time={item.put_time}
        text={item.question}
        onOpenAuthor={() => openAuthor(item.id)}
        onPress={isMarket ? undefined : () => offer(item)}
        onDelete={item.is_self && (() => remove(item.id))}
        vote={!isMarket && voteOn('question_id', item.id, item)}
        replies={!isMarket && { count: item.answer_count, onPress: onOpen }}
      >
        <CommentExtras row={item} onOpen={onOpen} />
      </ThreadEntry>
    );
  };

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        renderItem={renderRow}
        ItemSeparatorComponent={ZSplitLine}
        showsVerticalScrollIndicator={false}
        footerEmptyDataText={
          isQuestion ? '还没有人提问哦，快去提问吧！' : '还没有评论，快去抢沙发吧！'
        }
      />
      {isMarket ? null : (
        <ThreadInput
          placeholder="发表你的评论"
          value={text}
          onChangeText={setText}
          onSubmit={submit}
        />
      )}
    </PageContainer>
  );
}
