import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Avatar } from '@/widget/people/Avatar';

interface HeadPictureButtonProps {
  /** The picture's id. */
  picture?: string;
  /** The picture as it was just picked. */
  address?: string;
  size: number;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  /** What tells of the upload. */
  children: ReactNode;
}

/** The user's round head picture, which a tap replaces. */
export function HeadPictureButton(props: HeadPictureButtonProps) {
  const { picture, address, size, style, onPress, children } = props;
  return (
    <Pressable role="button" accessibilityLabel="上传头像" style={style} onPress={onPress}>
      <Avatar
        picture={picture}
        address={address}
        fallback={`${ImageRoots.MINE_ICON}defaultHeader.png`}
        size={size}
        style={{ borderRadius: size / 2 }}
      />
      {children}
    </Pressable>
  );
}
