import { fieldsOf, identityOf, RecogType } from '@/core/documents';
import { CertDocumentType } from '@/service/ServiceClaimCertFile';

/** What a document says, under the names that the server gives it back with. */
export type Reading = Record<string, string | number>;

interface Paper {
  name: string;
  /** `CertDocumentType` */
  type: number;
  uploadFailure: string;
  /** Told where it is needed and has not been given. */
  missing?: string;
  /** The name of its picture among its fields. */
  photo: string;
  /** For one that the camera reads: its `RecogType`, and every field that a reading fills. */
  camera?: { recogType: number; read: (message: string) => Reading };
}

const [man, woman] = [0, 1];

/** What was not read is empty: nothing may stay of the document photographed before. */
const reading = (labels: Record<string, string>) => (message: string) => {
  const read = fieldsOf(message, labels);
  const fieldValue = (field: string) =>
    field === 'sex' ? ((read.sex ?? '男') === '男' ? man : woman) : (read[field] ?? '');
  return Object.fromEntries(Object.values(labels).map((field) => [field, fieldValue(field)]));
};

function readIdCardFront(message: string): Reading {
  const { name = '', nation = '', birthday = '', address = '', ...read } = identityOf(message);
  // An identity counts the sexes the other way round.
  const sex = read.sex === 0 ? woman : man;
  return { name, national: nation, sex, birthday, address, number: read.documentNumber ?? '' };
}

const table = {
  idCardFront: {
    name: '身份证正面',
    type: CertDocumentType.IDCardFront,
    uploadFailure: '上传身份证正面图片失败，请重试',
    missing: '请上传身份证正面照片',
    photo: 'front_photo',
    camera: { recogType: RecogType.RecogTypeIDCardFront, read: readIdCardFront },
  },
  idCardBack: {
    name: '身份证背面',
    type: CertDocumentType.IDCardBack,
    uploadFailure: '上传身份证背面图片失败，请重试',
    missing: '请上传身份证背面图片',
    photo: 'back_photo',
    camera: {
      recogType: RecogType.RecogTypeIDCardBack,
      read: reading({
        签发机关: 'issue_authority',
        有效期限: 'valid_period',
        签发日期: 'issue_date',
        有效期至: 'valid_date',
      }),
    },
  },
  vehicleLicense: {
    name: '行驶证',
    type: CertDocumentType.VehicleLicense,
    uploadFailure: '上传行驶证图片失败，请重试',
    missing: '请上传行驶证图片',
    photo: 'identity_photo',
    camera: {
      recogType: RecogType.RecogTypeDrive,
      read: reading({
        号牌号码: 'identity_number',
        车辆类型: 'vehicle_type',
        所有人: 'vehicle_owner',
        住址: 'address',
        品牌型号: 'brand_model',
        车辆识别代号: 'identification_code',
        发动机号码: 'engine_number',
        注册日期: 'register_date',
        发证日期: 'release_date',
        使用性质: 'use_nature',
      }),
    },
  },
  driveLicense: {
    name: '驾驶证',
    type: CertDocumentType.DriveLicense,
    uploadFailure: '上传驾照图片失败，请重试',
    photo: 'identity_photos',
    camera: {
      recogType: RecogType.RecogTypePlate,
      read: reading({
        证号: 'identity_number',
        姓名: 'name',
        性别: 'sex',
        住址: 'address',
        出生日期: 'birth_day',
        初始领证日期: 'release_date',
        准驾车型: 'quasi_driving_type',
        有效起始日期: 'valid_start_date',
        有效期限: 'valid_period',
        有效截止日期: 'valid_end_date',
      }),
    },
  },
  houseCertification: {
    name: '房产证明',
    type: CertDocumentType.HouseProperty,
    uploadFailure: '上传房产证明图片失败，请重试',
    missing: '请上传房产证图片',
    photo: 'house_property_card',
  },
  selfieWithCertification: {
    name: '手持证件',
    type: CertDocumentType.Hander,
    uploadFailure: '上传手持证件图片失败，请重试',
    missing: '请上传手持证件图片',
    photo: 'hander_photo',
  },
  companyCertification: {
    name: '营业执照',
    type: CertDocumentType.BusinessLicense,
    uploadFailure: '上传营业执照图片失败，请重试',
    missing: '请上传营业执照图片',
    photo: 'business_license',
  },
} satisfies Record<string, Paper>;

export type PaperName = keyof typeof table;

/** The documents that prove claims, by the names of their placeholders. */
export const papers: Record<PaperName, Paper> = table;
