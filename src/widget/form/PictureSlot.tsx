import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Util } from '@/core/Util';
import { type MaxSize, type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { DefaultImages } from '@/service/ImageUrl';
import { LoadingSpinner } from '../feedback/LoadingSpinner';
import { Colors } from '../theme';
import { tellFailure, type Upload, uploadedIds, uploadFailure } from './useUploadedPictures';

interface SlotOptions {
  /** The picture that the server has already. */
  id?: string;
  addressOf?: (id: string) => string;
  limit?: MaxSize;
}

/**
 * One picture of a form, uploaded as soon as it is picked. A new one replaces it; when that one's
 * upload fails, the one from before comes back.
 *
 *     const licence = useUploadedPicture(({ path }) => new ServiceX().callUploadImage([path]));
 *     <PictureSlot label="营业执照" {...licence.slot} />
 *     const save = () => submitOnce(async () => send({ image_id: await licence.id() }));
 */
export function useUploadedPicture(upload: Upload, options: SlotOptions = {}) {
  const { id = '', addressOf, limit } = options;
  const [stored, setStored] = useState({ id, uri: (id && addressOf?.(id)) || '' });
  const [sending, setSending] = useState<string>();
  const latest = useRef<{ picture?: PickedPicture; id: string; upload?: Promise<boolean> }>({ id });

  async function send(picture: PickedPicture): Promise<boolean> {
    const uri = Util.ImageBase64Data(picture.data);
    latest.current.picture = picture;
    setSending(uri);
    const { ids, message } = await uploadedIds(upload, picture);
    if (latest.current.picture !== picture) return true;
    setSending(undefined);
    latest.current = { id: ids[0] ?? latest.current.id };
    if (ids[0]) setStored({ id: ids[0], uri });
    else tellFailure(message);
    return ids.length > 0;
  }

  /** For a picture that comes from elsewhere, as from the camera that reads documents. */
  const take = (picture: PickedPicture) => {
    latest.current.upload = send(picture);
  };

  return {
    slot: {
      uri: sending ?? stored.uri,
      isUploading: sending !== undefined,
      onPress: () => showImagePicker(take, limit),
    },
    take,
    isEmpty: !sending && !stored.id,

    /** The id after the running upload, empty without a picture. Rejects when that upload fails. */
    async id(): Promise<string> {
      while (latest.current.upload) {
        if (!(await latest.current.upload)) throw uploadFailure();
      }
      return latest.current.id;
    },
  };
}

interface PictureSlotProps {
  label: string;
  uri: string;
  isUploading?: boolean;
  onPress: () => void;
  /** The address of what shows while there is no picture. */
  placeholder?: string;
  width?: number;
  height?: number;
}

export function PictureSlot(props: PictureSlotProps) {
  const { label, uri, isUploading, onPress, width = 80, height = 80 } = props;
  const { placeholder = DefaultImages.defaultImgBtn } = props;
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      aria-busy={isUploading}
      style={[styles.slot, { width, height }]}
      onPress={() => onPress()}
    >
      <Image
        source={{ uri: uri || placeholder }}
        accessible={false}
        resizeMode={uri ? 'cover' : 'contain'}
        style={{ width, height }}
      />
      {isUploading ? (
        <View style={styles.veil}>
          <LoadingSpinner />
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  slot: { marginVertical: 10, borderRadius: 10, overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.veil,
  },
});
