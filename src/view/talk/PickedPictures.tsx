/*
 * Holds the pictures chosen for a form and offers two ways to show them. The form calls
 * `usePickedPictures` once and hands the result to `PictureStrip` or `PictureBox`, which pick and
 * delete through it. On sending, the form calls `upload` with its own service call and gets back
 * the reply with the ids.
 */
import { useRef, useState } from 'react';
import { Image, type ImageStyle, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ResponseTexts } from '@/core/records';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { SettlingRow, SettlingRows } from '@/widget/list/SettlingRow';
import { DeletableImage } from '@/widget/picture/DeletableImage';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { Row } from '@/widget/row/Row';
import { Colors } from '@/widget/theme';

/** The pictures of a form that uploads them only when it is sent. */
export function usePickedPictures() {
  const [imageData, setImageData] = useState<PickedPicture[]>([]);
  // The last successful upload, with the very array it was made from. It is a ref because a change
  // to it needs no new render.
  const uploaded = useRef<{ pictures: PickedPicture[]; reply: ResponseTexts }>(undefined);
  return {
    imageData,
    /** A further attempt with the same pictures gets the ids that they have already. */
    async upload(send: (paths: string[]) => Promise<ResponseTexts>) {
      // Compares the arrays by identity, which works because picking and deleting make a new one.
      // If A was uploaded but the form then failed, sending again reuses A's reply; after B is
      // added, `[A, B]` is another array and both are uploaded.
      if (uploaded.current?.pictures === imageData) return uploaded.current.reply;
      const reply = await send(imageData.map(({ path }) => path));
      // A failed reply is not kept, so the next attempt uploads again.
      if (reply.success) uploaded.current = { pictures: imageData, reply };
      return reply;
    },
    // The picker answers later, so the picture is added to what is held at that moment, not to the
    // list of the render that opened it.
    pick: () => showImagePicker((picture) => setImageData((held) => [...held, picture])),
    // Removes by object identity, so another pick with equal content stays.
    deleteImage: (picture: PickedPicture) =>
      setImageData((held) => held.filter((other) => other !== picture)),
  };
}

type Picked = { of: ReturnType<typeof usePickedPictures> };

function Thumbnail({ of, picture, size }: Picked & { picture: PickedPicture; size: ImageStyle }) {
  // The preview is drawn from the picture's own data, and the large view gets the same url; `path`
  // serves for the upload.
  const url = Util.ImageBase64Data(picture.data);
  return (
    <DeletableImage
      source={{ uri: url }}
      style={[styles.picture, size]}
      onPress={() => NavigationService.gotoChatShowLargePic({ url })}
      cornerPress={() => of.deleteImage(picture)}
    />
  );
}

/** Any number of pictures, in a row. */
export const PictureStrip = ({ of }: Picked) => (
  <View>
    <Row title="上传图片" icon={ExploreImages.addPic} onPress={of.pick} />
    {of.imageData.length > 0 ? (
      <ScrollView horizontal contentContainerStyle={styles.strip}>
        <SettlingRows>
          {of.imageData.map((picture, at) => (
            <SettlingRow key={picture.uri} id={picture.uri} index={at}>
              <Thumbnail of={of} picture={picture} size={styles.small} />
            </SettlingRow>
          ))}
        </SettlingRows>
      </ScrollView>
    ) : null}
  </View>
);

/** Room for one large picture. */
export const PictureBox = ({ of }: Picked) => (
  <View style={styles.box}>
    {of.imageData.map((picture) => (
      <View key={picture.uri}>
        <Thumbnail of={of} picture={picture} size={styles.large} />
      </View>
    ))}
    {of.imageData.length === 0 ? (
      <Pressable
        role="button"
        accessibilityLabel="添加图片"
        style={[styles.large, styles.add]}
        onPress={of.pick}
      >
        <Image source={ExploreImages.addPicBig} accessible={false} style={styles.sign} />
      </Pressable>
    ) : null}
  </View>
);

/**
 * `large` sizes both the picture and the add button that it replaces, so the box keeps its height
 * when one picture is picked.
 */
const styles = StyleSheet.create({
  strip: { paddingHorizontal: 15, paddingTop: 5, paddingBottom: 15, columnGap: 12 },
  picture: { borderRadius: 6 },
  small: { width: 80, height: 80 },
  large: { width: 270, height: 260 },
  add: { alignItems: 'center', justifyContent: 'center' },
  sign: { width: 130, height: 130 },
  box: {
    margin: 15,
    padding: 15,
    alignItems: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: Colors.disabled,
  },
});
