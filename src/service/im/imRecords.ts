/*
 * Passes raw results of the chat module through one record check each, after adding the fields
 * that a platform is known here to leave out. `converter` ties a record class and a flag to an
 * optional `prepare` step, and `TIMConverter` holds the finished functions, which callers can pass
 * around on their own. The preparing steps write into the raw object itself, so whoever still
 * holds it sees the added fields.
 */
import { machine } from '@/core/machine';
import { type Class, EntityCheck } from '@/core/records';
import {
  ElemCustom,
  ElemFile,
  ElemImage,
  ElemLocation,
  ElemSound,
  ElemText,
  GroupDetailInfo,
  GroupMemberInfo,
  GroupMemberResult,
  GroupSelfInfo,
  ZConversation,
  ZElemImageObject,
  ZFriendResult,
  ZGroupBaseInfo,
  ZMessage,
  ZUserProfile,
} from '@/platform/imModule/records';

export { MessageStatus } from '@/platform/imModule/kinds';
export * from '@/platform/imModule/records';

type Raw = Record<string, unknown>;

/**
 * Asked anew at each conversion, so the value of `machine.os` at load time is not fixed here.
 */
const isIos = () => machine.os === 'ios';

/**
 * Only null and undefined are replaced: with `{ path: '' }` a raw path of '/a.jpg' stays.
 */
function fill(raw: Raw, missing: Raw): void {
  for (const [key, value] of Object.entries(missing)) raw[key] ??= value;
}

/** `prepare` gives a raw result what its platform leaves out. */
const converter =
  <T extends object>(record: Class<T>, flag: string, prepare?: (raw: Raw) => void) =>
  (raw: unknown): T => {
    // Must come before the check, which is to find the filled object. A null or a plain value
    // skips `prepare` and goes to the check as it is.
    if (raw !== null && typeof raw === 'object') prepare?.(raw as Raw);
    return EntityCheck.check(record, raw, flag);
  };

/** Makes records of what the chat module hands over: every declared field is there afterwards. */
export const TIMConverter = {
  ProcessZMessage: converter(ZMessage, 'ProcessZMessage'),
  ProcessZConversation: converter(ZConversation, 'ProcessZConversation'),
  ProcessZUserProfile: converter(ZUserProfile, 'ProcessZUserProfile', (raw) => {
    if (isIos()) fill(raw, { identifier: '' });
  }),
  ProcessElemText: converter(ElemText, 'ProcessElemText'),
  ProcessElemImage: converter(ElemImage, 'ProcessElemImage', (raw) => {
    if (!isIos()) return;
    fill(raw, { path: '' });
    // Set outright, unlike `path` above: on iOS a format that did arrive is overwritten.
    raw.imageFormat = '';
  }),
  ProcessElemSound: converter(ElemSound, 'ProcessElemSound', (raw) => {
    fill(raw, { downloadPath: '' });
    // These three also replace whatever iOS delivered, while `downloadPath` is filled on both
    // platforms and only where it is missing.
    if (isIos()) Object.assign(raw, { urls: [], businessId: 0, downloadFlag: 0 });
  }),
  ProcessElemLocation: converter(ElemLocation, 'ProcessZLocationResult'),
  ProcessElemCustom: converter(ElemCustom, 'ProcessElemCustom'),
  ProcessElemFile: converter(ElemFile, 'ProcessElemFile', (raw) => {
    if (!isIos()) fill(raw, { fileName: '', uuid: '', data: '', path: '', downloadPath: '' });
  }),
  ProcessZElemImageObject: converter(ZElemImageObject, 'ProcessZElemImageObject', (raw) =>
    fill(raw, { base64Data: '' }),
  ),
  ProcessZFriendResult: converter(ZFriendResult, 'ProcessZFriendResult'),
  ProcessZGroupBaseInfo: converter(ZGroupBaseInfo, 'ProcessZGroupBaseInfo', (raw) => {
    if (!isIos()) fill(raw, { groupName: '', groupId: '', groupType: '', isSilenceAll: false });
  }),
  ProcessGroupDetailInfo: converter(GroupDetailInfo, 'ProcessGroupDetailInfo', (raw) =>
    fill(raw, { lastMsg: new ZMessage() }),
  ),
  ProcessGroupMemberInfo: converter(GroupMemberInfo, 'ProcessGroupMemberInfo'),
  ProcessGroupSelfInfo: converter(GroupSelfInfo, 'ProcessGroupSelfInfo'),
  ProcessGroupMemberResult: converter(GroupMemberResult, 'ProcessGroupMemberResult'),
};
