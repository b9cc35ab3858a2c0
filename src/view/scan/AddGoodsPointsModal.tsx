/*
 * Tells the user about a point gained, in a box over a dimmed screen. The parent owns the
 * visibility: the cover, the button and the layer's own close request all just call back with
 * false.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Button } from '@/widget/Button';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface AddGoodsPointsModalProps {
  show: boolean;
  /** Called with false when it wants to close. */
  closeModal: (show: boolean) => void;
}

export function AddGoodsPointsModal({ show, closeModal }: AddGoodsPointsModalProps) {
  // Nothing is mounted while hidden, so no cover is left to catch touches.
  if (!show) return null;
  const close = () => closeModal(false);
  // The cover comes before the box and is its sibling, so the box lies on top and a tap inside it
  // does not close.
  return (
    <ModalLayer onRequestClose={close}>
      <Pressable accessible={false} style={styles.cover} onPress={close} />
      <View style={styles.box}>
        <Image
          source={{ uri: `${ImageRoots.ORVANE_ICON}popupWindowsBgimg.png` }}
          style={StyleSheet.absoluteFill}
        />
        <ZText style={TextStyles.heading}>获得1积分</ZText>
        <ZText style={TextStyles.detail}>欢迎继续添加其他商品信息</ZText>
        <Button kind="link" name="确定" style={styles.button} onPress={close} />
      </View>
    </ModalLayer>
  );
}

/**
 * The automatic margin centres the box, and `overflow` clips the picture to its round corners.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: {
    width: 270,
    height: 180,
    margin: 'auto',
    alignItems: 'center',
    justifyContent: 'flex-end',
    rowGap: 4,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: Colors.surface,
  },
  button: { width: '100%', height: 44 },
});
