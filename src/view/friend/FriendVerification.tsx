/*
 * Sends a friend request with a reason typed by the user and reports how it was answered.
 * `_sendAddFriend` first settles whom to ask and whether that is allowed, then makes the call. The
 * returned status picks the path: an immediate friendship leads to a greeting and on to the new
 * friend, other statuses to a text.
 */
import { ADD_FRIEND_RESULT, FriendSourceType } from '@/core/enumerations';
import { toastLow } from '@/core/events';
import type { FriendVerificationParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { loadBlackIds } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';
import { type ResponseAddFriend, ServiceFriends } from '@/service/ServiceFriends';
import { cancelled, refused, submitOnce } from '@/widget/form/submitOnce';
import { TextEditPage } from '@/widget/form/TextEditPage';
import { greetFriend, openNewFriend } from './greetFriend';

const { ADD_FRIEND, WAIT_CONFIRM, DENY_ANY_ADD, ALREADYFRIEND, ADD_FAIL } = ADD_FRIEND_RESULT;

/**
 * `ADD_FRIEND` has no text here because it is greeted instead of announced.
 */
const outcomes: Record<number, string> = {
  [WAIT_CONFIRM]: '等待好友验证通过',
  [DENY_ANY_ADD]: '用户拒绝添加',
  [ALREADYFRIEND]: '已经是好友',
  [ADD_FAIL]: '添加失败',
};

/** Asks somebody to become a friend, with a word of why. */
export default function FriendVerification({ route }: ScreenProps<FriendVerificationParam>) {
  return (
    <TextEditPage
      title="好友验证"
      action="发送"
      label="你需要发送验证申请,等对方通过"
      placeholder="请输入理由"
      onSubmit={(reason) =>
        submitOnce<ResponseAddFriend>(() => _sendAddFriend(route.params, reason), {
          failure: '发送验证信息失败',
          onSuccess: ({ data: { status, user_id } }) =>
            status === ADD_FRIEND ? greetFriend(user_id) : toastLow(outcomes[status]),
          back: 1,
          // With any status but `ADD_FRIEND` this yields false, and `openNewFriend` is not called.
          next: ({ data: { status, user_id } }) =>
            status === ADD_FRIEND && openNewFriend(user_id, 4),
        })
      }
    />
  );
}

/** A person is known by the user id, or only by the page on which the two have met. */
async function _sendAddFriend(
  { userId, requestAddId, sourceType = 0 }: FriendVerificationParam,
  message: string,
) {
  // The block list is loaded afresh before it is checked. It holds user ids, so a person known
  // only by a page cannot be looked up in it.
  if (userId) {
    await loadBlackIds();
    if (ServiceIM.blackIds.has(userId)) return refused('该用户已被拉黑');
  }
  // The user id wins when both are given. With neither, the submission is cancelled before any
  // request.
  const id = userId || requestAddId;
  if (!id) return cancelled;
  // A request by user id counts as coming from IM whatever `sourceType` says. That parameter
  // matters only for `requestAddId`, with 0 as its default.
  const source_type = userId ? FriendSourceType.IM : sourceType;
  return new ServiceFriends().callAddFriend({ id, message, source_type });
}
