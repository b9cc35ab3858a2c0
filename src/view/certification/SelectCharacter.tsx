/*
 * Lets the user apply as police or medical staff with a photo of their papers, and shows the state
 * of an earlier application. The stored record is loaded first and the form mounts only once it is
 * there, because its fields take their starting values from it. A user without an application
 * inserts a new one; otherwise the existing record is saved over. After a successful send the form
 * stays locked while the message leads back.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Certified_Status } from '@/core/enumerations';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import {
  type CertifiedInfo,
  CertifiedInfoType,
  RescuerRole,
  ServiceUserCertifiedInfo,
} from '@/service/ServiceUserCertifiedInfo';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { PictureSlot, useUploadedPicture } from '@/widget/form/PictureSlot';
import { submitOnce } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { explorePicture } from '@/widget/picture/servedPictures';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { useToastThen } from './useToastThen';

/** By `Certified_Status`. */
const statusTexts = ['未认证', '认证中', '认证通过', '认证被拒绝'];

/** Their numbers begin with the police. */
const roles = ['警察', '医护人员'];
/**
 * The lowest role number, used as the offset between role numbers and positions in the roles list:
 * a role minus police is its index, and an index plus police is its role.
 */
const { police } = RescuerRole;

/**
 * Shared by the query and the submission, so the record that is read and the one that is written
 * are of the same type.
 */
const certified_info_type = CertifiedInfoType.role;

/** Asks to be known as police or medical staff, to whom health files are open. */
export default function SelectCharacter() {
  useHeader({ title: '健康资料' });
  const stored = useLoaded(() =>
    new ServiceUserCertifiedInfo().callGetCertifiedInfo({ certified_info_type }),
  );
  return (
    <LoadedPage of={stored} scrolls={false} isGrey>
      {(record) => <Application stored={record} />}
    </LoadedPage>
  );
}

/**
 * The state below is seeded from the record at mount only. A record loaded later would not
 * overwrite what the user has entered.
 */
function Application({ stored }: { stored: CertifiedInfo }) {
  const service = new ServiceUserCertifiedInfo();
  // Decides three things: under which id the photo is uploaded, whether to insert or save, and
  // which head and message the user sees.
  const isNew = stored.status === Certified_Status.Certified_Status_NotCertified;
  const [role, setRole] = useState(stored.small_program_user_identity_type);
  const [badge, setBadge] = useState(stored.identity_number);
  const [isSent, setIsSent] = useState(false);
  const toastThen = useToastThen();
  // A new application has no record yet, so its photo is uploaded with an empty certified_info_id.
  // The first stored photo, if there is one, is what the slot starts with.
  const photo = useUploadedPicture(
    ({ path }) =>
      service.callCreateCertifiedImage({ certified_info_id: isNew ? '' : stored._id }, [path]),
    { id: stored.identity_photos[0], addressOf: (id) => service.getUrlReadCertifiedImage(id) },
  );
  // The role must be one of the listed ones, which also rules out a stored number below police,
  // since a negative index finds nothing. A photo is always needed, and a badge number only from
  // the police: medical staff with a photo may submit without one.
  const isWhole = !!roles[role - police] && !photo.isEmpty && (role !== police || !!badge);

  // Waits for the photo's id before building the request. The badge is sent blank for any role but
  // police, even if one was typed before switching; the field's own state keeps it, so switching
  // back shows it again.
  const send = async () => {
    const request = {
      identity_number: role === police ? badge : '',
      identity_photos: [await photo.id()],
      certified_info_type,
      small_program_user_identity_type: role,
    };
    // Saving addresses the existing record through id_, which the insert doesn't have.
    return isNew
      ? service.callInsertCertifiedAuthInfo(request)
      : service.callSaveCertifiedAuthInfo({ id_: stored._id, ...request });
  };

  // An application that has already passed is stopped here with a message. The button itself stays
  // enabled, so the user learns the reason.
  const submit = async () => {
    if (stored.status === Certified_Status.Certified_Status_Passed) {
      return toast('已认证通过！无需再次提交');
    }
    // A falsy result ends here, leaving the form open with its entries for another try.
    if (!(await submitOnce(send))) return;
    // Locks the button before the message starts, so the same form can't be sent a second time
    // while the page is still visible.
    setIsSent(true);
    toastThen(isNew ? '提交成功！请耐心等待' : '修改成功！请耐心等待', NavigationService.goBack);
  };

  // A new user sees the banner, others the time and state of their application. The reason row is
  // a falsy entry when the server gave no reason, so no label stands there without a value.
  return (
    <FormPage action="提交" disabled={!isWhole || isSent} onSubmit={submit}>
      {isNew ? (
        <View style={styles.banner}>
          <Image
            source={explorePicture('logowhite.png')}
            resizeMode="contain"
            style={styles.logo}
          />
          <ZText style={styles.brand}>Lumo</ZText>
        </View>
      ) : (
        <InfoRows
          labelWidth={76}
          rows={[
            ['提交时间：', stored.create_time],
            ['认证状态：', statusTexts[stored.status]],
            stored.status_modify_reason && ['原因：', stored.status_modify_reason],
          ]}
        />
      )}
      <Section title="请选择身份" note="提示：提交虚假信息将永远被列入黑名单！">
        <FormLine>
          <CircleChoice
            options={roles}
            value={role - police}
            onChange={(at) => setRole(police + at)}
          />
        </FormLine>
        {role === police ? (
          <FormRow title="警号:" placeholder="请输入警号" value={badge} onChangeText={setBadge} />
        ) : null}
        <View style={styles.photo}>
          <PictureSlot
            {...photo.slot}
            label="上传证件照片"
            placeholder={explorePicture('idcardup.png').uri}
            width={190}
            height={125}
          />
        </View>
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: 24, alignItems: 'center', rowGap: 8, backgroundColor: Colors.brand },
  logo: { width: 64, height: 64 },
  brand: { ...TextStyles.heading, fontSize: 20, color: Colors.surface },
  photo: { paddingVertical: 10, alignItems: 'center' },
});
