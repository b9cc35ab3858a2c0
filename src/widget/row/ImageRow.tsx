import { Image, StyleSheet } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { ZText } from '../ZText';
import { PressRow } from './PressRow';

interface ImageRowProps {
  title: string;
  /** The id of a head picture, or a picture that was just picked. */
  image?: string | { data: string };
  /** Shown when there is no picture. */
  msg?: string;
  rightIcon?: string;
  /** Without it the row only tells, and has no arrow. */
  onPress?: () => void;
}

/** A settings row with a picture or a value. */
export function ImageRow({ title, image = '', msg, rightIcon = arrow, onPress }: ImageRowProps) {
  return (
    <PressRow onPress={onPress} style={styles.row}>
      <ZText style={styles.title}>{title}</ZText>
      {image ? (
        <Image source={{ uri: address(image) }} style={styles.picture} />
      ) : (
        <ZText style={styles.msg} numberOfLines={1}>
          {msg}
        </ZText>
      )}
      {onPress ? <Image source={{ uri: rightIcon }} style={styles.icon} /> : null}
    </PressRow>
  );
}

const arrow = `${ImageRoots.HOME_ICON}next.png`;

const address = (image: string | { data: string }) =>
  typeof image === 'string'
    ? new ServicePersonalInfo().getUrlGetUserHeaderImageData(image)
    : Util.ImageBase64Data(image.data);

const styles = StyleSheet.create({
  row: { height: 50, paddingHorizontal: 15 },
  title: { flexShrink: 0, maxWidth: '70%', fontSize: 18 },
  picture: {
    width: 36,
    height: 36,
    marginLeft: 'auto',
    borderRadius: 18,
    borderWidth: 0.5,
    borderColor: '#000',
  },
  msg: { flex: 1, marginLeft: 10, textAlign: 'right', fontSize: 16, color: '#666' },
  icon: { width: 20, height: 20, marginLeft: 6 },
});
