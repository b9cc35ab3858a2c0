/*
 * Serves a user's own profile and settings, and the part of them that others may see. Settings are
 * written by copying the request's fields over user.profile, so any check has to come before the
 * copy. Views of another person start from a source type and an id, which personBehind turns into
 * a person, or from a plain user id for the short card.
 */
import { day } from '@/core/durations';
import { AddModel } from '@/core/enumerations';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { files } from '../world/files';
import { groups } from '../world/groups';
import { library } from '../world/library';
import { type Person, people } from '../world/people';
import { referrals } from '../world/referrals';
import { contactsChanged, relations } from '../world/relations';
import { scans } from '../world/scans';
import { personBehind, publicCard } from '../world/strangers';

/** Everybody whose lists show the person. */
const acquaintances = ({ id }: Person) => [
  ...relations.of(id).map(({ otherId }) => otherId),
  ...groups.of(id).flatMap(({ members }) => [...members.keys()]),
];

/** What others see of a person's scans. A seat on a train, or any other code, may tell too much. */
const shownKinds = [library.goods, library.books, library.medicines, library.cars].map(
  ({ kind }) => kind,
);

/**
 * Compares with the values of choices, not with their keys, and without conversion: the text '1'
 * does not pass for the number 1.
 */
function checkKnown(choices: Record<string, number>, chosen: number): void {
  if (!Object.values(choices).includes(chosen)) throw new Refusal('设置不正确');
}

export default serve(ServicePersonalInfo, {
  GetPersonalInfo: ({ user }) => ({
    ...user.profile,
    can_bind_promote_user: referrals.isOpenFor(user),
  }),

  SavePersonalInfo: ({ user, request }) => {
    if (!request.nick_name.trim()) throw new Refusal('请输入昵称');
    checkKnown(TIMDefines.FriendAllowTypeServer, request.allow_type);
    // An empty picture id means that the picture was not changed, so the present one stays.
    const header_image_id = request.header_image_id || user.profile.header_image_id;
    // The picture comes last, or the empty id in the request would overwrite the one just kept.
    Object.assign(user.profile, request, { header_image_id });
    user.hasProfile = true;
    // A friend who also shares a group is listed more than once; the set leaves one notice for
    // each person.
    contactsChanged(new Set(acquaintances(user)));
  },

  UserHeaderImageUpload: ({ files: [picture] }) => {
    if (!picture) throw new Refusal('请选择图片');
    return files.add(picture);
  },

  GetUnFriendPersonalInfo: ({ request }) => {
    const { profile } = people.find(request.user_id);
    return { name: profile.nick_name, header_image_id: profile.header_image_id };
  },

  GetUserPersonalDetailInfo: ({ user, request }) => {
    const person = personBehind(request.type, request.id, user);
    // With recent_day_num 3, only scans from the last 72 hours count.
    const since = Date.now() - request.recent_day_num * day;
    // Hidden scans and private kinds are dropped before the list is cut to the requested count, so
    // they take no places from those that may be shown.
    const recent = scans
      .of(person.id)
      .filter(({ time, isHidden }) => time > since && !isHidden)
      .filter(({ thing }) => shownKinds.includes(thing.kind));
    return {
      ...publicCard(person),
      recent_goods: recent.slice(0, request.recent_Goods_count).map(({ thing }) => ({
        goods_name: thing.title,
        goods_type: thing.kind,
        goods_head_image_id: thing.picture,
        goods_code: thing.code,
      })),
      labels: person.profile.labels,
      is_friend: relations.areFriends(user.id, person.id),
      is_self: person === user,
    };
  },

  AddUserPersonalLabels: ({ user, request }) => {
    if (!request.label.trim()) throw new Refusal('内容不能为空');
    // The length counts UTF-16 units, so an emoji uses up two or more of the 30.
    if (request.label.length > 30) throw new Refusal('最多输入30个字哦');
    const { labels } = personBehind(request.source_type, request.id, user).profile;
    // The match is exact, including case and spaces. The first use of a label stores it with 1,
    // and the same label given again makes it 2.
    const known = labels.find(({ label }) => label === request.label);
    if (known) known.comments += 1;
    else labels.push({ label: request.label, comments: 1 });
  },

  SetAllowType({ user, request }) {
    checkKnown(TIMDefines.FriendAllowTypeServer, request.allow_type);
    Object.assign(user.profile, request);
  },

  SetAutoMatchPhoneContact: ({ user, request }) => void Object.assign(user.profile, request),

  SetUserAddModel({ user, request }) {
    // The whole list is checked before anything is written, so one unknown way leaves the old
    // setting in place.
    for (const way of request.add_model) checkKnown(AddModel, way);
    Object.assign(user.profile, request);
  },

  GetUserIsOpenShop: ({ user }) => ({ certified_status: user.certifiedStatus }),

  RelieveWX: ({ user, request }) => {
    // The password is proved before either field is touched; the id and the flag then change
    // together, so the profile never shows a binding that is gone.
    if (!user.provesPassword(request.password, request.timestamp_str)) {
      throw new Refusal('密码错误');
    }
    user.weChatId = '';
    user.profile.is_bind_wx = false;
  },
});
