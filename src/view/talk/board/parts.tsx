/*
 * Supplies the pieces that the list and the detail view of a board share: the words of another
 * user under their author, and the button for a reply. The button opens the reply box and passes
 * the text on through `changeThread`; the caller's `send` settles whom it answers.
 */
import { StyleSheet, View } from 'react-native';
import type { UserData } from '@/service/records/messageBoards';
import { Button } from '@/widget/Button';
import type { Outcome } from '@/widget/form/submitOnce';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { popReplyBox } from '../ReplyInputBar';
import { changeThread } from '../thread/actions';
import { Author, threadStyles } from '../thread/ThreadEntry';

/** What somebody else has written on a board. */
export const Words = ({ user, content }: { user: UserData; content: string }) => (
  <View>
    <Author picture={user.head_image_id} name={user.nick_name} />
    <ZText style={styles.words}>{content}</ZText>
  </View>
);

/**
 * `send` is wrapped in a function, so the request starts when `changeThread` calls it and not
 * before.
 */
export const ReplyButton = ({ send }: { send: (text: string) => Promise<Outcome> }) => (
  <>
    <ZSplitLine />
    <Button
      kind="outline"
      size="small"
      name="回帖"
      style={styles.reply}
      onPress={() => popReplyBox((text) => changeThread(() => send(text)))}
    />
  </>
);

const styles = StyleSheet.create({
  words: { ...threadStyles.text, marginLeft: 40 },
  reply: { alignSelf: 'flex-end' },
});
