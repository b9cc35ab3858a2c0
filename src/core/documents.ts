/** What the camera for documents is to read. Mind that 5 is the driver's licence, 6 the car's. */
export const RecogType = {
  RecogTypeIDCardFront: 2,
  RecogTypeIDCardBack: 3,
  RecogTypePlate: 5,
  RecogTypeDrive: 6,
  RecogTypeGAPassport: 9,
  RecogTypePassport: 13,
} as const;

/** Where a read goes: back to the opener, or first to the screen on which it is corrected. */
export const RecogFrom = { NavigationGoBack: 0, NavigationGotoCheck: 1 } as const;

/** One document as the camera has read it. Pictures are JPEG, their Base64 has no prefix. */
export class DocumentRead {
  /** `label:value,label:value`; empty when nothing could be read. */
  message = '';
  cropImageBase64 = '';
  cropImagePath = '';
  /** The holder's portrait. */
  headerImageBase64 = '';
  headerImagePath = '';
}

/** The labels and values of a read's `message`, in its order. What is no pair is skipped. */
export const pairsOf = (message: string) =>
  message
    .split(',')
    .map((piece) => piece.split(':'))
    .filter((parts): parts is [label: string, value: string] => parts.length === 2);

export const messageOf = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map((pair) => pair.join(':'))
    .join(',');

/** What a read holds for the fields that a table names by their labels. The later pair wins. */
export function fieldsOf<Field extends string>(message: string, labels: Record<string, Field>) {
  const known = pairsOf(message).filter(([label]) => Object.hasOwn(labels, label));
  const fields = Object.fromEntries(known.map(([label, value]) => [labels[label], value]));
  return fields as Partial<Record<Field, string>>;
}

/** What the front of an identity card says. */
export interface Identity {
  name: string;
  /** 0 woman, 1 man. */
  sex: number;
  nation: string;
  birthday: string;
  address: string;
  documentNumber: string;
}

const identityLabels: Record<string, keyof Identity> = {
  姓名: 'name',
  本国姓名: 'name',
  性别: 'sex',
  民族: 'nation',
  出生: 'birthday',
  出生日期: 'birthday',
  住址: 'address',
  公民身份号码: 'documentNumber',
  身份证号码: 'documentNumber',
};

/** Only the fields that were read. */
export function identityOf(message: string): Partial<Identity> {
  const { sex, nation, ...texts } = fieldsOf(message, identityLabels);
  return {
    ...texts,
    ...(sex !== undefined && { sex: sex === '男' ? 1 : 0 }),
    ...(nation && { nation: `${nation}族` }),
  };
}

/** A read identity card with its fields as texts, as the page of its result shows them. */
export interface ShownIdentity {
  cardImageBase64: string;
  name: string;
  sex: string;
  nation: string;
  birthday: string;
  address: string;
  cardNumber: string;
}

export const RecogEvents = {
  CertificateRecogSucc: 'CertificateRecogSucc',
  CheckResult: 'UserCertificateRecogResultCheckResult',
} as const;

declare module '@/core/events' {
  interface EventPayloads {
    /** `certficateType` is the `RecogType` that the camera was opened with. */
    CertificateRecogSucc: [read: DocumentRead & { certficateType: number }];
    UserCertificateRecogResultCheckResult: [
      checked: Identity & Pick<DocumentRead, 'cropImageBase64' | 'cropImagePath'>,
    ];
  }
}
