import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { toast } from '@/core/events';
import { machine } from '@/core/machine';
import { Button } from '@/widget/Button';
import { openDialog } from '@/widget/dialog/DialogHost';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { edges } from '@/widget/page/edges';
import { Colors } from '@/widget/theme';

/** Answers whether the words were sent. Until they are, they stay in the bar. */
type Send = (text: string, picturePath: string) => Promise<boolean>;

interface ReplyInputBarProps {
  callBack: Send;
  onClosed: () => void;
  /** The bar picks no picture by itself: a screen that offers one hands it in. */
  ref?: Ref<{ handleImages(picture: { uri: string }): void }>;
}

/** Takes one short text, on top of the keyboard. */
export function ReplyInputBar({ callBack, onClosed, ref }: ReplyInputBarProps) {
  const [text, setText] = useState('');
  const [picturePath, setPicturePath] = useState('');
  const input = useRef<TextInput>(null);
  const isTaken = useRef(false);

  useImperativeHandle(ref, () => ({
    handleImages({ uri }) {
      setPicturePath(uri);
      input.current?.focus();
    },
  }));

  const submit = async ({ dismiss }: ModalHandle) => {
    if (!text && !picturePath) return toast('内容不能为空');
    if (isTaken.current) return;
    isTaken.current = true;
    isTaken.current = await callBack(text, picturePath);
    if (isTaken.current) dismiss(onClosed);
  };

  return (
    <ModalBase
      startsOpen
      onCoverPress={onClosed}
      onPressBack={onClosed}
      contentPosition={styles.atBottom}
      renderContent={(dialog) => (
        <View style={styles.box}>
          <ZTextInput
            ref={input}
            autoFocus
            multiline
            placeholder="输入内容"
            accessibilityLabel="输入内容"
            value={text}
            style={styles.input}
            onChangeText={setText}
            // In a browser the button takes the focus before it is pressed.
            onBlur={() => machine.isBrowser || isTaken.current || dialog.dismiss(onClosed)}
          />
          <Button size="small" name="发送" onPress={() => submit(dialog)} />
        </View>
      )}
    />
  );
}

/** Opens the bar, empty each time. */
export const popReplyBox = (send: Send) =>
  void openDialog((close) => <ReplyInputBar callBack={send} onClosed={() => close()} />);

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end', alignItems: 'stretch' },
  box: {
    paddingTop: 12,
    paddingBottom: edges.bottom + 12,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'flex-end',
    columnGap: 10,
    backgroundColor: Colors.surface,
  },
  input: {
    flex: 1,
    height: 110,
    padding: 10,
    borderRadius: 8,
    fontSize: 15,
    textAlignVertical: 'top',
    backgroundColor: Colors.ground,
  },
});
