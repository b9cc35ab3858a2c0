/*
 * Turns boards with their talks and words into reply rows for one viewer. The list and the detail
 * both take their talks from talksFor, which is given the viewer, and both name authors through
 * authorOf, so an anonymous board hides names in either.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import type { Board, Word } from '../world/boards';
import { byNewest, type PageRequest, slicePage } from '../world/paging';
import { people } from '../world/people';

// A board as the two services that know boards tell it to one viewer.

export const nameless = { nick_name: '匿名用户', head_image_id: '' };

export function shownAs(personId: string) {
  const { nick_name, header_image_id } = people.find(personId).profile;
  return { nick_name, head_image_id: header_image_id };
}

/**
 * Anonymity belongs to the board and not to a word, so its owner's words come out nameless too.
 */
const authorOf = (board: Board, word: Word) =>
  board.isAnonymous ? nameless : shownAs(word.authorId);

const recentReply = (board: Board, word: Word | undefined) =>
  word && {
    id: word.id,
    content: word.text,
    image_ids: word.pictures,
    reply_time: getFormatDateStr(word.time),
    reply_user: authorOf(board, word),
  };

/**
 * The flattened array is a new one, so sorting it leaves the order within the talks alone.
 */
const newestFirst = (talks: Word[][]) => talks.flat().sort(byNewest);

/**
 * The owner is told how many words others have written and the newest of them. Any other viewer is
 * told their own newest word and the newest reply.
 */
function entryOf(board: Board, viewerId: string) {
  const { id, title } = board;
  const isOwn = ({ authorId }: Word) => authorId === viewerId;
  const talks = board.talksFor(viewerId);
  if (board.ownerId === viewerId) {
    const responses = newestFirst(talks).filter((word) => !isOwn(word));
    const recent_response = recentReply(board, responses[0]);
    const owner_comment_data = { title, response_count: responses.length, recent_response };
    return { id, is_owner: true, owner_comment_data };
  }
  // Talks in which the viewer has said nothing are dropped, so no reply is reported from a
  // conversation between others. The reply found may be older than the viewer's own last word.
  const words = newestFirst(talks.filter((talk) => talk.some(isOwn)));
  const own = words.find(isOwn);
  const recent_comment = own && {
    content: own.text,
    time: getFormatDateStr(own.time),
    image_ids: own.pictures,
  };
  const recent_reply = recentReply(
    board,
    words.find((word) => !isOwn(word)),
  );
  return { id, is_owner: false, reply_comment_data: { title, recent_comment, recent_reply } };
}

export const boardEntries = (boards: Board[], viewerId: string, page: PageRequest) =>
  slicePage(boards, page).map((board) => entryOf(board, viewerId));

/**
 * A page counts talks, not words. Here is_owner marks the viewer's own words, while in an entry it
 * marks the viewer's own board.
 */
export const boardDetail = (board: Board, viewerId: string, page: PageRequest) => ({
  title: board.title,
  message_datas: slicePage(board.talksFor(viewerId), page).map((talk) => ({
    comment_datas: talk.map((word) => ({
      id: word.id,
      is_owner: word.authorId === viewerId,
      content: word.text,
      user_data: authorOf(board, word),
      image_ids: word.pictures,
    })),
  })),
});
