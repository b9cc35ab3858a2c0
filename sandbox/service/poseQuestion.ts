/*
 * Handles questions about scanned things and the private message boards that share the same
 * service. Questions form three levels of Post, thread, answer and reply, and each lookup names
 * the level it expects. Read methods cut a page first and then build records from the shared
 * helpers, which add the viewer's own standing and hide anonymous authors. Messages live apart in
 * bottles and carWalls; PutQuestion picks the store by type, InsertQuestionAnswerClosely by id.
 * Loading the module also registers comments as a way to reach a stranger.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { DataSourceType, FriendSourceType, QuestionType } from '@/core/enumerations';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { Refusal } from '../refusal';
import { boardDetail, boardEntries, nameless, shownAs } from '../replies/boardRecords';
import { serve } from '../serve';
import { bottles, carWalls } from '../world/boards';
import { slicePage } from '../world/paging';
import { type Person, people } from '../world/people';
import { checkWords, Level, type Post, questions } from '../world/questions';
import { addStrangerSource } from '../world/strangers';
import { things } from '../world/things';
import { keepPictures, ownPictures } from '../world/uploads';

// Gives personBehind the author of a comment. An anonymous post yields undefined just like a
// missing one, so the lookup does not reveal who wrote it.
addStrangerSource(FriendSourceType.Comment, (id) => {
  const post = questions.byId(id);
  return post?.isAnonymous ? undefined : post?.authorId;
});

/**
 * Names and pictures of authors have to come from here: calling shownAs on authorId directly would
 * expose an anonymous one.
 */
const authorOf = (post: Post) => (post.isAnonymous ? nameless : shownAs(post.authorId));

/**
 * Half of this depends on the viewer: the same post gives is_self to its author and is_useful to
 * those who voted for it. The votes are a set of user ids, so its size counts persons.
 */
const standing = (post: Post, viewer: Person) => ({
  votes_number: post.votes.size,
  answer_count: questions.under(post).length,
  is_self: post.authorId === viewer.id,
  is_useful: post.votes.has(viewer.id),
});

function lastAnswerTime(thread: Post): string {
  // Takes the first entry as the latest, and so relies on questions.under listing the newest
  // first. A thread without answers gets an empty text.
  const [last] = questions.under(thread);
  return last ? getFormatDateStr(last.time) : '';
}

/**
 * Leaves the author out, because the callers send name and picture under different field names.
 */
const answerOf = (answer: Post, viewer: Person) => ({
  ...standing(answer, viewer),
  id: answer.id,
  answer_content: answer.text,
  time: getFormatDateStr(answer.time),
});

function bestAnswerOf(thread: Post, viewer: Person) {
  const best = questions.bestUnder(thread);
  // Without answers the client gets an empty object, not a missing field.
  if (!best) return {};
  const { nick_name, head_image_id } = authorOf(best);
  return { ...answerOf(best, viewer), ask_user: nick_name, image: head_image_id };
}

/** Anybody may talk of a scanned thing. A market comment comes only from a buyer's evaluation. */
function checkSubject(objectId: string, type: number): void {
  // The thing itself is not needed; the lookup is there to refuse an id that belongs to none.
  if (type === QuestionType.question || type === QuestionType.comment) things.find(objectId);
  else if (type === QuestionType.market) throw new Refusal('购买后才能评价');
  else throw new Refusal('评论的对象不存在');
}

