/*
 * Shows a single picture on a black page where it can be zoomed. The path from the route becomes
 * an address, the address is measured, and only a picture with a known size is handed to the zoom
 * view. An empty path and a picture that cannot be read end alike, with no size.
 */
import { Image, StyleSheet } from 'react-native';
import type { ShowLargeImageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { fileUri } from '@/platform/fileUri';
import { late } from '@/widget/late';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';

/**
 * The module is imported dynamically instead of being loaded together with this page.
 */
const ZoomView = late(() => import('@/widget/picture/ZoomView'));

/**
 * The promise never rejects: undefined stands for every failure.
 */
const measure = (uri: string) =>
  new Promise<{ width: number; height: number } | undefined>((resolve) => {
    if (!uri) return resolve(undefined);
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => resolve(undefined),
    );
  });

/** One picture, from the server or of the phone, to be looked at closely. */
export default function ShowLargeImage({ route }: ScreenProps<Partial<ShowLargeImageParam>>) {
  // In a browser what follows "file://" is an address of its own.
  const uri = fileUri(route.params.imagePath?.replace(/^file:\/\//, '') ?? '');
  const size = useLoaded(() => measure(uri), { keys: [uri] });
  useHeader({ title: '图片' });
  return (
    <LoadedPage of={size} scrolls={false} failureText="图片加载失败" style={styles.page}>
      {(picture) => (
        <ZoomView picture={picture} onLongPress={() => {}}>
          <Image
            source={{ uri }}
            accessibilityLabel="大图"
            resizeMode="contain"
            style={styles.picture}
          />
        </ZoomView>
      )}
    </LoadedPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: '#000' }, picture: { flex: 1 } });
