/*
 * Shows a single thread page by page, with its title on top and one block for each exchange.
 * Loading and replying go through `board`, so the same view serves either board. Within a block
 * the user's own comments are indented behind '我:' and those of others carry their author. The
 * button below them answers the last comment, and the list listens for `threadChanged`, the event
 * of the thread actions.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageData } from '@/service/records/messageBoards';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { threadChanged } from '../thread/actions';
import { threadStyles } from '../thread/ThreadEntry';
import { type Board, noMessages, page_size } from './boards';
import { ReplyButton, Words } from './parts';

/** One thread of a board, with all its exchanges. */
export function MessageBoardDetail({ board, id = '' }: { board: Board; id?: string }) {
  useHeader({ title: '留言详情' });
  const { list, data } = usePagedList({
    // The list's offset is passed on as `skip_number`. The `page_size` asked for here and the
    // `pageLength` below must be the same number.
    load: (skip_number: number) => board.detail(id, { skip_number, page_size }),
    rowsOf: ({ message_datas }) => message_datas,
    // An exchange is known by its first comment, so one that is added at the end leaves its id
    // unchanged. Without comments the id is an empty string.
    idOf: ({ comment_datas }: MessageData) => comment_datas[0]?.id ?? '',
    events: [threadChanged],
    pageLength: page_size,
  });

  const renderExchange = ({ item: { comment_datas: comments } }: { item: MessageData }) => {
    const last = comments.at(-1);
    // An exchange without comments is left out, since there would be nothing to show and no
    // comment to answer.
    if (!last) return null;
    return (
      <Block style={threadStyles.block}>
        {comments.map(({ id, is_owner, content, user_data }) =>
          is_owner ? (
            <View key={id} style={styles.own}>
              <ZText style={TextStyles.detail}>我:</ZText>
              <ZText style={threadStyles.text}>{content}</ZText>
            </View>
          ) : (
            <Words key={id} user={user_data} content={content} />
          ),
        )}
        <ReplyButton send={(text) => board.reply(id, last.id, text)} />
      </Block>
    );
  };

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        ListHeaderComponent={data && <ZText style={styles.title}>{data.title}</ZText>}
        renderItem={renderExchange}
        showsVerticalScrollIndicator={false}
        footerEmptyDataText={noMessages}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  title: { ...TextStyles.heading, padding: 15, lineHeight: 24, backgroundColor: Colors.surface },
  own: { marginLeft: 40, padding: 10, borderRadius: 6, backgroundColor: Colors.brandTint },
});
