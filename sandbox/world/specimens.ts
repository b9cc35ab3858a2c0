import { RecogType } from '@/core/documents';

/** A code on the sandbox's page of things to scan. */
interface CodeSpecimen {
  /** What kind of code it is, in words. */
  kind: string;
  /** What it leads to. */
  title: string;
  /** What it says. */
  text: string;
  /** A QR code when left out. */
  look?: 'bars' | 'plate';
}

const shown = new Map<string, CodeSpecimen>();

export const specimens = {
  /** Seeds show a code of every kind they bring. The same kind and title again takes its place. */
  show: (specimen: CodeSpecimen) => void shown.set(`${specimen.kind} ${specimen.title}`, specimen),
  all: () => [...shown.values()],
};

/** Whose papers they are. */
export interface Holder {
  name: string;
  sex: '男' | '女';
  birthday: string;
  /** Makes the numbers the holder's own. */
  serial: number;
  plate: string;
}

export const sampleHolder: Holder = {
  name: '林小雨',
  sex: '女',
  birthday: '1996-04-12',
  serial: 1,
  plate: '沪A8K215',
};

const address = '上海市徐汇区样张路1号';

/** Begins with the code of a district that does not exist. */
const idNumber = ({ birthday, serial }: Holder) =>
  `310100${birthday.replaceAll('-', '')}${String(serial % 10_000).padStart(4, '0')}`;

interface DocumentKind {
  title: string;
  hasPortrait: boolean;
  fields: (holder: Holder) => Record<string, string>;
}

const passport: DocumentKind = {
  title: '护照',
  hasPortrait: true,
  fields: ({ name, sex, serial }) => ({ 姓名: name, 性别: sex, 护照号码: `E00${serial}` }),
};

/** By `RecogType`. */
export const documentKinds: Record<number, DocumentKind> = {
  [RecogType.RecogTypeIDCardFront]: {
    title: '身份证正面',
    hasPortrait: true,
    fields: (holder) => ({
      姓名: holder.name,
      性别: holder.sex,
      民族: '汉',
      出生: holder.birthday,
      住址: address,
      公民身份号码: idNumber(holder),
    }),
  },
  [RecogType.RecogTypeIDCardBack]: {
    title: '身份证背面',
    hasPortrait: false,
    fields: () => ({
      签发机关: '样张市公安局',
      有效期限: '20200601-20400601',
      签发日期: '2020-06-01',
      有效期至: '2040-06-01',
    }),
  },
  [RecogType.RecogTypePlate]: {
    title: '驾驶证',
    hasPortrait: true,
    fields: (holder) => ({
      证号: idNumber(holder),
      姓名: holder.name,
      性别: holder.sex,
      住址: address,
      出生日期: holder.birthday,
      初始领证日期: '2018-09-10',
      准驾车型: 'C1',
      有效起始日期: '2024-09-10',
      有效期限: '10年',
      有效截止日期: '2034-09-10',
    }),
  },
  [RecogType.RecogTypeDrive]: {
    title: '行驶证',
    hasPortrait: false,
    fields: ({ name, plate, serial }) => ({
      号牌号码: plate,
      车辆类型: '小型轿车',
      所有人: name,
      住址: address,
      品牌型号: '样张牌YZ7150',
      车辆识别代号: `LYZ${String(serial).padStart(14, '0')}`,
      发动机号码: `YZ${String(serial).padStart(6, '0')}`,
      注册日期: '2021-03-18',
      发证日期: '2021-03-18',
      使用性质: '非营运',
    }),
  },
  [RecogType.RecogTypeGAPassport]: passport,
  [RecogType.RecogTypePassport]: passport,
};
