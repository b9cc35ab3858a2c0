import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { ImageRoots, LQUrl } from '@/core/config';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';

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
  const [missing, setMissing] = useState<string>();
  const uri = address && address !== missing ? address : fallback;
  return (
    <Image
      source={{ uri }}
      onError={() => setMissing(address)}
      accessible={false}
      style={[{ width: size, height: size, borderRadius: size / 10 }, style]}
    />
  );
}
