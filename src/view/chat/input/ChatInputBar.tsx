/*
 * Ties the message bar to one conversation and turns text, pictures and custom messages into
 * outgoing items for `sendMessage`. Typed text runs through `useUnsentText`, which keeps it in
 * state and in a stored entry for the receiver. A voice message takes another way: only the press
 * and its moves are handed on, through `recorderAction`.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { toast } from '@/core/events';
import { textEntry } from '@/core/storage';
import { AccessRight } from '@/platform/AccessRight';
import { type OutgoingItem, SendImageObject, SendTextObject } from '@/service/im/chatRecords';
import type { ZConversation } from '@/service/im/imRecords';
import { ChatMenu } from './ChatMenu';
import { HoldToTalk, type RecorderAction } from './HoldToTalk';
import { MessageBar, type MessageBarHandle } from './MessageBar';

interface ChatInputBarHandle {
  /** Closes the keyboard and the panels. */
  hideSubView(): void;
}

interface ChatInputBarProps {
  conversation: ZConversation;
  sendMessage: (items: OutgoingItem[]) => void;
  /** Told while a voice message is held: `VoiceRecordOverlay` takes it. */
  recorderAction?: RecorderAction;
  ref?: Ref<ChatInputBarHandle>;
}

/**
 * `MessageBar` awaits this before it changes mode; false leaves the mode as it was.
 */
async function mayRecord(): Promise<boolean> {
  const isAllowed = await AccessRight.accessRightCheck(AccessRight.microphone);
  if (!isAllowed) toast('请允许访问麦克风');
  return isAllowed;
}

/** Where everything that is sent into a chat begins. */
export function ChatInputBar({
  conversation,
  sendMessage,
  recorderAction = () => {},
  ref,
}: ChatInputBarProps) {
  const [text, setText] = useUnsentText(conversation);
  const bar = useRef<MessageBarHandle>(null);
  const hideSubView = () => bar.current?.show();
  useImperativeHandle(ref, () => ({ hideSubView }));

  return (
    <MessageBar
      ref={bar}
      text={text}
      onChangeText={setText}
      onSend={() => {
        if (!text) return;
        // This empties the stored entry too, so a sent text does not come back. `text` still holds
        // the words of this render for the next line.
        setText('');
        sendMessage([new SendTextObject(text)]);
      }}
      maxLength={2000}
      voice={<HoldToTalk recorderAction={recorderAction} />}
      mayChangeMode={mayRecord}
      menu={
        <ChatMenu
          callback={({ uri }) => {
            hideSubView();
            sendMessage([new SendImageObject(uri)]);
          }}
          callbackCustom={(message) => sendMessage([message])}
        />
      }
      panelHeight={186}
    />
  );
}

/** What was typed into a conversation and not sent yet. It outlives the screen and the app. */
function useUnsentText({ receiverId }: ZConversation) {
  // The entry is chosen once, at mount: another conversation needs a newly mounted bar.
  const [stored] = useState(() => textEntry(`chatKey_${receiverId}`));
  // Undefined means untouched, which differs from a field the user has emptied.
  const [typed, setTyped] = useState<string>();

  useEffect(() => {
    // Reading takes time. If "a" was typed meanwhile, "a" stays and the stored text is dropped.
    void stored.get().then((text) => setTyped((typed) => typed ?? text));
  }, [stored]);

  const change = (text: string) => {
    setTyped(text);
    void stored.set(text);
  };
  return [typed ?? '', change] as const;
}
