import { randomUUID } from 'node:crypto';
import { QuestionType } from '@/core/enumerations';
import { PushMessageType } from '@/core/pushMessages';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { thingOf } from './codeKinds';
import { messageBox } from './messageBox';
import { byNewest, nextTime } from './paging';
import { people } from './people';
import { things } from './things';

/** A question or a comment, an answer to one, or a reply to an answer. */
export interface Post {
  readonly id: string;
  readonly objectId: string;
  /** `QuestionType` */
  readonly type: number;
  readonly parent?: Post;
  readonly authorId: string;
  readonly isAnonymous?: boolean;
  /** Whom a reply speaks to. */
  readonly addresseeId?: string;
  text: string;
  readonly pictures: string[];
  readonly time: number;
  /** Who has found it useful. */
  readonly votes: Set<string>;
}

type Words = Pick<Post, 'authorId' | 'text' | 'isAnonymous' | 'addresseeId'> & {
  pictures?: string[];
};

export const Level = { thread: 0, answer: 1, reply: 2 } as const;

const levelOf = ({ parent }: Post): number => (parent ? levelOf(parent) + 1 : Level.thread);

const all = new Map<string, Post>();

const newestFirst = (keep: (post: Post) => boolean) =>
  [...all.values()].filter(keep).sort(byNewest);

/** A thing has one thread, whether a screen knows it by its own id or by its record's. */
const threadOf = (objectId: string) => things.byId(objectId)?.id ?? objectId;

const longestText = 2000;

/** Refuses what nobody could read. A picture speaks for itself. */
export function checkWords(text: string, pictures: string[] = []): void {
  if (!text.trim() && pictures.length === 0) throw new Refusal('内容不能为空');
  if (text.length > longestText) throw new Refusal(`最多输入${longestText}个字`);
}

function keep(fields: Words & Pick<Post, 'objectId' | 'type' | 'parent'>, time: number): Post {
  checkWords(fields.text, fields.pictures);
  const post = { pictures: [], ...fields, id: randomUUID(), time, votes: new Set<string>() };
  all.set(post.id, post);
  return post;
}

export const questions = {
  add: (fields: Words & Pick<Post, 'objectId' | 'type'>, time = nextTime()) =>
    keep({ ...fields, objectId: threadOf(fields.objectId) }, time),

  /** Writes under a post, without a word to anybody. */
  addUnder: (parent: Post, words: Words, time = nextTime()) =>
    keep({ ...words, parent, objectId: parent.objectId, type: parent.type }, time),

  /** Answers a thread, and tells whoever has begun it. */
  answer(thread: Post, words: Words): Post {
    const answer = questions.addUnder(thread, words);
    if (thread.authorId === words.authorId) return answer;
    messageBox.send(thread.authorId, {
      title: thread.type === QuestionType.question ? '您的提问有了新回答' : '您的评论有了新回复',
      text: answer.text,
      type: PushMessageType.MessageType_QuestionReplied,
      data: { question_id: thread.id, question_type: thread.type },
    });
    return answer;
  },

  byId: (id: string) => all.get(id),

  find(id: string, level: number): Post {
    const post = all.get(id);
    if (!post || levelOf(post) !== level) throw new Refusal('该内容不存在或已被删除');
    return post;
  },

  /** The same for its author alone. */
  own(personId: string, id: string, level: number): Post {
    const post = questions.find(id, level);
    if (post.authorId !== personId) throw new Refusal('只能修改或删除自己发表的内容');
    return post;
  },

  /** With all that stands under it. */
  remove(post: Post): void {
    for (const child of questions.under(post)) questions.remove(child);
    all.delete(post.id);
  },

  /** The threads of something. Like the two below, the newest first. */
  on: (objectId: string, type: number) =>
    newestFirst(
      (post) => !post.parent && post.objectId === threadOf(objectId) && post.type === type,
    ),
  begunBy: (personId: string, type: number) =>
    newestFirst((post) => !post.parent && post.authorId === personId && post.type === type),
  under: (parent: Post) => newestFirst((post) => post.parent === parent),

  /** The answer with the most votes; among equals, the newest. */
  bestUnder: (thread: Post) =>
    questions.under(thread).sort((one, other) => other.votes.size - one.votes.size)[0],
};

interface PostOrder {
  /** By id or phone number. */
  author: string;
  text: string;
}

const wordsOf = ({ author, text }: PostOrder) => ({ authorId: people.named(author).id, text });

addControls({
  /** A person comments on the thing behind a code, or writes there with another `QuestionType`. */
  comment: (order: PostOrder & { code: string; type?: number }) =>
    questions.add({
      ...wordsOf(order),
      objectId: thingOf(order.code).id,
      type: order.type ?? QuestionType.comment,
    }).id,

  /** A person answers a thread, or replies to an answer. */
  answer(order: PostOrder & { to: string }) {
    const post = all.get(order.to);
    if (!post) throw new Error(`there is no post ${order.to}`);
    return (post.parent ? questions.addUnder : questions.answer)(post, wordsOf(order)).id;
  },
});
