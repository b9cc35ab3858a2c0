/*
 * Claims a family member with a picture that is uploaded on its own, apart from the form's values.
 * ClaimForm asks refusal first; send then waits for the picture's id and puts it into the claim
 * together with the joined address.
 */
import { validators } from '@/core/validators';
import { ServiceCaseReport } from '@/service/ServiceCaseReport';
import { claimKinds } from '@/widget/claim/claimKinds';
import { useUploadedPicture } from '@/widget/form/PictureSlot';
import { isSubmitting } from '@/widget/form/submitOnce';
import { ClaimForm } from './form/ClaimForm';
import { type Fields, isFilled, noArea } from './form/fields';

/**
 * Apart from the area, whatever is listed here is required, because refusal goes through all the
 * remaining values.
 */
const initial = { area: noArea, street: '', phone_number: '', name: '', emergency_medicine: '' };
type Values = typeof initial;

const fields: Fields<Values> = {
  area: { isRegion: true, isStarred: true },
  street: {
    title: '详细地址',
    placeholder: '请输入详细地址信息，如道路、门牌号、小区、楼栋号、单元室等（不超过60字）',
    multiline: true,
    maxLength: 60,
    limitText: '地址不能超过60字哦！',
    isStarred: true,
    check: [validators.IsAddress, '请输入详细地址'],
  },
  phone_number: {
    title: '联系电话',
    placeholder: '请输入联系电话',
    keyboardType: 'phone-pad',
    isStarred: true,
    check: [validators.IsCorrectPhone, '请输入联系电话'],
  },
  name: {
    title: '家人姓名',
    placeholder: '请输入老人姓名',
    isStarred: true,
    check: [isFilled, '请输入老人姓名'],
  },
  emergency_medicine: {
    title: '紧急用药',
    placeholder: '请输入紧急用药名称',
    isStarred: true,
    check: [isFilled, '请输入药品名称'],
  },
};

/** Claims a family member. */
export default function ClaimInfoFamily() {
  const service = new ServiceCaseReport();
  const head = useUploadedPicture(({ path }) => service.callCreateCaseReportImage({}, [path]));

  const refusal = ({ area, ...texts }: Values) => {
    // Of the area only the province is tested. A missing picture is enough to make the form
    // incomplete.
    const isWhole = !head.isEmpty && [area.province, ...Object.values(texts)].every(isFilled);
    // A whole form yields false, which is no objection, unless a submission is already under way.
    return isWhole ? isSubmitting() && '信息添加中，请稍后' : '请完善信息填写！';
  };

  const send = async ({ area, street, ...texts }: Values) => {
    // '江苏省', '南京市', '玄武区' and '中山路1号' become '江苏省南京市玄武区中山路1号'.
    const address = area.province + area.city + area.district + street;
    // If the id cannot be had, the await throws and the claim is not sent.
    const member = { ...texts, head_image_id: [await head.id()], address };
    return service.callInsertFamilyCaseReport(member);
  };

  return (
    <ClaimForm
      kind={claimKinds.family}
      sections={[fields]}
      picture={{ ...head.slot, label: '上传家人图片', placeholder: 'claimFamilyDefaultImage.png' }}
      {...{ initial, refusal, send }}
    />
  );
}
