/*
 * Draws the entries of a thread and the marked lines of questions and answers. `ThreadEntry`
 * combines an `Author` line, the text and a row of `Action` buttons, and leaves out each action it
 * was not given. It keeps no state: votes, counts and handlers come from the caller. The shared
 * `threadStyles` are exported, so that screens which build their own blocks look the same.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Avatar } from '@/widget/people/Avatar';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { PressRow } from '@/widget/row/PressRow';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { Vote } from './useVotes';

interface AuthorProps {
  picture: string;
  name: string;
  time?: string;
  /**
   * Makes the picture a button; without it the picture is plain and takes no touch.
   */
  onOpenAuthor?: () => void;
}

export function Author({ picture, name, time, onOpenAuthor }: AuthorProps) {
  // Built once, because both branches below show the same picture and differ only in what
  // surrounds it.
  const head = <Avatar picture={picture} size={30} style={styles.head} />;
  return (
    <View style={styles.author}>
      {onOpenAuthor ? (
        <Pressable role="button" accessibilityLabel={`${name}的头像`} onPress={onOpenAuthor}>
          <ThumbRoom />
          {head}
        </Pressable>
      ) : (
        head
      )}
      <ZText style={styles.name} numberOfLines={1}>
        {name}
      </ZText>
      {time ? <ZText style={TextStyles.note}>{time}</ZText> : null}
    </View>
  );
}

interface ActionProps {
  icon: ImageSourcePropType;
  text: string | number;
  label: string;
  onPress?: () => void;
}

/**
 * Without `onPress` the action is still drawn but disabled, so a reply count can stand as a mere
 * number.
 */
const Action = ({ icon, text, label, onPress }: ActionProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    disabled={!onPress}
    style={styles.action}
    onPress={onPress}
  >
    <ThumbRoom />
    <Image source={icon} accessible={false} resizeMode="contain" style={styles.icon} />
    <ZText style={TextStyles.note}>{text}</ZText>
  </Pressable>
);

/**
 * `false` is accepted beside a missing value, so that a caller can write a condition in place, as
 * in `item.is_self && (() => remove(item.closely_id))`.
 */
interface ThreadEntryProps extends AuthorProps {
  text: string;
  onPress?: () => void;
  /** Given for the user's own entries. */
  onDelete?: false | (() => void);
  /**
   * A missing `votes_number` shows '赞' in place of a number, while 0 is shown as 0. The label for
   * a vote already given with 3 votes is '已赞 3'; without a number the trailing space is trimmed
   * off.
   */
  vote?: false | Vote;
  replies?: false | { count: number; onPress?: () => void };
  style?: StyleProp<ViewStyle>;
  /** Stands below the text. */
  children?: ReactNode;
}

/** A comment, an answer or a reply: who wrote it, what it says, and what can be done with it. */
export function ThreadEntry(props: ThreadEntryProps) {
  // What is not named here goes on to `Author`, so a new prop of the entry itself has to be added
  // to this list. The caller's `style` comes after the entry's own and wins where both set the
  // same thing.
  const { text, onPress, onDelete, vote, replies, style, children, ...author } = props;
  return (
    <PressRow holdsControl onPress={onPress} style={[styles.entry, style]}>
      <Author {...author} />
      <View style={styles.body}>
        {/* A browser gives a touch to the nearest control, which else would be "删除". */}
        <ZText onPress={onPress} style={styles.text}>
          {text}
        </ZText>
        {children}
        <View style={styles.actions}>
          {onDelete ? (
            <Action icon={ExploreImages.childDelete} text="删除" label="删除" onPress={onDelete} />
          ) : null}
          {vote ? (
            <Action
              icon={vote.is_useful ? ExploreImages.childlikeUse : ExploreImages.childlike}
              text={vote.votes_number ?? '赞'}
              label={`${vote.is_useful ? '已赞' : '赞'} ${vote.votes_number ?? ''}`.trim()}
              onPress={vote.toggleUseful}
            />
          ) : null}
          {replies ? (
            <Action
              icon={ExploreImages.childcomment}
              text={replies.count}
              label={`${replies.count}条回复`}
              onPress={replies.onPress}
            />
          ) : null}
        </View>
      </View>
    </PressRow>
  );
}

interface MarkedTextProps {
  isAnswer?: boolean;
  isLarge?: boolean;
  children: string;
}

/** A question or its best answer, behind the mark that says which it is. */
export const MarkedText = ({ isAnswer, isLarge, children }: MarkedTextProps) => (
  <View style={styles.marked}>
    <ZText style={[styles.mark, isAnswer && styles.answerMark]}>{isAnswer ? '答' : '问'}</ZText>
    <ZText
      style={[styles.markedText, !isAnswer && styles.question, isLarge && TextStyles.heading]}
      numberOfLines={isAnswer ? 3 : undefined}
    >
      {children}
    </ZText>
  </View>
);

/**
 * Must stand before `styles`, which reads it while the module loads.
 */
export const threadStyles = StyleSheet.create({
  /** What a screen is about, set apart from what was written under it. */
  head: { borderBottomWidth: 10, borderBottomColor: Colors.ground },
  block: { flexDirection: 'column', alignItems: 'stretch', padding: 15, rowGap: 10 },
  text: { ...TextStyles.body, lineHeight: 22 },
});

/**
 * The body's margin of 40 is also the picture's 30 plus the gap of 10, so the text begins right
 * under the name. A change of the picture's size touches three places: `size`, this margin and the
 * radius of 15, which is half the size and makes the picture round.
 */
const styles = StyleSheet.create({
  entry: { ...threadStyles.block, rowGap: 4 },
  author: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  head: { borderRadius: 15 },
  name: { ...TextStyles.detail, flex: 1 },
  // As wide as the room around an action, which would else lie over the text.
  body: { marginLeft: 40, rowGap: 13 },
  text: threadStyles.text,
  actions: { flexDirection: 'row', justifyContent: 'flex-end', columnGap: 24 },
  action: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  icon: { width: 18, height: 18 },
  marked: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 10 },
  mark: {
    width: 20,
    marginTop: 1,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.surface,
    backgroundColor: Colors.red,
  },
  answerMark: { backgroundColor: Colors.amber },
  markedText: { ...threadStyles.text, flex: 1, minWidth: 0 },
  question: { fontWeight: '600' },
});
