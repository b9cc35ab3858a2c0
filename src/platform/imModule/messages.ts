/*
 * Converts message elements between the app's records and the form that travels to the server.
 * Both directions pass through `readElement`, so an element of an unknown kind is dropped and a
 * missing or mistyped field becomes empty. On the way out a local path is kept beside the element,
 * because only an uploaded file's id can travel. On the way in the local paths, where known, are
 * put back into the records.
 */
import { longestSides, TIMImageType, TIMMessageType } from './kinds';
import { readElement, type WireElement, type WireMessage } from './protocol';
import {
  ElemCustom,
  ElemFace,
  ElemFile,
  ElemImage,
  ElemLocation,
  ElemSound,
  ElemText,
  type TIMElem,
  ZConversation,
  ZElemImageObject,
  ZMessage,
} from './records';

/** An element that the app wants to send: what travels, and the file to upload before. */
export function outgoing(element: TIMElem): { element: WireElement; file?: string }[] {
  const given = element as TIMElem & Partial<ElemFile> & { filePath?: string };
  // The app's record says `fileName` where the wire says `name`. For other kinds the extra key
  // does no harm, since `readElement` copies only the fields of the kind.
  const travelling = readElement({ ...given, name: given.fileName });
  if (!travelling) return [];
  // This tests the kind, not whether an id is set: `readElement` gives pictures, sounds and files
  // a `file` field even when it is empty.
  const file = 'file' in travelling ? (given.filePath ?? given.path) : undefined;
  return [{ element: travelling, file }];
}

/** A message as the app reads it. `files` are those that only this phone has so far. */
export function toRecord(
  { id, kind, peer, from, time, elements, unread }: WireMessage,
  userId: string,
  status: number,
  files: (string | undefined)[] = [],
): ZMessage {
  // One object is shared by the message and its picture elements, so a change to it shows in all
  // of them.
  const conversation = Object.assign(new ZConversation(), {
    receiverId: peer,
    type: kind,
    unReadNum: unread,
  });
  return Object.assign(new ZMessage(), {
    status,
    conversation,
    sender: from,
    timestamp: time,
    msgId: id,
    isSelf: from === userId,
    elems: elements.flatMap((raw, at) => {
      // `at` counts the raw elements, dropped ones included, so `files` must be in step with
      // `elements` and not with the resulting `elems`.
      const element = readElement(raw);
      return element ? [toElement(element, { messageId: id, conversation }, files[at])] : [];
    }),
  });
}

type Owner = Pick<ZElemImageObject, 'messageId' | 'conversation'>;

function toElement(element: WireElement, owner: Owner, file = ''): TIMElem {
  switch (element.type) {
    case TIMMessageType.text:
      return Object.assign(new ElemText(), element);
    case TIMMessageType.location:
      return Object.assign(new ElemLocation(), element);
    case TIMMessageType.custom:
      return Object.assign(new ElemCustom(), element);
    case TIMMessageType.face:
      return Object.assign(new ElemFace(), element);
    case TIMMessageType.image: {
      const { width, height, file: uuid } = element;
      const common = { ...owner, uuid, filePath: file };
      const { Original, Thumb, Large } = TIMImageType;
      return Object.assign(new ElemImage(), owner, {
        path: file,
        imageList: [Original, Thumb, Large].map((type) => {
          // Sizes only shrink: 4000 × 3000 gives 480 × 360 for Thumb (share 0.12) and 1280 × 960
          // for Large (0.32), while 200 × 100 stays as it is. Original has no entry in
          // `longestSides`, so its share is 1.
          const share = Math.min(1, (longestSides[type] ?? Infinity) / Math.max(width, height, 1));
          const size = { width: Math.round(width * share), height: Math.round(height * share) };
          return Object.assign(new ZElemImageObject(), common, size, { type });
        }),
      });
    }
    case TIMMessageType.sound: {
      const { duration, size: dataSize, file: uuid } = element;
      // Without a local file, `downloadPath` holds the file's id instead of a path.
      const sound = { uuid, duration, dataSize, path: file, downloadPath: file || uuid };
      return Object.assign(new ElemSound(), sound);
    }
    case TIMMessageType.file: {
      const { name: fileName, size: fileSize, file: uuid } = element;
      return Object.assign(new ElemFile(), { fileName, fileSize, uuid, path: file });
    }
  }
}
