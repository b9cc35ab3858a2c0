import { randomUUID } from 'node:crypto';
import { DataSourceType, ScanCodeType } from '@/core/enumerations';
import { validators } from '@/core/validators';
import { Refusal } from '../refusal';

/** A QR code holds no more than this. */
const longestCode = 3000;

/** What a code stands for. There is one for each code, whichever way it was come upon. */
export class Thing {
  /** Its `common_object_id`: what comments, rooms and collections hang on. */
  readonly id = randomUUID();
  /** The id of its record in the library. */
  readonly detailId = randomUUID();
  /** Empty until somebody has told the library what it is. */
  title = '';
  /** A file's id. */
  picture = '';
  /** `DataSourceType` */
  source: number = DataSourceType.DataSourceType_NoData;

  constructor(
    readonly code: string,
    /** `ScanCodeType` */
    public kind: number,
  ) {}
}

/** A plate is the same however it was typed or read. Other codes count letter by letter. */
export function normalCode(text: string): string {
  const plate = text.trim().toUpperCase();
  return plate.length <= 8 && validators.IsCarCode(plate) ? plate : text;
}

const byCode = new Map<string, Thing>();
const byId = new Map<string, Thing>();

export const things = {
  byCode: (code: string) => byCode.get(normalCode(code)),
  /** By its own id or that of its record. */
  byId: (id: string) => byId.get(id),

  /** The same, or a refusal that the asking user gets to read. */
  find(id: string): Thing {
    const thing = byId.get(id);
    if (!thing) throw new Refusal('没有找到该物品，请重新扫描');
    return thing;
  },

  /** The thing of a code. A new one is of this `ScanCodeType`; `thingOf` tells that by the code. */
  obtain(text: string, kind: number): Thing {
    if (text === '' || text.length > longestCode) throw new Refusal('无法识别此条码');
    const code = normalCode(text);
    const known = byCode.get(code);
    if (known) return known;
    const thing = new Thing(code, kind);
    if (kind === ScanCodeType.ScanCode_Type_Car_Brand) thing.title = code;
    byCode.set(code, thing);
    byId.set(thing.id, thing).set(thing.detailId, thing);
    return thing;
  },
};
