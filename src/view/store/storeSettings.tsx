/*
 * Gathers what forms about a store share: a default picture and name, the upload of the head
 * picture, and a row for choosing business hours. The picture hook hands `uploadHead` to the
 * general upload hook, which gets the reply back. The hours row keeps no times itself: each half
 * receives a value and a change handler from the form, and a chosen time travels back through that
 * handler.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { MineStorage } from '@/core/featureStorage';
import { MaxSize } from '@/platform/ImagePicker';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceShopManager } from '@/service/ServiceShopManager';
import { Button } from '@/widget/Button';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { FormLine } from '@/widget/form/FormRow';
import { useUploadedPicture } from '@/widget/form/PictureSlot';
import type { Upload } from '@/widget/form/useUploadedPictures';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { HourMinutePicker } from './HourMinutePicker';

export const defaultStorePicture = `${ImageRoots.MINE_ICON}defaultStoreHeadImage.png`;

/**
 * A missing nickname counts as empty and gives "的小店"; the nickname "小王" gives "小王的小店".
 */
export const defaultShopName = (nickName = '') => `${nickName}的小店`;

/**
 * A successful upload also stores the reply's data as the head picture's address. That write is
 * not awaited, so the form gets its reply without waiting for storage; a failed reply leaves the
 * stored address as it was.
 */
const uploadHead: Upload = async ({ path }) => {
  const reply = await new ServiceShopManager().callUploadShopImage([path]);
  if (reply.success) void MineStorage.setStoreHeaderImgUri(reply.data);
  return reply;
};

/** The store's head picture in a form. */
export const useStorePicture = (id?: string) =>
  useUploadedPicture(uploadHead, {
    id,
    addressOf: ImageUrl.getStoreInformationImage,
    limit: new MaxSize(250, 225),
  });

/**
 * The form owns the time; `value` is shown exactly as given, so it must already be formatted text.
 */
interface TimeField {
  value: string;
  onChange: (time: string) => void;
}

interface BusinessHoursRowProps {
  title: string;
  start: TimeField;
  end: TimeField;
  isAtRight?: boolean;
}

export const BusinessHoursRow = ({ title, start, end, isAtRight }: BusinessHoursRowProps) => (
  <FormLine title={title}>
    <View style={[styles.hours, isAtRight && styles.atRight]}>
      <TimeButton label="开始时间" {...start} />
      <ZText style={TextStyles.detail}>至</ZText>
      <TimeButton label="结束时间" {...end} />
    </View>
  </FormLine>
);

/**
 * Each button has its own picker and opens it through the ref, so start and end cannot mix up
 * their choices. The name joins label and value, while the child shows the value alone.
 */
function TimeButton({ label, value, onChange }: TimeField & { label: string }) {
  const picker = useRef<ModalHandle>(null);
  return (
    <>
      <Button
        kind="plain"
        size="small"
        name={`${label} ${value}`}
        style={styles.time}
        onPress={() => picker.current?.show()}
      >
        {value}
      </Button>
      <HourMinutePicker ref={picker} onChoose={onChange} />
    </>
  );
}

const styles = StyleSheet.create({
  hours: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  atRight: { justifyContent: 'flex-end' },
  time: { fontSize: 15, borderRadius: 5 },
});
