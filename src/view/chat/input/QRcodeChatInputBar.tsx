/*
 * Wraps the message bar for a QR code's chat room and hands finished texts to `onSendTextPress`.
 * What is typed lives in this component's state alone and is gone when it unmounts. No
 * `mayChangeMode` is given, so the bar changes between text and voice without asking.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '@/platform/alert';
import { WidgetIcons } from '@/widget/picture/WidgetIcons';
import { ZText } from '@/widget/ZText';
import { MenuGrid } from './MenuGrid';
import { MessageBar, type MessageBarHandle } from './MessageBar';

interface QRcodeChatInputBarProps {
  /**
   * Gets the text as typed: " hi " keeps its spaces, since trimming serves only the check for
   * emptiness.
   */
  onSendTextPress: (text: string) => void;
}

const choosePicture = () => showAlert('图片选择');

/** The input bar of a QR code's chat room: only texts leave it. */
export function QRcodeChatInputBar({ onSendTextPress }: QRcodeChatInputBarProps) {
  const [text, setText] = useState('');
  const bar = useRef<MessageBarHandle>(null);

  return (
    <MessageBar
      ref={bar}
      text={text}
      onChangeText={setText}
      onSend={() => {
        // A text of nothing but spaces is not sent and stays in the field.
        if (!text.trim()) return;
        // `text` is this render's constant, so clearing the field first does not change what is
        // handed on.
        setText('');
        onSendTextPress(text);
      }}
      placeholder="发送消息"
      voice={<ZText style={styles.voice}>按住说话</ZText>}
      menu={
        <MenuGrid
          columns={3}
          items={[
            { title: '共享卡券', picture: WidgetIcons.coupon, onPress: () => showAlert('拍照') },
            { title: '图片', picture: WidgetIcons.chousePhoto, onPress: choosePicture },
            {
              title: '文件',
              picture: WidgetIcons.file,
              onPress: () => bar.current?.show('emoji'),
            },
            { title: '定位', picture: WidgetIcons.location, onPress: choosePicture },
            { title: '群聊', picture: WidgetIcons.groupcChat, onPress: choosePicture },
            { title: '证件', picture: WidgetIcons.certificate, onPress: choosePicture },
          ]}
        />
      }
      panelHeight={200}
      togglesPanels
    />
  );
}

const styles = StyleSheet.create({
  voice: { lineHeight: 34, fontSize: 15, textAlign: 'center' },
});
