/*
 * Draws the picture part of a bill form: a wrapping grid of the pictures held so far, and below it
 * a button that asks for another. All state lives in the `bill` object made by `useBill`. A picked
 * picture goes to `bill.uploadImage`, which adds a tile at once and later swaps it for one with
 * the final state, so this view simply redraws.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { UploadState } from '@/core/enumerations';
import { showImagePicker } from '@/platform/ImagePicker';
import { SettlingRow, SettlingRows } from '@/widget/list/SettlingRow';
import { DeletableImage } from '@/widget/picture/DeletableImage';
import { Block } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import type { useBill } from './useBill';

/**
 * The caption and colour for a tile, looked up by its `uploadState` with no fallback. A new upload
 * state needs an entry here, or drawing its tile would throw.
 */
const states = {
  [UploadState.success]: { text: '已上传√', color: Colors.success },
  [UploadState.fail]: { text: '上传失败✘', color: Colors.danger },
  [UploadState.uploading]: { text: '上传中...', color: Colors.muted },
};

/**
 * A tile without an uploaded id is identified by the object itself, so two picks of one picture
 * stay apart. The corner hands back that same object, because `deleteImage` filters by identity
 * and a copy would remove nothing.
 */
export const BillPictures = ({ bill }: { bill: ReturnType<typeof useBill> }) => (
  <Block style={styles.block}>
    <ZText style={styles.title}>小票上传:</ZText>
    {bill.pictures.length > 0 ? (
      <View style={styles.tiles}>
        <SettlingRows>
          {bill.pictures.map((tile, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: one picture may be picked twice
            <SettlingRow key={at} id={tile.uploadedImageId || tile} index={at}>
              <DeletableImage
                source={{ uri: tile.imgUri }}
                style={styles.picture}
                cornerPress={() => bill.deleteImage(tile)}
              />
              <ZText style={[styles.state, { color: states[tile.uploadState].color }]}>
                {states[tile.uploadState].text}
              </ZText>
            </SettlingRow>
          ))}
        </SettlingRows>
      </View>
    ) : null}
    <Pressable role="button" style={styles.add} onPress={() => showImagePicker(bill.uploadImage)}>
      <Image
        source={{ uri: `${ImageRoots.EXPLORE_ICON}cameraIcon.png` }}
        accessible={false}
        style={styles.camera}
      />
      <ZText style={TextStyles.detail}>添加相关小票图片</ZText>
    </Pressable>
  </Block>
);

const styles = StyleSheet.create({
  block: { rowGap: 12 },
  title: { fontSize: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picture: { width: 70, height: 70, borderRadius: 5 },
  state: { marginTop: 4, fontSize: 12, textAlign: 'center' },
  add: {
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderStyle: 'dashed',
    borderColor: Colors.disabled,
  },
  camera: { width: 30, height: 30 },
});
