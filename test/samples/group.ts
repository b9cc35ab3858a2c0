/*
 * Seeds one public group with an admin, a member, an applicant and a blocked person, and two
 * groups of a friend that the person under test does not own. Most entries then share one info
 * object or one pair of ids, both taken from the first group.
 */
import { makePeople } from '../support';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const [friend, admin, outsider, applicant, blocked] = await makePeople(
    '安安',
    '夏雨',
    '书瑶',
    '小满',
    '老周',
  );
  // The outsider is a friend who stays out of the group: none of the lists passed below holds this
  // person.
  for (const { id } of [friend, outsider]) await control('friends', { one: me.id, other: id });
  const members = { type: 'Public', owner_account: me.id };
  const name = '咖啡地图';
  const notification = '周六下午两点，在武康路的咖啡馆见。';
  const group = await control('group', {
    kind: members.type,
    name,
    owner: me.id,
    notification,
    admins: [admin.id],
    members: [friend.id],
    applicants: [applicant.id],
    blocked: [blocked.id],
  });
  // The friend owns both groups made from this, so one can list me as invited and the other as
  // applicant.
  const other = { kind: members.type, owner: friend.id };
  await control('group', { ...other, name: '周末爬山', invited: [me.id] });
  await control('group', { ...other, name: '二手书交换', applicants: [me.id] });
  await control('chatRoom', { object: group.id, supporters: [me.id] });
  const groupInfo = { ...members, name, group_id: group.id, introduction: '', notification };
  const ids = { groupId: group.id, imGroupId: group.imId };
  return {
    ChatInforSetting: { ...ids, type: 1 },
    GroupBlackList: groupInfo,
    GroupManagement: { groupInfo, im_group_id: group.imId },
    GroupMembersList: groupInfo,
    GroupOfAnnouncement: { groupDetailInfo: groupInfo },
    GroupQRCode: { groupDetailInfo: groupInfo },
    GroupRequest: groupInfo,
    GroupSetupAdministrator: groupInfo,
    GroupVerificationInformation: ids,
    HallOfFame: { groupInfo },
    ModifyGroupName: { groupDetailInfo: groupInfo },
    ModifyGroupNicknames: { groupDetailInfo: groupInfo, groupNickname: '' },
    SelectContact: ids,
    SelectGroupOwner: ids,
    WaitOpenGroup: { id: group.id },
  };
};
export default samples;
