import { Util } from '@/core/Util';
import { TIMImageType, TIMMessageType } from './kinds';

export class ZConversation {
  /** The peer's user id, or the group's chat id. */
  receiverId = '';
  /** `TIMConversationType` */
  type: number = 0;
  unReadNum = 0;
}

/** One part of a message. */
export class TIMElem {
  /** `TIMMessageType`; `TIMImageType` in the records of picture sizes. */
  type: number = 0;
}

export class ElemText extends TIMElem {
  text = '';
  type = TIMMessageType.text;
}

/** One size of a picture message on this phone. */
export class ZElemImageViewObject extends TIMElem {
  messageId = '';
  conversation = new ZConversation();
  type: number = 0;
  width = 0;
  height = 0;
  url = '';
  uuid = '';
  filePath = '';
}

/** One size in which a picture message can be had. */
export class ZElemImageObject extends ZElemImageViewObject {
  type: number = TIMImageType.Original;
  base64Data = '';
}

export class ElemImage extends TIMElem {
  /** The file to send. */
  path = '';
  imageFormat: number | string = 0;
  imageList: ZElemImageObject[] = [];
  messageId = '';
  conversation: ZConversation | undefined = undefined;
  type = TIMMessageType.image;
}

export class ElemSound extends TIMElem {
  uuid = '';
  /** The recording to send. */
  path = '';
  urls: string[] = [];
  taskId = 0;
  /** In seconds. */
  duration = 0;
  dataSize = 0;
  businessId = 0;
  downloadFlag: number | string = 0;
  downloadPath = '';
  type = TIMMessageType.sound;
}

export class ElemLocation extends TIMElem {
  desc = '';
  longitude = 0;
  latitude = 0;
  type = TIMMessageType.location;
}

export class ElemFile extends TIMElem {
  fileName = '';
  fileSize = 0;
  taskId = 0;
  uuid = '';
  data: unknown[] | string = [];
  path = '';
  urls: string[] = [];
  businessId = 0;
  downloadFlag = 0;
  downloadPath = '';
  type = TIMMessageType.file;
}

export class ElemCustom extends TIMElem {
  /** The JSON text of a custom chat message. */
  data = '';
  ext = '';
  /** What notifications say of it. */
  desc = '';
  type = TIMMessageType.custom;
}

export class ElemFace extends TIMElem {
  index = 0;
  data: unknown[] = [];
  type = TIMMessageType.face;
}

export class ZMessage {
  /** `MessageStatus` */
  status: number = 0;
  conversation = new ZConversation();
  /** The sender's user id. */
  sender = '';
  /** In milliseconds. */
  timestamp = 0;
  msgId = '';
  isSelf = false;
  elems: TIMElem[] = [];
}

export class ConversationAndLastMessage {
  conversation = new ZConversation();
  /** Missing when the conversation's history has been cleared. */
  lastMessage: ZMessage | undefined = new ZMessage();
}

export class IMCallResult {
  code = 0;
  success = false;
}

export class IMSendResult {
  success = false;
  code = 0;
  desc = '';
}

export class SoundDownloadResult extends TIMElem {
  success = false;
  path = '';
  code = 0;
  message = '';
}

export class OfflinePushSettings {
  enabled = true;
  c2cMsgRemindSound = '';
  groupMsgRemindSound = '';
}

export class ZUserProfile {
  identifier = '';
  nickName = '';
  allowType = '';
  remark = '';
  faceUrl = '';
  selfSignature = '';
  gender = 0;
  /** The digits yyyymmdd as a number. */
  birthday = 0;
  language = 0;
  location = '';
  role = 0;
  level = 0;
  groupNames: string[] = [];

  /** Takes a date `yyyy-MM-dd`. */
  setBirthdayByStrdate(text: string): void {
    const date = Util.getDate(text);
    this.birthday = date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate();
  }

  getBirthdayFormatStr(): string {
    const { birthday } = this;
    const parts = [birthday / 10_000, (birthday / 100) % 100, birthday % 100];
    return parts.map(Math.floor).join('-');
  }
}

export class ZFriendResult {
  identifier = '';
  /** 0 when it has worked, else the chat service's reason. */
  status = 0;
}

export class GroupMemberInfo {
  user = '';
  joinTime = 0;
  /** 400 the owner, 300 an administrator, 200 a member, 0 somebody outside. */
  role = 0;
  nameCard = '';
  silenceSeconds = 0;
}

/** What a group knows of the user. */
export class GroupSelfInfo extends GroupMemberInfo {}

export class GroupMemberResult {
  user = '';
  result = 0;
}

export class ZGroupBaseInfo {
  groupType = '';
  groupId = '';
  groupName = '';
  faceUrl = '';
  isSilenceAll = false;
  selfInfo: GroupSelfInfo | undefined = undefined;
}

export class GroupDetailInfo {
  groupId = '';
  groupName = '';
  groupOwner = '';
  groupNotice = '';
  groupIntroduction = '';
  groupFaceUrl = '';
  groupType = '';
  createTime = 0;
  lastInfoTime = 0;
  lastMsgTime = 0;
  memberNum = 0;
  maxMemberNum = 0;
  onlineMemberNum = 0;
  visible = 0;
  searchable = 0;
  isSilenceAll = false;
  /** 0 nobody may join, 1 who is let in, 2 everybody. */
  groupAddOpt = 0;
  lastMsg = new ZMessage();
}
