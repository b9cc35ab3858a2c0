import type { GetGroupInfo } from '@/service/ServiceGroupMember';

export interface GroupRoutes {
  ChatInforSetting: ChatInforSettingParam;
  ChoseGroupChat: undefined;
  ForbiddenWords: undefined;
  GroupBlackList: GetGroupInfo;
  GroupChat: undefined;
  GroupChatInformations: undefined;
  GroupManagement: GroupManagementParam;
  GroupMembersList: GroupMembersParam;
  GroupOfAnnouncement: GroupTextParam;
  GroupQRCode: GroupDetailParam;
  GroupRequest: GetGroupInfo;
  GroupSetupAdministrator: GroupMembersParam;
  GroupVerificationInformation: GroupIdParam | undefined;
  HallOfFame: HallOfFameParam;
  ModifyGroupName: GroupTextParam;
  ModifyGroupNicknames: GroupNicknameParam;
  SelectContact: GroupIdParam;
  SelectGroupOwner: GroupIdParam;
  UserJoinGroupPendencyList: undefined;
  WaitOpenGroup: ChatRoomPageParam;
}

export interface ChatInforSettingParam {
  groupId: string;
  /** `SearchResponseType` */
  type: number;
  /** Empty when the caller does not know it. */
  imGroupId: string;
}

export interface GroupIdParam {
  groupId: string;
  imGroupId: string;
}

export interface GroupMembersParam {
  owner_account: string;
  type: string;
  group_id: string;
}

export interface GroupManagementParam {
  groupInfo: GetGroupInfo;
  im_group_id: string;
}

export interface GroupDetailParam {
  groupDetailInfo: GetGroupInfo;
}

/** For the editors of what a group says about itself. */
export interface GroupTextParam extends GroupDetailParam {
  /** Whoever may not change the text can still read it. */
  isReadOnly: boolean;
  /** The rules of a chat room instead of the announcement. */
  isRules?: boolean;
}

export interface GroupNicknameParam extends GroupDetailParam {
  /** What the user is called in the group so far. */
  groupNickname: string;
}

export interface HallOfFameParam {
  groupInfo: Pick<GetGroupInfo, 'group_id'>;
}

export interface ChatRoomPageParam {
  /** The scanned object's id. */
  id: string;
}
