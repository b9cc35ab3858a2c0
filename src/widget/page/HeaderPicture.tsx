import { ImageButton, type ImageButtonProps } from '../ImageButton';

interface HeaderPictureProps extends Omit<ImageButtonProps, 'style'> {
  size?: number;
  /** Paints a picture that was drawn for a white page. */
  tintColor?: string;
}

/** A picture in the header that can be pressed, with room for a thumb around it. */
export const HeaderPicture = ({ size = 24, tintColor, ...button }: HeaderPictureProps) => (
  <ImageButton
    {...button}
    style={{
      width: size,
      height: size,
      marginVertical: (44 - size) / 2,
      marginHorizontal: 15,
      tintColor,
    }}
  />
);
