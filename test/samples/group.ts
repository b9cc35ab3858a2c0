import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const friend = await control('person');
  await control('friends', { one: me.id, other: friend.id });
  const members = { type: 'Public', owner_account: me.id };
  const name = '咖啡地图';
  const group = await control('group', {
    kind: members.type,
    name,
    owner: me.id,
    members: [friend.id],
  });
  const groupInfo = { ...members, name, group_id: group.id, introduction: '', notification: '' };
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
    HallOfFame: { groupInfo },
    ModifyGroupName: { groupDetailInfo: groupInfo },
    ModifyGroupNicknames: { groupDetailInfo: groupInfo, groupNickname: '' },
    SelectContact: ids,
    SelectGroupOwner: ids,
  };
};
export default samples;
