import type { Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { fileUri } from '@/platform/fileUri';
import { showImagePicker } from '@/platform/ImagePicker';
import { Button } from '@/widget/Button';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { edges } from '@/widget/page/edges';
import { DeletableImage } from '@/widget/picture/DeletableImage';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { useKeyboardHeight } from '@/widget/useKeyboardHeight';

export class ParamForAddRelatedPerson {
  name = '';
  address = '';
  phone = '';
  urgentMedicine = '';
  /** Where the photo lies on the phone. */
  imageUri = '';
}

interface AddRelatedPersonDialogProps {
  /** Answers whether the person has been added. */
  onAdd: (person: ParamForAddRelatedPerson) => Promise<boolean>;
  ref: Ref<ModalHandle>;
}

/** A related person, entered by hand. What was entered stays until it has reached the server. */
export function AddRelatedPersonDialog({ onAdd, ref }: AddRelatedPersonDialogProps) {
  const { width, height } = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  const form = useForm(new ParamForAddRelatedPerson());
  const { imageUri } = form.values;

  const pick = () => showImagePicker(({ uri }) => form.set({ imageUri: uri }));

  const submit = async (dialog: ModalHandle) => {
    if (!imageUri) return toast('请上传一张图片');
    dialog.closeModal();
    if (await onAdd(form.values)) form.reset();
  };

  const photo = imageUri ? (
    <DeletableImage
      source={{ uri: fileUri(imageUri) }}
      style={styles.photo}
      onPress={pick}
      cornerPress={() => form.set({ imageUri: '' })}
    />
  ) : (
    <ImageButton
      label="照片上传"
      source={{ uri: `${ImageRoots.EXPLORE_ICON}claimFamilyDefaultImage.png` }}
      style={styles.photo}
      onPress={pick}
    />
  );

  const content = (dialog: ModalHandle) => (
    <View style={[styles.page, { width, height: height - keyboard }]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: height * 0.15 }}
      >
        <Section>
          <FormLine title="照片上传">
            <View style={styles.place}>{photo}</View>
          </FormLine>
          <FormRow title="名字" placeholder="请输入姓名" {...form.text('name')} />
          <FormRow title="通讯地址" placeholder="请输入地址" {...form.text('address')} />
          <FormRow
            title="手机号"
            placeholder="请输入手机号"
            keyboardType="phone-pad"
            {...form.text('phone')}
          />
          <FormRow title="紧急用药" placeholder="请输入紧急用药" {...form.text('urgentMedicine')} />
        </Section>
        <View style={styles.buttons}>
          <Button
            size="wide"
            kind="plain"
            name="返回"
            style={styles.half}
            onPress={dialog.dismiss}
          />
          <Button size="wide" name="确定" style={styles.half} onPress={() => submit(dialog)} />
        </View>
      </ScrollView>
    </View>
  );

  return (
    <ModalBase
      ref={ref}
      coverClickable={false}
      showAnimationType="timing"
      renderContent={content}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: edges.bottom, backgroundColor: Colors.surface },
  place: { paddingVertical: 12, alignItems: 'flex-start' },
  photo: { width: 80, height: 80, borderRadius: 10 },
  buttons: { padding: 15, flexDirection: 'row', columnGap: 15 },
  half: { flex: 1 },
});
