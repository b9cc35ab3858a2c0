import { type Ref, useImperativeHandle, useRef } from 'react';
import type { NativeSyntheticEvent, ViewProps } from 'react-native';
import { DocumentRead, RecogType } from '@/core/documents';
import { withLoading } from '@/core/events';
import type { CameraHandle } from '@/platform/camera/codes';
import { pickFromAlbum } from '@/platform/ImagePicker';
import { deleteFile } from '@/platform/localFile';
import { nativeModule } from '@/platform/nativeModule';
import { nativeView } from '@/platform/nativeView';
import { useLatest } from '../useLatest';
import { useNewest } from '../useNewest';
import { SpecimenReader } from './SpecimenReader';

export interface CertificateCameraHandle {
  /** Lets the user pick a picture, whose read comes as any other does. */
  selectFromAlbum(): void;
}

interface Props<Read> extends ViewProps {
  /** `RecogType`. Left out: the front of an identity card. */
  recogType?: number;
  onIDCardMessageRead: (read: Read) => void;
}

interface Read {
  data: DocumentRead;
}

const nativeName = 'CertificateCameraView';
const NativeView = nativeView<Props<NativeSyntheticEvent<Read>>>(nativeName);

const names: Record<number, string> = {
  [RecogType.RecogTypeIDCardFront]: '身份证正面',
  [RecogType.RecogTypeIDCardBack]: '身份证背面',
  [RecogType.RecogTypePlate]: '驾驶证',
  [RecogType.RecogTypeDrive]: '行驶证',
};

/** The camera that reads identity cards and licences. */
export function CertificateCameraView({
  recogType = RecogType.RecogTypeIDCardFront,
  onIDCardMessageRead,
  ref,
  ...view
}: Props<Read> & { ref?: Ref<CertificateCameraHandle> }) {
  const camera = useRef<CameraHandle>(null);
  const tell = useLatest(onIDCardMessageRead);
  const begin = useNewest();

  const read = async (picture: string | Promise<string>) => {
    const isNewest = begin();
    const data = await withLoading(async () => {
      const [uri, reader] = await Promise.all([picture, import('@/platform/camera/readSpecimen')]);
      return reader.readDocument(uri, recogType);
    }, '识别中...').catch((error) => void console.log('document:', error));
    if (isNewest()) tell.current({ data: data ?? new DocumentRead() });
  };

  /** A slow device finds the code anew before it has read the photo, and would begin for ever. */
  const isReading = useRef(false);
  const readPhoto = async () => {
    const photo = isReading.current ? undefined : camera.current?.takePhoto();
    if (!photo) return;
    isReading.current = true;
    await read(photo);
    isReading.current = false;
    // Only the cut-outs are wanted, and a document shall not lie about.
    await photo.then(deleteFile).catch(() => {});
  };

  const selectFromAlbum = () => void pickFromAlbum().then((uri) => (uri ? read(uri) : undefined));
  useImperativeHandle(ref, () => nativeModule(nativeName, { selectFromAlbum }));

  return NativeView ? (
    <NativeView
      {...view}
      recogType={recogType}
      onIDCardMessageRead={({ nativeEvent }) => onIDCardMessageRead(nativeEvent)}
    />
  ) : (
    <SpecimenReader
      {...view}
      kind={recogType}
      name={names[recogType] ?? '护照'}
      camera={camera}
      onCode={readPhoto}
      onPicture={read}
    />
  );
}
