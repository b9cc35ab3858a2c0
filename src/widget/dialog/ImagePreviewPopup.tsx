/*
 * Shows one picture in a `ModalBase`, enlarged to a box of fixed height. The owner opens it
 * through the `ref`, and a tap beside it or the back key closes it.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../theme';
import { ModalBase, type ModalHandle } from './ModalBase';

interface ImagePreviewPopupProps {
  /** The picture's address. */
  showHead: string;
  /**
   * Needed to open the popup, since it does not start open by itself.
   */
  ref?: Ref<ModalHandle>;
}

/** Shows a small picture larger. */
export function ImagePreviewPopup({ showHead, ref }: ImagePreviewPopupProps) {
  // The box takes 70% of the window: 280 at a width of 400, which makes the picture square there.
  // At other widths the image is cropped to fill the box.
  const { width } = useWindowDimensions();
  return (
    <ModalBase
      ref={ref}
      renderContent={() => (
        <View style={[styles.box, { width: width * 0.7 }]}>
          <Image source={{ uri: showHead }} accessibilityLabel="大图" style={styles.picture} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 5, backgroundColor: Colors.surface },
  picture: { width: '100%', height: 280 },
});
