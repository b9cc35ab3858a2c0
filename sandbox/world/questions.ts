import { randomUUID } from 'node:crypto';
import { QuestionType } from '@/core/enumerations';
import { addControls } from '../control';
import { nextTime } from '../paging';
import { thingOf } from './codeKinds';
import { people } from './people';
import { things } from './things';

/** A question or a comment that somebody has written about something. */
interface Question {
  readonly id: string;
  readonly objectId: string;
  /** `QuestionType` */
  readonly type: number;
  readonly authorId: string;
  readonly text: string;
  readonly time: number;
}

const all: Question[] = [];

/** A thing has one thread, whether a screen knows it by its own id or by its record's. */
const threadOf = (objectId: string) => things.byId(objectId)?.id ?? objectId;

export const questions = {
  add({ objectId, ...fields }: Omit<Question, 'id' | 'time'>, time = nextTime()): Question {
    const question = { ...fields, id: randomUUID(), objectId: threadOf(objectId), time };
    all.push(question);
    return question;
  },

  /** The newest first. */
  on: (objectId: string, type: number) =>
    all
      .filter((question) => question.objectId === threadOf(objectId) && question.type === type)
      .sort((one, other) => other.time - one.time),
};

addControls({
  /** A person, named by id or phone number, comments on the thing behind a code. */
  comment: ({ author, code, text }: { author: string; code: string; text: string }) =>
    questions.add({
      objectId: thingOf(code).id,
      type: QuestionType.comment,
      authorId: people.named(author).id,
      text,
    }).id,
});
