import { useState } from 'react';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { ImageRoots } from '@/core/config';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';

interface AvatarProps {
  /** The id of a head picture, or the address of any picture. */
  picture?: string;
  size?: number;
  /** Shown when there is no picture, or when it cannot be loaded. */
  fallback?: string;
  style?: StyleProp<ImageStyle>;
}

const isAddress = (picture: string) => /^(https?|data|file|blob|content):/.test(picture);

const addressOf = (picture: string) =>
  isAddress(picture) ? picture : new ServicePersonalInfo().getUrlGetUserHeaderImageData(picture);

export function Avatar({
  picture,
  size = 50,
  fallback = `${ImageRoots.CHAT_ICON}defaultChatHeaderImage.png`,
  style,
}: AvatarProps) {
  const [missing, setMissing] = useState<string>();
  const uri = picture && picture !== missing ? addressOf(picture) : fallback;
  return (
    <Image
      source={{ uri }}
      onError={() => setMissing(picture)}
      accessible={false}
      style={[{ width: size, height: size, borderRadius: size / 10 }, style]}
    />
  );
}
