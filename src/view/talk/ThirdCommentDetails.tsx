/*
 * Shows one answer as the header of a list, the replies to it page by page below, and an input for
 * a further reply. The answer itself comes from the route params, while the replies are fetched by
 * its id. Sending and deleting both go through `changeThread`, and the list listens for
 * `threadChanged`. Tapping a reply makes its writer the addressee, which changes the placeholder
 * of the input and adds that user's id to the next request.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import type { AnswerParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import {
  AnswerData,
  type PoseAnswerData,
  ServicePoseQuestion,
} from '@/service/ServicePoseQuestion';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { useNewest } from '@/widget/useNewest';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { changeThread, threadChanged, threadPaging } from './thread/actions';
import { ThreadEntry, threadStyles } from './thread/ThreadEntry';
import { ThreadInput } from './thread/ThreadInput';
import { useVotes } from './thread/useVotes';

/**
 * Both halves come from the same 5: `page` turns an offset into the paging fields of the request,
 * and `lengths` is spread into the list's options. Change the number here and the two stay in
 * step.
 */
const { lengths, page } = threadPaging(5);

/**
 * A reply to '小明' with the content '好' reads '回复@小明: 好'; one that is addressed to nobody shows its
 * content alone.
 */
const wordsOf = ({ reply_for_user_nick_name: addressee, content }: PoseAnswerData) =>
  addressee ? `回复@${addressee}: ${content}` : content;

/** An answer with the replies under it. */
export default function ThirdCommentDetails({ route }: ScreenProps<Partial<AnswerParam>>) {
  // The params are laid over a fresh `AnswerData`, so a field the caller left out keeps its
  // default and the header can read it.
  const answer = { ...new AnswerData(), ...route.params };
  const answer_id = answer.id;
  useHeader({ title: ' ' });

  const service = new ServicePoseQuestion();
  const begin = useNewest();
  const { list, data } = usePagedList({
    async load(offset) {
      // Has to be taken before the request goes out, so that `isNewest` can tell after the wait
      // whether another load has begun meanwhile.
      const isNewest = begin();
      const reply = await service.callGetPoseAnswer({ answer_id, ...page(offset) });
      // Only a failing first page of a known answer raises the alert, and only from the newest
      // load. A failure at offset 5 raises none here, but its reply is still returned to the list.
      if (!reply.success && offset === 0 && answer_id && isNewest()) {
        showAlert('服务器繁忙，请稍后再试');
      }
      return reply;
    },
    idOf: ({ closely_id }) => closely_id,
    events: [threadChanged],
    ...lengths,
  });
  const [text, setText] = useState('');
  const [addressee, setAddressee] = useState<PoseAnswerData>();
  const input = useRef<TextInput>(null);
  // The answer comes from the route and not from the list, so its votes are kept without reference
  // to `data`; those of the replies are given it.
  const voteOnAnswer = useVotes();
  const voteOnReply = useVotes(data);

  const submit = async () => {
    if (!text) return toast('评论不能为空');
    // `reply_for_user_id` stays undefined until a reply has been tapped; the text then answers the
    // one who wrote the answer, as the placeholder '回复楼主' says.
    const request = { answer_id, content: text, reply_for_user_id: addressee?.user_id };
    const send = () => service.callInsertQuestionAnswerClosely(request);
    // The field is emptied only after success, so a failed attempt leaves the text there to be
    // sent again.
    if (await changeThread(send)) setText('');
  };

  const remove = (closely_id: string) =>
    changeThread(() => service.callDeleteClosely({ closely_id }), { done: '删除成功' });

  const address = (reply: PoseAnswerData) => {
    setAddressee(reply);
    input.current?.focus();
  };

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        ListHeaderComponent={
          <ThreadEntry
            picture={answer.head_image_id || (answer.image ?? '')}
            name={answer.user_nick_name || (answer.ask_user ?? '')}
            time={answer.time}
            text={answer.answer_content}
            vote={voteOnAnswer('answer_id', answer_id, answer)}
            style={threadStyles.head}
          />
        }
        renderItem={({ item }) => (
          <ThreadEntry
            picture={item.user_head_image_id}
            name={item.user_nick_name}
            time={item.create_time}
            text={wordsOf(item)}
            onPress={() => address(item)}
            onDelete={item.is_self && (() => remove(item.closely_id))}
            vote={voteOnReply('closely_id', item.closely_id, item)}
          />
        )}
        ItemSeparatorComponent={ZSplitLine}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        footerEmptyDataText="还没有人评论，快去抢沙发吧！"
      />
      <ThreadInput
        ref={input}
        placeholder={addressee ? `回复@${addressee.user_nick_name}` : '回复楼主'}
        emptiesOnFocus={Util.isIOSPlatform()}
        value={text}
        onChangeText={setText}
        onSubmit={submit}
      />
    </PageContainer>
  );
}