export default serve(ServicePoseQuestion, {
  UploadImage: keepPictures,

  GetQuestionCount: ({ request }) =>
    questions.on(request.common_object_id, request.question_type).length,

  GetPoseQuestion: ({ user, request }) =>
    slicePage(questions.on(request.common_object_id, request.question_type), request).map(
      (thread) => ({
        ...standing(thread, user),
        id: thread.id,
        user_head: authorOf(thread).head_image_id,
        question: thread.text,
        question_owner: authorOf(thread).nick_name,
        put_time: getFormatDateStr(thread.time),
        upload_image_id: thread.pictures,
        last_answer_time: lastAnswerTime(thread),
        most_vote_number_ask_answer: bestAnswerOf(thread, user),
      }),
    ),

  PutQuestion({ user, request }) {
    const { common_object_id: objectId, question_type: type, put_question: text } = request;
    // Has to come before checkSubject, which refuses this type. A message has no subject, so its
    // object id and pictures are not read.
    if (type === QuestionType.message) return void bottles.add(user.id, text);
    checkSubject(objectId, type);
    // Runs before the question is added, so a picture the user does not own leaves no half-made
    // question behind.
    const pictures = ownPictures(user.id, request.upload_images_ids);
    const isAnonymous = request.is_anonymous;
    questions.add({ objectId, type, authorId: user.id, text, pictures, isAnonymous });
  },

  GetAskAnswerByQuestionId({ user, request }) {
    const thread = questions.find(request.question_id, Level.thread);
    const by = (post: Post) => {
      const { nick_name, head_image_id } = authorOf(post);
      return { user_nick_name: nick_name, head_image_id };
    };
    // The record of the question goes out without is_self, while each answer keeps its own through
    // answerOf. Paging applies to the answers alone.
    const { is_self, ...counts } = standing(thread, user);
    return {
      question: {
        ...counts,
        ...by(thread),
        title: thread.text,
        create_time: getFormatDateStr(thread.time),
        last_answer_time: lastAnswerTime(thread),
      },
      answer_list: slicePage(questions.under(thread), request).map((answer) => ({
        ...answerOf(answer, user),
        ...by(answer),
      })),
    };
  },

  PutAskAnswer({ user, request: { question_id, put_answer, is_anonymous } }) {
    const words = { authorId: user.id, text: put_answer, isAnonymous: is_anonymous };
    // Asking for the thread level keeps an answer from being hung under another answer or a reply.
    questions.answer(questions.find(question_id, Level.thread), words);
  },

  UpdateAskAnswer({ user, request }) {
    // The text is written straight into the post below, so the words must be checked here first.
    checkWords(request.put_answer);
    questions.own(user.id, request.answer_id, Level.answer).text = request.put_answer;
  },

  GetPoseAnswer: ({ user, request }) =>
    slicePage(questions.under(questions.find(request.answer_id, Level.answer)), request).map(
      (reply) => {
        // Only a reply directed at somebody has an addressee; for the others both reply_for fields
        // stay undefined.
        const addressee = reply.addresseeId ? shownAs(reply.addresseeId) : undefined;
        return {
          closely_id: reply.id,
          user_id: reply.authorId,
          user_nick_name: authorOf(reply).nick_name,
          user_head_image_id: authorOf(reply).head_image_id,
          reply_for_user_nick_name: addressee?.nick_name,
          reply_for_user_head_image_id: addressee?.head_image_id,
          content: reply.text,
          create_time: getFormatDateStr(reply.time),
          is_self: reply.authorId === user.id,
          is_useful: reply.votes.has(user.id),
        };
      },
    ),

  InsertQuestionAnswerClosely({ user, request }) {
    const { answer_id, reply_for_user_id, content } = request;
    const pictures = ownPictures(user.id, request.upload_image_ids);
    // The same request serves bottles and answers, and the id tells which. This has to be settled
    // before the person lookup below, because for a bottle reply_for_user_id names the entry being
    // answered and not a person.
    if (bottles.has(answer_id)) {
      const bottle = bottles.find(user.id, answer_id);
      return void bottle.write(user.id, content, { pictures, after: reply_for_user_id });
    }
    // An empty id passes through without a lookup, as a reply need not address anybody; any other
    // must belong to a known person.
    const addresseeId = reply_for_user_id && people.find(reply_for_user_id).id;
    const words = { authorId: user.id, text: content, pictures, addresseeId };
    questions.addUnder(questions.find(answer_id, Level.answer), words);
  },

  // Here and in the two methods below, own yields the post only to its author and only at the
  // named level, so remove is not reached otherwise.
  DeleteQuestion: ({ user, request }) =>
    questions.remove(questions.own(user.id, request.question_id, Level.thread)),
  DeleteAnswer: ({ user, request }) =>
    questions.remove(questions.own(user.id, request.answer_id, Level.answer)),
  DeleteClosely: ({ user, request }) =>
    questions.remove(questions.own(user.id, request.closely_id, Level.reply)),

  PutOrCancelQuestionOrAnswerUseful({ user, request }) {
    const ids = [request.question_id, request.answer_id, request.closely_id];
    // The position of the first filled id doubles as the level, so the ids must stand in the order
    // of Level. With only answer_id set the index is 1, the level of answers. If several are set,
    // the first one counts.
    const level = ids.findIndex(Boolean);
    const { votes } = questions.find(ids[level] ?? '', level);
    // On a set, a repeated vote or a repeated cancel changes nothing.
    if (request.is_cancel) votes.delete(user.id);
    else votes.add(user.id);
  },

  GetUserPoseQuestion({ user, request }) {
    const { scanner_types, start_time, skip_number, limit } = request;
    // The end is the phone's own now, by its clock and in its zone: it would hide what was just asked.
    const asked = questions.begunBy(user.id, request.question_type).flatMap((thread) => {
      const thing = things.byId(thread.objectId);
      const isWanted = thing && scanner_types.includes(thing.kind);
      // The times are compared as text, which gives the right order only while both are written in
      // the same format, largest unit first and padded. Threads whose thing is gone or of another
      // kind drop out here too.
      return isWanted && getFormatDateStr(thread.time) >= start_time ? [{ thread, thing }] : [];
    });
    // Cut after the filtering, so skip_number counts wanted questions only.
    return slicePage(asked, { skip_number, page_size: limit }).map(({ thread, thing }) => ({
      question_data: {
        id: thread.id,
        title: thread.text,
        create_time: getFormatDateStr(thread.time),
        answer_count: questions.under(thread).length,
      },
      most_vote_number_ask_answer: bestAnswerOf(thread, user),
      good_data: {
        name: thing.title || thing.code,
        image_id: thing.picture,
        type: thing.kind,
        is_self: thing.source === DataSourceType.DataSourceType_From_UserUpdate,
      },
    }));
  },

  GetNotReadNewestByType({ user }) {
    const bottle = bottles.nextFor(user.id);
    if (!bottle) throw new Refusal('暂时没有新的留言');
    // This read changes the world: the user becomes a finder of the bottle, and so one of those
    // who may open it later.
    bottle.finders.add(user.id);
    return { main_comment: { id: bottle.id, content: bottle.title } };
  },

  // Bottles and car walls differ in how they are found, but share the builders for lists and
  // details.
  GetMineMessage: ({ user, request }) => boardEntries(bottles.of(user.id), user.id, request),
  GetMineMessageDetail: ({ user, request }) =>
    boardDetail(bottles.find(user.id, request.question_id), user.id, request),

  GetMineCarBrandMessage: ({ user, request }) =>
    boardEntries(carWalls.of(user.id), user.id, request),
  GetMineCarBrandMessageDetail: ({ user, request }) =>
    boardDetail(carWalls.find(request.common_car_brand_id), user.id, request),

  AddCarBrandOwnerPrivateWord({ user, request }) {
    // Ownership of the pictures is settled before anything is left on the wall.
    const pictures = ownPictures(user.id, request.upload_image_ids);
    carWalls.leave(user.id, request.car_brand_common_id, request.content, pictures);
  },

  ReplyPrivateWord({ user, request }) {
    const pictures = ownPictures(user.id, request.upload_image_ids);
    carWalls.answer(user.id, request.question_id, request.content, pictures);
  },
});
