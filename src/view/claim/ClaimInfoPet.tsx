/*
 * Claims a pet, keeping its pictures in state of their own beside the values of the form. The
 * picker adds to them, the newest is previewed, and send passes the paths of them all along with
 * the pet.
 */
import { useState } from 'react';
import { Util } from '@/core/Util';
import { validators } from '@/core/validators';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { RequestClaimAddPetOtherContact, ServiceClaimPet } from '@/service/ServiceClaimPet';
import { breedStates, claimKinds, petSexes } from '@/widget/claim/claimKinds';
import { ClaimForm } from './form/ClaimForm';
import { type Fields, isFilled } from './form/fields';

/**
 * The age is text here, so that the field can be empty; send deals with that case.
 */
const initial = { ...new RequestClaimAddPetOtherContact(), pet_age: '' };

const fields: Fields<typeof initial> = {
  pet_name: {
    title: '昵称',
    placeholder: '黑子',
    isStarred: true,
    check: [isFilled, '请输入宠物姓名'],
  },
  pet_type: { title: '类型', placeholder: '狗', check: [isFilled, '请输入宠物类型'] },
  pet_varieties: { title: '品种', placeholder: '哈士奇', check: [isFilled, '请输入宠物品种'] },
  pet_age: { title: '年龄', placeholder: '1', check: [validators.IsNumber, '请输入宠物年龄'] },
  pet_color: { title: '毛色', placeholder: '黑白相间', check: [isFilled, '请输入宠物毛色'] },
  pet_sex: { title: '性别', options: petSexes },
  pet_birth: { title: '婚恋情况', options: breedStates },
};

/** Claims a pet. Its pictures travel with the claim; the last one is shown. */
export default function ClaimInfoPet() {
  const [pictures, setPictures] = useState<PickedPicture[]>([]);
  const last = pictures.at(-1);
  return (
    <ClaimForm
      kind={claimKinds.pet}
      initial={initial}
      sections={[fields]}
      picture={{
        label: '上传宠物图片',
        placeholder: 'claimPetDefaultImage.png',
        uri: last ? Util.ImageBase64Data(last.data) : '',
        // The picker answers long after the render that opened it, so the picture is added to
        // those held by then. Picking again adds a picture and replaces none.
        onPress: () => showImagePicker((picked) => setPictures((held) => [...held, picked])),
      }}
      isDisabled={({ pet_name }) => !pet_name}
      send={(values) => {
        // An empty age is sent as the number 0, while '3' stays the text '3'.
        const pet = { ...values, pet_age: values.pet_age || 0 };
        return new ServiceClaimPet().callPoseAddPetInfo(
          pet,
          pictures.map(({ path }) => path),
        );
      }}
    />
  );
}
