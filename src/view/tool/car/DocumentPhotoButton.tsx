/*
 * Wraps a picture in a button that opens the image picker and hands the chosen file to the caller.
 */
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

import { Util } from '@/core/Util';
import { MaxSize, type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { ImageButton } from '@/widget/ImageButton';

interface DocumentPhotoButtonProps {
  source: ImageSourcePropType;
  label: string;
  style?: StyleProp<ImageStyle>;
  /**
   * Optional: without it a picked photo goes nowhere.
   */
  onFileUpload?: (path: string, fileName: string) => unknown;
}

const options = { title: '选择图片', albumText: '图片库', quality: 0.8 };

/** The picture of a document, which asks for a photo of the real one. */
export function DocumentPhotoButton({ onFileUpload, ...look }: DocumentPhotoButtonProps) {
  async function take({ uri, fileName }: PickedPicture) {
    const path = Util.isAndroidPlatform() ? uri : uri.replace('file://', '');
    // A picture without a file name gets a fixed one, so the callback always has a name.
    await onFileUpload?.(path, fileName || '未命名文件.jpg');
  }
  const pick = () => showImagePicker(take, new MaxSize(600, 600), options);
  return <ImageButton {...look} onPress={pick} />;
}
