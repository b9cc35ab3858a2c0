import { ImageRoots } from '@/core/config';
import { HeaderPicture } from './HeaderPicture';

/** The plus in the header of a list. */
export const AddButton = (button: { label: string; onPress: () => void }) => (
  <HeaderPicture source={{ uri: `${ImageRoots.HOME_ICON}add.png` }} size={25} {...button} />
);
