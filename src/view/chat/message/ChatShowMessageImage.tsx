/*
 * Shows the small picture of an image message in a square cell, with a loading text until its file
 * is there. useThumb asks the native chat module for the file and keeps the path in state; the
 * component turns that path into a uri. A tap opens the large picture from the message itself, so
 * it does not wait for the small one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { fileUri } from '@/platform/fileUri';
import type { ElemImage } from '@/service/im/imRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import { TIMNative } from '@/service/im/TIMNative';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { CellProps } from './cell';
import { SquareCell } from './SquareCell';

interface LoadFailure {
  code?: number;
  message?: string;
}

/** Where the small picture lies on the phone. Peers name no addresses: the chat module finds it. */
function useThumb(messageId: string, { imageList }: ElemImage): string {
  const [pathThumb, setPathThumb] = useState('');
  const sizes = imageList.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new state of the same message brings the same picture
  useEffect(() => {
    // A message without a thumb entry starts no load, and the loading text stays.
    const thumb = imageList.find(({ type }) => type === TIMDefines.TIMImageType.Thumb);
    if (!thumb) return;
    let isShown = true;
    TIMNative.loadImageBase64Data(messageId, thumb.type).then(
      ({ filePath }) => isShown && setPathThumb(filePath),
      ({ code, message }: LoadFailure) =>
        isShown && toast(`下载图片失败,code:${code} desc:${message}`),
    );
    // Runs when the message or its number of sizes changes, and on unmount. An answer that comes
    // late is dropped, without a toast, and the old path is cleared so that one message never
    // shows the picture of another.
    return () => {
      isShown = false;
      setPathThumb('');
    };
  }, [messageId, sizes]);

  return pathThumb;
}

export function ChatShowMessageImage({ data, longPress }: CellProps) {
  const pathThumb = useThumb(data.messageId, data.image as ElemImage);
  return (
    <SquareCell
      label="图片"
      uri={pathThumb ? fileUri(pathThumb) : ''}
      onPress={() => NavigationService.gotoChatShowLargePic({ url: '', message: data })}
      onLongPress={() => longPress(data)}
    >
      <ZText style={styles.loading}>图片加载中……</ZText>
    </SquareCell>
  );
}

const styles = StyleSheet.create({
  loading: { fontSize: 13, color: Colors.muted },
});
