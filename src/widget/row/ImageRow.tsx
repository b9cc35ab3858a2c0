import { Image, StyleSheet } from 'react-native';

import { Util } from '@/core/Util';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { Row } from './Row';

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

/** A row with a head picture, or with a value while there is none. */
export const ImageRow = ({ image, msg, rightIcon, ...row }: ImageRowProps) => (
  <Row {...row} value={image ? undefined : msg} arrow={rightIcon}>
    {image ? <Image source={{ uri: address(image) }} style={styles.picture} /> : null}
  </Row>
);

const address = (image: string | { data: string }) =>
  typeof image === 'string'
    ? new ServicePersonalInfo().getUrlGetUserHeaderImageData(image)
    : Util.ImageBase64Data(image.data);

const styles = StyleSheet.create({
  picture: { width: 36, height: 36, borderRadius: 18, borderWidth: 0.5, borderColor: 'black' },
});
