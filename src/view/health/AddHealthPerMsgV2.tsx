/*
 * Collects whose health file it is, by scanning an identity card or by typing. Both ways fill the
 * same form, so the user can switch between them and keep what is there. A file that already has
 * an id is saved from here, while a new one goes on to the blood and allergy step with all that
 * was gathered. What is entered in that step comes back through `keep` and is passed along again
 * the next time.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { timePattern } from '@/core/dateFormat';
import { EmergencyContactRelationArray, RelationType } from '@/core/enumerations';
import { toast, toastLow, withLoading } from '@/core/events';
import { IdentityOptions } from '@/core/IdentityOptions';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/stack';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { CaseReportInfo, ServiceCaseReport } from '@/service/ServiceCaseReport';
import { Button } from '@/widget/Button';
import { CardPicture, CardScan, useCardScan } from '@/widget/form/CardScan';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { DateRow } from '@/widget/form/DateRow';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { NavigationFromAddHealthPerMsg, saveCaseReport } from './caseReports';

const { RelationType_Family, RelationType_Friend, RelationType_Workmate, RelationType_Self } =
  RelationType;
const others: number[] = [RelationType_Family, RelationType_Friend, RelationType_Workmate];

/**
 * Made once outside the component, as it never changes; two rows share it.
 */
const optional = <ZText style={[TextStyles.note, { marginLeft: 8 }]}>(选填)</ZText>;

