import { showImagePicker } from '@/platform/ImagePicker';
import { ImageButton, type ImageButtonProps } from '@/widget/ImageButton';

/** Opens camera and album for a coupon's picture. What is picked is not used yet. */
export const PictureChooserButton = (look: Pick<ImageButtonProps, 'source' | 'style'>) => (
  <ImageButton {...look} label="请选择" onPress={() => showImagePicker(() => {})} />
);
