/*
 * Fills a black page with one picture. A url in the route wins and is shown straight from its
 * address; otherwise the image of a chat message is fetched through TIMNative by message id and
 * size. For a message, the first load picks the size, and its result lands in imageObject, which
 * the zoom view, the button for the whole picture and the save menu all depend on. Loads and saves
 * draw on the same useNewest check, so that work finished late does not act on a screen that has
 * moved on.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { toast, toastLow, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { ImageMessageItem } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { fileUri } from '@/platform/fileUri';
import type { MessageViewEntity } from '@/service/im/chatRecords';
import type { ZElemImageViewObject } from '@/service/im/imRecords';
import { TIMDefines } from '@/service/im/TIMDefines';
import { TIMNative } from '@/service/im/TIMNative';
import { ActionSheet } from '@/widget/dialog/ActionSheet';
import { late } from '@/widget/late';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { useNewest } from '@/widget/useNewest';
import { ZText } from '@/widget/ZText';
import { SlowSpinner } from './message/SlowSpinner';

/**
 * The import sits inside a function, so late decides when the zoom module is loaded.
 */
const ZoomView = late(() => import('@/widget/picture/ZoomView'));

const { Original, Large } = TIMDefines.TIMImageType;

/** One picture over the whole screen: any by its address, or that of a chat message. */
export default function ChatShowLargePic({ route }: ScreenProps<Partial<ImageMessageItem>>) {
  const { url, message } = route.params;
  useHeader({ headerStyle: { backgroundColor: '#000' } });
  return (
    <PageContainer style={styles.page}>
      {url ? <AddressedPicture url={url} /> : null}
      {!url && message?.image ? <MessagePicture message={message} /> : null}
    </PageContainer>
  );
}

/** A tap on it goes back. */
function AddressedPicture({ url }: { url: string }) {
  // Starts as true, so the spinner lies over the picture from the first render. onLoadEnd comes
  // after a failure as well as a success, so the spinner also goes away when the toast reports an
  // error.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <Pressable
      role="button"
      accessibilityLabel="关闭图片"
      style={styles.picture}
      onPress={NavigationService.goBack}
    >
      <Image
        source={{ uri: url }}
        resizeMode="contain"
        style={styles.picture}
        onLoadEnd={() => setIsLoading(false)}
        onError={() => toast('图片加载失败，请稍后重试')}
      />
      {isLoading ? (
        <View style={styles.loading}>
          <SlowSpinner label="加载中" />
        </View>
      ) : null}
    </Pressable>
  );
}

/** The picture of a chat message: first in a size for screens, and whole when that shows more. */
function MessagePicture({ message }: { message: MessageViewEntity }) {
  const [imageObject, setImageObject] = useState<ZElemImageViewObject>();
  const [showButton, setShowButton] = useState(false);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // load and _savePic both call this at their start, and ask the check it returns after their
  // await, before they touch the screen.
  const begin = useNewest();

  const sizes = message.image?.imageList ?? [];
  const original = sizes.find(({ type }) => type === Original);
  const large = sizes.find(({ type }) => type === Large);

  // offersMore tells whether the button for the whole picture stands below the loaded one. It is
  // set only along with a new picture, so a failed load of the original leaves the earlier picture
  // and its button in place.
  const load = async (size: number, offersMore: boolean) => {
    const isNewest = begin();
    try {
      const loaded = await withLoading(() =>
        TIMNative.loadImageBase64Data(message.messageId, size),
      );
      if (!isNewest()) return;
      setImageObject(loaded);
      setShowButton(offersMore);
    } catch (error) {
      // Object() turns a null or undefined rejection into an empty object, so the destructuring
      // cannot throw. This message is the text of the error and hides the chat message of the same
      // name.
      const { code, message } = Object(error) as { code?: number; message?: string };
      if (isNewest()) toast(`下载图片失败,code:${code} desc:${message}`);
    }
  };

  const viewLargeImage = () => load(Original, false);

  const _judegPicType = useEffectEvent(() => {
    // An original that already has a file path is loaded at once, and no button is needed.
    if (original?.filePath) return void viewLargeImage();
    if (!large) return;
    // Both sides must be strictly larger: with a large size of 720 by 960, an original of 3000 by
    // 4000 brings the button, while one of 720 by 2000 does not.
    const isLarger = original && original.width > large.width && original.height > large.height;
    void load(Large, Boolean(isLarger));
  });
  // Runs on mount only. The effect event lets it read the sizes without naming them as
  // dependencies, so a new message object does not start another load.
  useEffect(() => _judegPicType(), []);

  const _savePic = async (image: ZElemImageViewObject) => {
    const isOpen = begin();
    // A rejected save counts as false, so both kinds of failure end in the same toast.
    const isSaved = await TIMNative.saveImage(image).catch(() => false);
    toastLow(isSaved ? '下载成功' : '下载失败');
    // The toast shows in either case, but going back after the user has left would close some
    // other screen.
    if (isSaved && isOpen()) NavigationService.goBack();
  };

  if (!imageObject) return null;
  return (
    <>
      <ZoomView picture={imageObject} onLongPress={() => setIsMenuOpen(true)}>
        <Image
          source={{ uri: fileUri(imageObject.filePath) }}
          accessibilityLabel="图片"
          resizeMode="contain"
          style={styles.picture}
        />
      </ZoomView>
      {showButton ? (
        <Pressable role="button" style={styles.whole} onPress={viewLargeImage}>
          <ZText style={styles.wholeText}>查看原图</ZText>
        </Pressable>
      ) : null}
      <ActionSheet
        isOpen={isMenuOpen}
        close={() => setIsMenuOpen(false)}
        actions={[{ text: '保存到相册', onPress: () => void _savePic(imageObject) }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  page: { backgroundColor: '#000' },
  picture: { flex: 1 },
  whole: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: 'rgba(60, 60, 60, 0.8)',
  },
  wholeText: { fontSize: 14, color: Colors.surface },
});