/** Whose health file it is: the first step of a new one, or the change of one that stands. */
export default function AddHealthPerMsgV2({ route }: ScreenProps<Partial<CaseReportInfo> | null>) {
  // Only an id marks a file that stands; null or params without one start a new file. Whoever
  // passes an id must pass the whole record, because the picture lists below are read without a
  // test.
  const held = route.params?.id ? (route.params as CaseReportInfo) : undefined;
  // The blank record is spread into a new object so that a birthday can be preset for the date
  // row.
  const start = held ?? { ...new CaseReportInfo(), patient_birthday: '1990-06-15' };
  useHeader({ title: '个人信息' });

  const service = new ServiceCaseReport();
  // Serves the card's two sides and the picture with the card in hand alike, all under the id of
  // the file.
  const upload = (path: string) =>
    service.callCreateCaseReportImage({ case_report_id: start.id }, [path]);
  const addressOf = (id: string) => service.getUrlReadCaseReportImage(id);

  const form = useForm({
    patient_name: start.patient_name,
    patient_sex: start.patient_sex,
    patient_birthday: start.patient_birthday,
    patient_address: start.patient_address,
    patient_relation_type: start.patient_relation_type,
    phone_number: start.phone_number,
  });
  const card = useCardScan({
    front: start.id_card_front_picture_id[0],
    back: start.id_card_back_picture_id[0],
    upload,
    addressOf,
    // A read overwrites these four fields, even typed ones. Relation and phone number are not
    // taken from the card and stay as they are.
    onRead: ({ name, sex, birthday, address }) =>
      form.set({
        patient_name: name,
        patient_sex: sex,
        patient_birthday: birthday,
        patient_address: address,
      }),
  });
  // The record keeps a list of ids, of which the first is used here. An empty string stands for no
  // picture.
  const [withHand, setWithHand] = useState(start.id_card_with_hand_picture_id[0] ?? '');
  /** What the next step has been told, should the user come back from it. */
  const nextStep = useRef<Partial<CaseReportInfo>>({});
  // A new file starts with the scan. One that stands does so only if it has a picture of the
  // front; otherwise its typed fields are shown first.
  const [isScanning, setIsScanning] = useState(!held || card.front !== '');

  // Nobody keeps two files of their own.
  const { data: mine } = useLoaded(() => service.callGetMineCaseReport({}));
  // Until the list has loaded `mine` is undefined, so the choice is offered until an own file is
  // known. A file already marked as the user's own keeps it regardless, or its relation would be
  // missing from the choices.
  const offersSelf = start.patient_relation_type === RelationType_Self || !mine?.length;
  const relations = offersSelf ? [...others, RelationType_Self] : others;
  const relation = form.values.patient_relation_type;

  const pictureUpload = async ({ path }: PickedPicture) => {
    const { success, data } = await withLoading(() => upload(path));
    // Takes the last id that is not empty: `['', 'a', '']` gives `a`. A failed upload, or a reply
    // with no usable id, keeps the picture held so far and shows the failure text.
    const id = success && data.findLast(Boolean);
    if (id) setWithHand(id);
    toastLow(id ? '上传成功' : '上传图片失败');
  };

  const confirm = () => {
    // The name is the only field required here.
    if (!form.values.patient_name) return toast('请填写必要信息！');
    // Each picture goes back into a list of one. With no picture in hand that list is `['']`,
    // which the code above reads as no picture again.
    const person = {
      ...form.values,
      id_card_front_picture_id: [card.front],
      id_card_back_picture_id: [card.back],
      id_card_with_hand_picture_id: [withHand],
    };
    if (held) return saveCaseReport(held, person);
    // Later keys win: the start record, then this form, then what the next step was told before.
    // That last part holds only blood type and allergies, so it cannot hide a change made here.
    NavigationService.gotoAddHealthMsg({
      data: { ...start, ...person, ...nextStep.current },
      from: NavigationFromAddHealthPerMsg,
      keep: (changes) => {
        // A ref and not state, because the next screen calls this after each of its renders and
        // this one need not render for it.
        nextStep.current = changes;
      },
    });
  };

  // The relation choice works with positions, the form with relation types. Position 1 in
  // `relations` stores `RelationType_Friend`, and `indexOf` leads back from the type to 1. While
  // scanning a file of one's own, the picture with the card in hand takes the place of the phone
  // row; the number stays in the form and is still sent.
  return (
    <FormPage action={held ? '确定' : '下一步'} onSubmit={confirm}>
      {isScanning ? (
        <CardScan card={card} onType={() => setIsScanning(false)} />
      ) : (
        <Section>
          <FormRow
            title={'姓\u2003\u2003\u2003名\u2003'}
            accessibilityLabel="姓名"
            placeholder="最多10个字"
            maxLength={10}
            limitText="姓名不能超过10个字"
            {...form.text('patient_name')}
          />
          <FormLine title={'性\u2003\u2003\u2003别\u2003'}>
            <CircleChoice options={IdentityOptions.sexType} {...form.field('patient_sex')} />
          </FormLine>
          <DateRow
            title={'出 生 年 月 \u2003'}
            pattern={timePattern}
            {...form.field('patient_birthday')}
          />
          <FormRow
            title={'联系地址\u2003\u2003'}
            placeholder="最多60个字"
            maxLength={60}
            limitText="不能超过60个字"
            right={optional}
            {...form.text('patient_address')}
          />
        </Section>
      )}
      <Section>
        <FormLine title={'关\u2003\u2003\u2003系\u2003'}>
          <CircleChoice
            options={relations.map((type) => EmergencyContactRelationArray[type] ?? '')}
            value={relations.indexOf(relation)}
            onChange={(at) => form.set({ patient_relation_type: relations[at] })}
          />
        </FormLine>
        {isScanning && relation === RelationType_Self ? (
          <View style={styles.withHand}>
            <CardPicture
              label="手持身份证照片"
              uri={withHand && addressOf(withHand)}
              placeholder={ExploreImages.idCardWithHand}
              onPress={() => showImagePicker(pictureUpload)}
            />
          </View>
        ) : (
          <FormRow
            title={'联系电话\u2003\u2003'}
            placeholder="最多20个字"
            keyboardType="phone-pad"
            maxLength={20}
            limitText="不能超过20个字"
            right={optional}
            {...form.text('phone_number')}
          />
        )}
      </Section>
      {isScanning ? null : (
        <Button kind="link" name="证件扫描" onPress={() => setIsScanning(true)} />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({ withHand: { padding: 15 } });
