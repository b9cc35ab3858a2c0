/*
 * Claims an address that is either a home or a company, with one form for both. The chosen
 * address_type decides which rows of the second section apply and which single field can stop the
 * claim. On sending, the nested area is flattened into the request.
 */
import { validators } from '@/core/validators';
import {
  ClaimAddressType,
  RequestUpdateAddressInfo,
  ServiceClaimAddress,
} from '@/service/ServiceClaimAddress';
import { claimKinds } from '@/widget/claim/claimKinds';
import { ClaimForm, incomplete } from './form/ClaimForm';
import { type Fields, isFilled, noArea } from './form/fields';

/**
 * Taken off their object, these are called without it as `this`.
 */
const { IsChinese, IsNumber, IsTelephone, IsDutyParagraph } = validators;

const initial = { ...new RequestUpdateAddressInfo(), area: noArea };
type Values = typeof initial;

const isCompany = ({ address_type }: Values) => address_type === ClaimAddressType.company;
/**
 * '中山路1号' has 5 characters and passes, '中山路1' has 4 and does not.
 */
const isAddress = (text: string) => text.length >= 5;

const place: Fields<Values> = {
  area: { isRegion: true },
  address: {
    title: '详细地址',
    placeholder: '请输入详细地址信息,如道路、门牌号、小区、楼栋号、小单元室等（不超过60字）',
    multiline: true,
    maxLength: 60,
    limitText: '地址不能超过60个字哦！',
    check: [isAddress, '请输入正确地址'],
    tip: '请输入正确格式的地址',
  },
  door_code: { title: '门牌号', placeholder: '1504', check: [IsNumber, '请输入门牌号'] },
};

/**
 * The home row and the five company rows exclude each other: one condition is the negation of the
 * other.
 */
const use: Fields<Values> = {
  address_type: { title: '地址属性', options: ['家', '公司'] },
  home_identity: { title: '身份', options: ['房主', '租客'], when: (values) => !isCompany(values) },
  company_name: {
    title: '公司名称',
    placeholder: '云杉商贸有限公司',
    check: [IsChinese, '请输入公司名称'],
    tip: '请输入公司名称',
    when: isCompany,
  },
  company_identity: {
    title: '身份',
    placeholder: 'ceo',
    check: [isFilled, '请输入身份'],
    when: isCompany,
  },
  business_hours: {
    title: '营业时间',
    placeholder: '8:30至19:00',
    check: [isFilled, '请输入营业时间'],
    when: isCompany,
  },
  company_tele_phone: {
    title: '联系电话',
    placeholder: '021-12345678',
    check: [IsTelephone, '请输入联系电话'],
    when: isCompany,
  },
  company_duty_paragraph: {
    title: '税号',
    placeholder: '91310000MA0000000X',
    check: [IsDutyParagraph, '请输入税号'],
    when: isCompany,
  },
};

/**
 * For a company only its name counts here, for a home only its address. A home at '中山路' (3
 * characters) is refused as incomplete; the other checks do not stop the claim.
 */
const refusal = (values: Values) =>
  !(isCompany(values) ? IsChinese(values.company_name) : isAddress(values.address)) && incomplete;

const send = ({ area: { province, city, district: county }, ...address }: Values) => {
  // The service knows the district as county. The parts of the area come last, so they win over
  // fields of the same name in the starting values.
  const place = { ...address, province, city, county };
  return new ServiceClaimAddress().callUpdateAddressInfo_V1(place);
};

/** Claims a home or a company. */
export default function ClaimInfoHome() {
  return (
    <ClaimForm kind={claimKinds.address} sections={[place, use]} {...{ initial, refusal, send }} />
  );
}
