/** What the camera for documents is to read. Mind that 5 is the driver's licence, 6 the car's. */
export const RecogType = {
  RecogTypeIDCardFront: 2,
  RecogTypeIDCardBack: 3,
  RecogTypePlate: 5,
  RecogTypeDrive: 6,
  RecogTypeGAPassport: 9,
  RecogTypePassport: 13,
} as const;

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
