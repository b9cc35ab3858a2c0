import { pairsOf, RecogType } from './documents';

/**
 * Plates and documents are read by vendors' engines. Without them the app reads specimens: the
 * sandbox draws these with a QR code that holds what an engine would have read.
 */

export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where things stand on the specimen of a document. */
export const specimenLayout = {
  card: { x: 0, y: 0, width: 480, height: 300 },
  portrait: { x: 388, y: 18, width: 72, height: 90 },
  code: { x: 304, y: 128, width: 156, height: 156 },
} satisfies Record<string, Area>;

/** The label by which a kind of document is told from the others. */
const telltales: Record<number, string> = {
  [RecogType.RecogTypeIDCardFront]: '公民身份号码',
  [RecogType.RecogTypeIDCardBack]: '签发机关',
  [RecogType.RecogTypePlate]: '准驾车型',
  [RecogType.RecogTypeDrive]: '号牌号码',
  [RecogType.RecogTypeGAPassport]: '护照号码',
  [RecogType.RecogTypePassport]: '护照号码',
};

export const isSpecimenOf = (recogType: number, message: string) =>
  pairsOf(message).some(([label]) => label === telltales[recogType]);

/** Where a part of a specimen lies in a photo, told from its code. All of the photo when in doubt. */
export function findPart(part: Area, code: Area, photo: { width: number; height: number }): Area {
  const scale = code.width / specimenLayout.code.width;
  const span = (from: number, length: number, limit: number) => {
    const start = Math.max(0, Math.round(from));
    return [start, Math.min(limit, Math.round(from + length * scale)) - start] as const;
  };
  const left = code.x + (part.x - specimenLayout.code.x) * scale;
  const top = code.y + (part.y - specimenLayout.code.y) * scale;
  const [x, width] = span(left, part.width, photo.width);
  const [y, height] = span(top, part.height, photo.height);
  if (width > 0 && height > 0) return { x, y, width, height };
  return { x: 0, y: 0, width: photo.width, height: photo.height };
}

/** A specimen that the sandbox offers to somebody without a camera. */
export interface Specimen {
  title: string;
  /** Of its picture, on the sandbox. */
  path: string;
}
