import type { ImageStyle, StyleProp } from 'react-native';

import { ImageRoots, LQUrl } from '@/core/config';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { Picture } from '../picture/Picture';

interface AvatarProps {
  /** The id of a head picture, or the address of one of the app's own pictures. */
  picture?: string;
  /** In its place, a picture from anywhere: never a text that another user has chosen. */
  address?: string;
  size?: number;
  /** Shown when there is no picture, or when it cannot be loaded. */
  fallback?: string;
  style?: StyleProp<ImageStyle>;
}

/** Users choose their pictures' ids: one that looks like an address must not be fetched from there. */
const addressOf = (picture: string) =>
  picture.startsWith(`${LQUrl.urlImage}/mobile/`)
    ? picture
    : new ServicePersonalInfo().getUrlGetUserHeaderImageData(picture);

export function Avatar({
  picture,
  address = picture && addressOf(picture),
  size = 50,
  fallback = `${ImageRoots.CHAT_ICON}defaultChatHeaderImage.png`,
  style,
}: AvatarProps) {
  return (
    <Picture
      uri={address}
      size={size}
      fallback={{ uri: fallback }}
      style={[{ borderRadius: size / 10, backgroundColor: 'transparent' }, style]}
    />
  );
}
