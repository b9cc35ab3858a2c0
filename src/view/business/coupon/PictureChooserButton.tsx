import { showImagePicker } from '@/platform/ImagePicker';
import { ImageButton, type ImageButtonProps } from '@/widget/ImageButton';

const options = { title: '请选择', albumText: '选择相册', quality: 0.8, allowsEditing: true };

/** Opens camera and album for a coupon's picture. What is picked is not used yet. */
export const PictureChooserButton = (look: Pick<ImageButtonProps, 'source' | 'style'>) => (
  <ImageButton
    {...look}
    label="请选择"
    onPress={() => showImagePicker(() => {}, undefined, options)}
  />
);
