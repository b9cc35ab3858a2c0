import { ScanCodeType } from '@/core/enumerations';
import type { BaseResponse, Class } from '@/core/records';
import type { ParamForCertfyingPage } from '@/navigation/params';
import { addressFieldOf, carFieldOf } from '@/service/records/proofFields';
import {
  RequestAddAddressCertificateFileInfo,
  ServiceAddressCertification,
} from '@/service/ServiceAddressCertification';
import {
  RequestAddCertificateFileInfoVer0p1p3,
  ServiceCarBrandCertification,
} from '@/service/ServiceCarBrandCertification';
import { ClaimAddressType } from '@/service/ServiceClaimAddress';
import { CertifyTarget } from '@/service/ServiceClaimCertFile';
import { type PaperName, papers, type Reading } from './papers';

interface ProofSection {
  title: string;
  hint: string;
  rows: PaperName[][];
}

/** How one kind of claim is proved. */
export interface Proof {
  /** `CertifyTarget` */
  target: number;
  sections: ProofSection[];
  /** In the order in which they are asked for. */
  required: PaperName[];
  Request: Class<object>;
  /** The request's name for a field of one of the server's documents, or of none. */
  fieldOf: (document: string, field: string) => string;
  readBack: (id: string) => Promise<BaseResponse & { data: object }>;
  send: (request: Reading) => Promise<BaseResponse>;
}

/** Under which name the server keeps a paper. The others are bare pictures. */
const documents: Partial<Record<PaperName, string>> = {
  idCardFront: 'id_card',
  idCardBack: 'id_card_back',
  vehicleLicense: 'vehicle_license',
  driveLicense: 'drive_license',
};

/** All that can be handed in. */
export const papersOf = ({ sections }: Proof) => sections.flatMap(({ rows }) => rows.flat());

export const fieldOf = (proof: Proof, paper: PaperName, field: string) =>
  proof.fieldOf(documents[paper] ?? '', field);

/** What the server holds, under the names with which it is handed in again. */
export const asRequest = (proof: Proof, held: object): Reading =>
  Object.fromEntries(
    Object.entries(held).flatMap(([name, value]) =>
      typeof value === 'object'
        ? Object.entries(value ?? {}).map(([field, text]) => [proof.fieldOf(name, field), text])
        : [[name, value]],
    ),
  );

/** Without what was read of papers whose pictures have been lost: it proves nothing. */
export function onlyPictured(proof: Proof, request: Reading): Reading {
  const empty = papersOf(proof)
    .filter((name) => !request[fieldOf(proof, name, papers[name].photo)])
    .flatMap((name) =>
      Object.entries(papers[name].camera?.read('') ?? {}).map(([field, nothing]) => [
        fieldOf(proof, name, field),
        nothing,
      ]),
    );
  return { ...request, ...Object.fromEntries(empty) };
}

const why = '以方便更快速的审核，享受更多优惠条件';
const bothSides: PaperName[] = ['idCardFront', 'idCardBack'];
const idCard = { title: '身份证上传', hint: `请上传有效的证件照片，${why}`, rows: [bothSides] };

const address = {
  Request: RequestAddAddressCertificateFileInfo,
  fieldOf: addressFieldOf,
  readBack: (id: string) => new ServiceAddressCertification().callGetAddressCertifyInfo({ id }),
  send: (request: object) =>
    new ServiceAddressCertification().callAddAddressCertificateFileInfo(request),
};

const home: Proof = {
  ...address,
  target: CertifyTarget.HomeAddress,
  required: [...bothSides, 'houseCertification'],
  sections: [
    idCard,
    {
      title: '房产证明',
      hint: `请上传房产证明/房产合同/租房合同等相关证明，${why}`,
      rows: [['houseCertification']],
    },
  ],
};

const company: Proof = {
  ...address,
  target: CertifyTarget.CompanyAddress,
  required: [...bothSides, 'selfieWithCertification', 'companyCertification'],
  sections: [
    idCard,
    { title: '手持证件', hint: `请上传真实的照片，${why}`, rows: [['selfieWithCertification']] },
    {
      title: '公司营业执照',
      hint: `请上传公司营业执照等相关证明，${why}`,
      rows: [['companyCertification']],
    },
  ],
};

const car: Proof = {
  target: CertifyTarget.CarBrand,
  required: ['vehicleLicense'],
  sections: [
    { title: '行驶证', hint: `请上传真实的照片，${why}`, rows: [['vehicleLicense']] },
    {
      title: '驾驶证/身份证',
      hint: `请上传真实的证件照片，${why}，以下证件至少添加一个`,
      rows: [['driveLicense'], bothSides],
    },
  ],
  Request: RequestAddCertificateFileInfoVer0p1p3,
  fieldOf: carFieldOf,
  readBack: (id) => new ServiceCarBrandCertification().callGetCarBrandCertifyInfo({ id }),
  send: (request: object) =>
    new ServiceCarBrandCertification().callAddCertificateFileInfoVer0p1p3(request),
};

/** Nothing for a kind of claim that needs none. */
export function proofOf({ claimType, addressType }: Partial<ParamForCertfyingPage>) {
  if (claimType === ScanCodeType.ScanCode_Type_Car_Brand) return car;
  if (claimType !== ScanCodeType.ScanCode_Type_Address) return undefined;
  return addressType === ClaimAddressType.company ? company : home;
}
