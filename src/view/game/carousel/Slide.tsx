/*
 * Draws one picked picture at full width, from its base64 data when there is some and from the
 * default advertisement image otherwise.
 */
import { StyleSheet, View } from 'react-native';

import { Util } from '@/core/Util';
import type { PickedPicture } from '@/platform/ImagePicker';
import { DefaultImages } from '@/service/ImageUrl';
import { Picture } from '@/widget/picture/Picture';
import { Colors } from '@/widget/theme';

/** A picked picture as wide as the carousel would show it. */
export const Slide = ({ picture: { data } }: { picture: PickedPicture }) => (
  <View style={styles.box}>
    <Picture
      uri={data ? Util.ImageBase64Data(data) : DefaultImages.defaultADImage}
      label="轮播图"
      style={styles.picture}
    />
  </View>
);

/**
 * The height is fixed, so slides line up whatever the picture's own proportions.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 15, paddingVertical: 8, backgroundColor: Colors.surface },
  picture: { width: '100%', height: 140 },
});
