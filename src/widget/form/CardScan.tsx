/*
 * Collects pictures of both sides of an identity card and shows them as two pressable cards.
 * Pressing a card opens the recognition screen; its result comes back as an app event, not as a
 * return value, so the component that calls the hook has to stay mounted meanwhile. The hook
 * uploads the cropped picture and keeps the id it gets, and the view turns that id into an address
 * to draw. The front's event also passes on the recognised fields.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';

import { type Identity, RecogEvents, RecogFrom, RecogType } from '@/core/documents';
import { toastLow, withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '../Button';
import { ExploreImages } from '../picture/ExploreImages';
import { Block } from '../row/Section';
import { Colors } from '../theme';
import { useAppEvent } from '../useAppEvent';

interface CardScanOptions {
  /** The ids of the pictures that the server has already. */
  front?: string;
  back?: string;
  /**
   * The first entry of `data` is taken as the new picture's id; a success without one leaves the
   * old picture in place.
   */
  upload: (path: string) => Promise<{ success: boolean; data: string[] }>;
  addressOf: (id: string) => string;
  /** Hears what the front says, as the user has corrected it. */
  onRead: (identity: Identity) => void;
}

/** Both sides of an identity card: each is read by the camera and uploaded at once. */
export function useCardScan({ front = '', back = '', upload, addressOf, onRead }: CardScanOptions) {
  // The options give only the starting ids: `useState` ignores later values, so the ids held by
  // the server should be known on the first render.
  const [ids, setIds] = useState({ front, back });

  // An empty path uploads nothing. The id is merged into the latest state, so that a front and a
  // back whose uploads overlap don't undo each other.
  const uploadImageWithPath = async (path: string, side: keyof typeof ids) => {
    if (!path) return;
    const { success, data } = await withLoading(() => upload(path));
    if (!success) toastLow('上传失败');
    else if (data[0]) setIds((held) => ({ ...held, [side]: data[0] }));
  };

  // The picture's path and data are split off, so `onRead` gets only the remaining fields. It is
  // called before the upload and doesn't wait for it: a failed upload still leaves the fields
  // filled.
  useAppEvent(RecogEvents.CheckResult, ({ cropImagePath, cropImageBase64: _, ...identity }) => {
    onRead(identity);
    void uploadImageWithPath(cropImagePath, 'front');
  });
  useAppEvent(
    RecogEvents.CertificateRecogSucc,
    ({ cropImagePath }) => void uploadImageWithPath(cropImagePath, 'back'),
  );

  // Becomes true when an upload has stored an id other than the one passed in, not as soon as the
  // card is read.
  return { ...ids, addressOf, hasNewFront: ids.front !== front };
}

interface CardScanProps {
  card: ReturnType<typeof useCardScan>;
  /** The user would rather type. Not offered once the card has been read. */
  onType: () => void;
}

export function CardScan({ card, onType }: CardScanProps) {
  const { front, back, addressOf, hasNewFront } = card;
  // Returns a press handler, so calling it while rendering opens nothing yet.
  const read = (recogType: number, from: number) => () =>
    NavigationService.gotoUserCertificateRecog({ recogType, from });
  return (
    <Block title="证件扫描" style={styles.block}>
      <CardPicture
        label="身份证正面"
        uri={front && addressOf(front)}
        placeholder={ExploreImages.idCardFront}
        onPress={read(RecogType.RecogTypeIDCardFront, RecogFrom.NavigationGotoCheck)}
      />
      <CardPicture
        label="身份证背面"
        uri={back && addressOf(back)}
        placeholder={ExploreImages.idCardBack}
        onPress={read(RecogType.RecogTypeIDCardBack, RecogFrom.NavigationGoBack)}
      />
      {hasNewFront ? null : <Button kind="link" name="手动输入" onPress={onType} />}
    </Block>
  );
}

interface CardPictureProps {
  label: string;
  /**
   * An empty string counts as no address, which is what `CardScan` passes for a side without an
   * id.
   */
  uri: string;
  /** Shows while there is no address. */
  placeholder?: ImageSourcePropType;
  /**
   * The height follows as 0.625 of it: the default 256 gives 160.
   */
  width?: number;
  onPress?: () => void;
}

/** A picture in the shape of a card. */
export function CardPicture({ label, uri, placeholder, width = 256, onPress }: CardPictureProps) {
  // Without `onPress` it is announced as an image and gets no handler. The picture inside is
  // hidden from screen readers, as the label already speaks for it.
  return (
    <Pressable
      role={onPress ? 'button' : 'img'}
      accessibilityLabel={label}
      style={styles.place}
      onPress={onPress && (() => onPress())}
    >
      <Image
        source={uri ? { uri } : placeholder}
        accessible={false}
        resizeMode="contain"
        style={[styles.card, { width, height: width * 0.625 }, !!uri && styles.filled]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 12, alignItems: 'center' },
  place: { alignSelf: 'center' },
  card: { borderRadius: 8 },
  filled: { backgroundColor: Colors.ground },
});
