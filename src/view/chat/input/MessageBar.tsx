import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

import { ImageRoots } from '@/core/config';
import { deleteLast } from '@/core/emoticonMap';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { Button } from '@/widget/Button';
import { doubleTapTime } from '@/widget/dialog/useCoverTap';
import { ImageButton } from '@/widget/ImageButton';
import { Colors } from '@/widget/theme';
import { useKeyboardCover } from '@/widget/useKeyboardHeight';
import { EmojiPanel } from './EmojiPanel';
import { GrowingInput } from './GrowingInput';
import { useSlidingHeight } from './useSlidingHeight';

type Panel = 'emoji' | 'menu';

export interface MessageBarHandle {
  /** Shows a panel below the bar in place of the keyboard, or closes both. */
  show(panel?: Panel): void;
}

interface MessageBarProps {
  text: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
  placeholder?: string;
  maxLength?: number;
  /** Stands in the field's place in voice mode. */
  voice: ReactNode;
  /** Whether the bar may change between text and voice now. */
  mayChangeMode?: () => Promise<boolean>;
  menu: ReactNode;
  panelHeight: number;
  /** A second press on a panel's button closes the panel. */
  togglesPanels?: boolean;
  ref?: Ref<MessageBarHandle>;
}

const barButton = (picture: string, label: string, onPress: () => void) => (
  <ImageButton
    source={{ uri: `${ImageRoots.CHAT_ICON}${picture}.png` }}
    label={label}
    style={styles.picture}
    onPress={onPress}
  />
);

/** A browser takes the focus, and with it a phone's keyboard, from the field at each press. */
const keepsFocus = {
  onMouseDown: (event: Event) => event.preventDefault(),
} as ViewProps;

/** The row in which a message is written or spoken, with its panels below. */
export function MessageBar(props: MessageBarProps) {
  const { text, onChangeText, onSend, maxLength, mayChangeMode, panelHeight } = props;
  const [isVoice, setVoice] = useState(false);
  /** Only the way back from voice mode by its own button leads into the field. */
  const [startsTyping, setStartsTyping] = useState(false);
  const [panel, setPanel] = useState<Panel>();
  /** When the button that sends gave way to the one that opens the menu. */
  const sentAt = useRef(0);
  const isSending = useRef(false);
  const covered = useKeyboardCover();
  const areaHeight = useSlidingHeight(panel ? panelHeight : covered);

  const show = (next?: Panel) => {
    Keyboard.dismiss();
    setPanel(next);
    if (next) {
      setVoice(false);
      setStartsTyping(false);
    }
  };
  const press = (next: Panel) => show(props.togglesPanels && panel === next ? undefined : next);
  useImperativeHandle(props.ref, () => ({ show }));

  const send = () => {
    isSending.current = true;
    onSend();
  };
  useEffect(() => {
    if (text || !isSending.current) return;
    isSending.current = false;
    sentAt.current = Date.now();
  }, [text]);
  const openMenu = () => {
    // It has come where a quick finger may still be sending.
    if (Date.now() - sentAt.current > doubleTapTime) press('menu');
  };

  const changeMode = async () => {
    show();
    if (mayChangeMode && !(await mayChangeMode())) return;
    setVoice((isVoice) => !isVoice);
    setStartsTyping(true);
  };

  const change = (next: string) => {
    if (next.length === maxLength && text.length < maxLength) {
      toast(`一次性最多发送${maxLength}字哦`);
      if (Util.isIOSPlatform()) return;
    }
    const isDeletion = next === text.slice(0, -1);
    onChangeText(isDeletion ? deleteLast(text) : next);
  };

  return (
    <View style={styles.container}>
      <View style={styles.bar}>
        {isVoice
          ? barButton('keyboard', '键盘', changeMode)
          : barButton('voice', '语音', changeMode)}
        <View style={styles.field}>
          {isVoice ? (
            props.voice
          ) : (
            <GrowingInput
              value={text}
              onChangeText={change}
              placeholder={props.placeholder}
              accessibilityLabel="消息"
              maxLength={maxLength}
              autoFocus={startsTyping && Util.isAndroidPlatform()}
              onFocus={() => setPanel(undefined)}
            />
          )}
        </View>
        {barButton('emoji', '表情', () => press('emoji'))}
        {text ? (
          <View {...keepsFocus}>
            <Button name="发送" onPress={send} size="small" style={styles.send} />
          </View>
        ) : (
          barButton('more', '更多', openMenu)
        )}
      </View>
      <Animated.View style={[styles.area, { height: areaHeight }]}>
        {panel === 'emoji' ? (
          <EmojiPanel
            handleEmojiClick={(code) => onChangeText(text + code)}
            handleEmojiCancel={() => onChangeText(deleteLast(text))}
          />
        ) : null}
        {panel === 'menu' ? props.menu : null}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.line,
    backgroundColor: Colors.ground,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: 3,
    paddingVertical: 8,
  },
  field: { flex: 1, marginHorizontal: 2 },
  picture: { width: 30, height: 30, marginVertical: 2, marginHorizontal: 7 },
  send: {
    minWidth: 52,
    marginRight: 7,
    height: 34,
    paddingHorizontal: 0,
    borderRadius: 5,
    fontSize: 15,
  },
  area: { overflow: 'hidden' },
});
