import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { fileUri } from '@/platform/fileUri';
import type { ElemImage } from '@/service/im/imRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import { TIMNative } from '@/service/im/TIMNative';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { besideTail, type CellProps, squareSize } from './cell';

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
    const thumb = imageList.find(({ type }) => type === TIMDefines.TIMImageType.Thumb);
    if (!thumb) return;
    let isShown = true;
    TIMNative.loadImageBase64Data(messageId, thumb.type).then(
      ({ filePath }) => isShown && setPathThumb(filePath),
      ({ code, message }: LoadFailure) =>
        isShown && toast(`下载图片失败,code:${code} desc:${message}`),
    );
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
    <Pressable
      role="button"
      accessibilityLabel="图片"
      onPress={() => NavigationService.gotoChatShowLargePic({ url: '', message: data })}
      onLongPress={() => longPress(data)}
      style={({ pressed }) => [styles.square, pressed && styles.pressed]}
    >
      {pathThumb ? (
        <Image source={{ uri: fileUri(pathThumb) }} style={styles.picture} />
      ) : (
        <ZText style={styles.loading}>图片加载中……</ZText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: {
    width: squareSize,
    height: squareSize,
    marginHorizontal: besideTail,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgb(240, 240, 240)',
  },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: '100%', resizeMode: 'cover' },
  loading: { fontSize: 13, color: Colors.muted },
});
