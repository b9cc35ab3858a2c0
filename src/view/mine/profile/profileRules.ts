import type {
  RequestSavePersonalInfo,
  ResponsePersonalInfoData,
} from '@/service/ServicePersonalInfo';

const domain = /^([a-z\d]([a-z\d-]{0,61}[a-z\d])?\.)+[a-z]{2,6}$/i;

/** No scheme, port, path or dot at the end. */
export const isPlainDomain = (text: string) => domain.test(text);

/** As the chat keeps it: 1996-04-12 is 19960412, and none is 0. */
export function birthdayNumber(birthday: string): number {
  const [year = 0, month = 0, day = 0] = birthday.split(/[- ]/).map(Number);
  return year * 10_000 + month * 100 + day || 0;
}

/** A save replaces the whole profile, so it also carries what the editor does not show. */
export function saveRequest(profile: ResponsePersonalInfoData, newPicture: string) {
  const { nick_name, self_signature, birthday, profession, constellation, industry } = profile;
  const { company_name, name, duty, phone, email, address, net } = profile;
  const { sex, allow_type, location, remark } = profile;
  return {
    ...{ nick_name, self_signature, birthday, profession, constellation, industry },
    ...{ company_name, name, duty, phone, email, address, net },
    ...{ sex, allow_type, location, remark },
    phone_switch: true,
    email_switch: true,
    header_image_id: newPicture,
  } satisfies RequestSavePersonalInfo;
}
