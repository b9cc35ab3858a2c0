/*
 * Lists the threads of a board, each as a block with its title, the latest answer and buttons for
 * the details and for a reply. A thread comes in two shapes: one the user began is read from
 * `own`, one they only wrote in from `other`, and `is_owner` decides between them. Paging,
 * replying and opening the details are left to `board`, so the view is the same for either board.
 */
import { StyleSheet, View } from 'react-native';
import type { ResponseMessageData } from '@/service/records/messageBoards';
import { Button } from '@/widget/Button';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { threadChanged } from '../thread/actions';
import { threadStyles } from '../thread/ThreadEntry';
import { type Board, noMessages, page_size } from './boards';
import { ReplyButton, Words } from './parts';

/** The threads of a board that are the user's or hold words of theirs, each with its last exchange. */
export function MessageBoardList({ board }: { board: Board }) {
  const { list } = usePagedList({
    load: (skip_number) => board.list({ skip_number, page_size }),
    idOf: ({ id }) => id,
    events: [threadChanged],
    pageLength: page_size,
  });

  const renderRow = ({ item }: { item: ResponseMessageData }) => {
    const { id, is_owner: isOwner, owner_comment_data: own, reply_comment_data: other } = item;
    // From here on both shapes are handled alike: `latest` is the newest answer to the user's
    // thread, or the newest reply to their comment in somebody else's.
    const latest = isOwner ? own.recent_response : other.recent_reply;
    // The user's own threads have a count to go by; in the others a reply exists if its writer has
    // a name. With a count of 3 the block shows the latest answer and '还有2条回帖' for the rest, with
    // 1 no such note, and with 0 '还没人回复' and no reply button.
    const isAnswered = isOwner ? own.response_count > 0 : latest.reply_user.nick_name !== '';
    return (
      <Block style={threadStyles.block}>
        <View style={styles.head}>
          <ZText style={styles.title} numberOfLines={2}>
            {isOwner ? `${own.title} (我的)` : other.title}
          </ZText>
          {isOwner && own.response_count > 1 ? (
            <ZText style={TextStyles.note}>{`还有${own.response_count - 1}条回帖`}</ZText>
          ) : null}
          <Button
            kind="link"
            size="small"
            name="详情"
            onPress={() => board.gotoDetails({ id, isOwner })}
          />
        </View>
        <ZSplitLine />
        {isOwner ? null : (
          <ZText style={threadStyles.text}>
            {`我：${other.recent_comment.content}`}
            {isAnswered ? <ZText style={TextStyles.note}>{' >>'}</ZText> : null}
          </ZText>
        )}
        {isAnswered ? (
          <>
            <Words user={latest.reply_user} content={latest.content} />
            <ReplyButton send={(text) => board.reply(id, latest.id, text)} />
          </>
        ) : null}
        {isOwner && !isAnswered ? <ZText style={TextStyles.detail}>还没人回复</ZText> : null}
      </Block>
    );
  };

  return (
    <ZFlatList
      {...list}
      renderItem={renderRow}
      showsVerticalScrollIndicator={false}
      footerEmptyDataText={noMessages}
    />
  );
}

/**
 * `flex: 1` lets the title take the room that the note and the button leave, so they keep to the
 * right edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  title: { ...threadStyles.text, flex: 1, fontWeight: '600' },
});
