import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { DefaultImages } from '@/service/ImageUrl';
import { ImageButton } from '../ImageButton';
import { SettlingRow, SettlingRows } from '../list/SettlingRow';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

/** A picture's address, or one that was just picked. */
export type Photo = string | PickedPicture;

export interface PhotoPickerGridHandle {
  /** Replaces the pictures. */
  defaultPhoto(photos: Photo[]): void;
  /** Takes one away, as its badge does. */
  _deleteImage(index: number): void;
}

interface PhotoPickerGridProps {
  /** The pictures at the start. */
  imageUrl?: Photo[];
  /** False: the pictures are only shown. */
  isShowAdd?: boolean;
  maxImageNum?: number;
  /** Makes the tile that adds a picture a dashed box with a camera and these words. */
  addText?: string;
  /** Told each picture that was picked. */
  callBack?: (picture: PickedPicture) => void;
  deleteImage?: (index: number) => void;
  isShowCoverImage?: boolean;
  /** When given, a tap makes a picture the cover instead of showing it large. */
  coverImageFun?: (index: number) => void;
  ref?: Ref<PhotoPickerGridHandle>;
}

const addressOf = (photo: Photo) =>
  typeof photo === 'string' ? photo : Util.ImageBase64Data(photo.data);

/** The picture field of the forms, with a row's margins. `useUploadedPictures` keeps what the server knows of them. */
export function PhotoPickerGrid({
  imageUrl = [],
  isShowAdd = true,
  maxImageNum = Number.POSITIVE_INFINITY,
  addText,
  callBack,
  deleteImage,
  isShowCoverImage,
  coverImageFun,
  ref,
}: PhotoPickerGridProps) {
  const [photos, setPhotos] = useState(imageUrl);
  const [coverImage, setCoverImage] = useState(0);
  // Pictures come and go between two renders, too.
  const latest = useRef(photos);

  const defaultPhoto = (next: Photo[]) => {
    latest.current = next;
    setPhotos(next);
  };

  const _deleteImage = (index: number) => {
    defaultPhoto(latest.current.filter((_photo, at) => at !== index));
    if (coverImage >= latest.current.length) {
      setCoverImage(0);
      coverImageFun?.(0);
    }
    deleteImage?.(index);
  };

  const add = (picture: PickedPicture) => {
    defaultPhoto([...latest.current, picture]);
    callBack?.(picture);
  };

  const press = (index: number, url: string) => {
    if (!coverImageFun) return NavigationService.gotoChatShowLargePic({ url });
    setCoverImage(index);
    coverImageFun(index);
  };

  useImperativeHandle(ref, () => ({ defaultPhoto, _deleteImage }));

  return (
    <View style={styles.grid}>
      <SettlingRows>
        {photos.map((photo, index) => {
          const uri = addressOf(photo);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a tile holds nothing but its picture
            <SettlingRow key={index} id={uri} index={index}>
              <ImageButton
                source={{ uri }}
                label={coverImageFun ? '设为封面' : '查看图片'}
                style={styles.picture}
                onPress={() => press(index, uri)}
              />
              {isShowCoverImage && index === coverImage ? (
                <Image
                  source={{ uri: `${ImageRoots.WIDGET}cover.png` }}
                  accessibilityLabel="封面"
                  style={styles.cover}
                />
              ) : null}
              {isShowAdd ? (
                <View style={styles.badge}>
                  <ImageButton
                    source={{ uri: `${ImageRoots.WIDGET}delete.png` }}
                    label="删除图片"
                    style={styles.cross}
                    onPress={() => NavigationService.isTapMeant && _deleteImage(index)}
                  />
                </View>
              ) : null}
            </SettlingRow>
          );
        })}
      </SettlingRows>
      {isShowAdd && photos.length < maxImageNum ? (
        <View>
          {addText ? (
            <Pressable
              role="button"
              style={[styles.picture, styles.dashed]}
              onPress={() => showImagePicker(add)}
            >
              <Image
                source={{ uri: `${ImageRoots.EXPLORE_ICON}cameraIcon.png` }}
                accessible={false}
                style={styles.camera}
              />
              <ZText style={TextStyles.note}>{addText}</ZText>
            </Pressable>
          ) : (
            <ImageButton
              source={{ uri: DefaultImages.defaultImgBtn }}
              label="添加图片"
              style={styles.picture}
              onPress={() => showImagePicker(add)}
            />
          )}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 10 },
  dashed: {
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.disabled,
  },
  camera: { width: 28, height: 28 },
  cover: { position: 'absolute', top: 0, left: 0, width: 25, height: 25 },
  badge: { position: 'absolute', top: -10, right: -10 },
  /** The cross itself measures 15; the rest is room for a finger. */
  cross: { width: 15, height: 15, margin: 6 },
});
