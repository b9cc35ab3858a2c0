import { ImageRoots } from '@/core/config';
import { HeaderPicture } from '@/widget/page/HeaderPicture';

/** The plus in the header of a list of cards. */
export const AddButton = (button: { label: string; onPress: () => void }) => (
  <HeaderPicture source={{ uri: `${ImageRoots.HOME_ICON}add.png` }} size={25} {...button} />
);
