import { DataSourceType, UploadState } from '@/core/enumerations';
import { isAmount } from '@/core/money';
import { isObject } from '@/core/records';
import type { CommonObjectParam, ImageDataForAddPicScreen } from '@/navigation/params';
import { objectPicture } from '@/widget/thing/objectKinds';
import { type LibraryKind, libraryKinds, type Texts } from './libraryKinds';

/** All that has been entered, for every kind: a change of kind loses nothing. */
export class Contribution {
  /** The `ScanCodeType` whose form is shown. */
  type = 0;
  /** Of goods, books, medicine and websites alike. */
  name = '';
  price = 0;
  texts: Record<number, Texts | undefined> = {};
  /** By kind too: each has a service of its own, which knows no other's pictures. */
  pictures: Record<number, ImageDataForAddPicScreen[] | undefined> = {};

  train_number = '';
  compartment_number = '';
  seat_number = '';
  brand = '';
  accountName = '';

  selectedWebType = '';
  website_type = '';
  selectedWebKeywords: string[] = [];
  customKeyword = '';

  source_html = '';
  poi_id = '';
  shop_name = '';
  shop_address = '';
  has_wifi = true;
  has_bath_room = true;
  has_phone_order = true;
}

/** Whether a record holds a text or a number. Lists, flags and nested records do not count. */
export const isEmptyCheck = (record: object) =>
  Object.values(record).some((value) => value && ['string', 'number'].includes(typeof value));

/** The texts of a kind's request, out of a known record or of a draft. */
function textsOf({ sheets, unshown }: LibraryKind, record: object, isDraft = false): Texts {
  const fields = [...sheets.flatMap(({ fields }) => fields), ...unshown.map((sent) => ({ sent }))];
  return Object.fromEntries(
    fields.flatMap(({ sent, from }: { sent: string; from?: string }) => {
      const text = (record as Record<string, unknown>)[isDraft ? sent : (from ?? sent)];
      return typeof text === 'string' ? [[sent, text]] : [];
    }),
  );
}

const stored = (kind: number, fileId: string, source: number): ImageDataForAddPicScreen => ({
  fileId,
  displayUri: objectPicture(kind, fileId, source),
  uploadState: UploadState.success,
});

const fromUsers = DataSourceType.DataSourceType_From_UserUpdate;

/** The form of what is known of the thing. Its records stay untouched. */
export function _autoFillInto(param: Partial<CommonObjectParam>): Contribution {
  const { type = 0, dataSourceType = fromUsers } = param;
  const { bicycleDetail: bicycle, trainDetail: train, orderFoodDetail: shop } = param;
  const form = Object.assign(new Contribution(), { type });
  const kind = libraryKinds[type];
  const known = kind?.known(param);
  if (kind && known) {
    form.name = known.goods_name;
    form.price = known.price;
    form.texts[type] = textsOf(kind, known);
    form.pictures[type] = kind.knownPictures(param)?.map((id) => stored(type, id, dataSourceType));
  }
  if (bicycle) form.brand = bicycle.brand;
  if (train) {
    form.train_number = train.trainNumber;
    form.compartment_number = train.compartmentNumber;
    form.seat_number = train.seatNumber;
  }
  if (shop?.name) {
    form.shop_name = shop.name;
    form.shop_address = shop.address;
    form.has_wifi = shop.has_wifi;
    form.has_bath_room = shop.has_bathroom;
    form.has_phone_order = shop.has_phone_order;
  }
  return form;
}

export const picturesOf = ({ pictures, type }: Contribution) => pictures[type] ?? [];

/** What the form of goods, a book or a medicine holds, without pictures that the server lacks. */
export function contentOf(form: Contribution) {
  const image_ids = picturesOf(form).flatMap(({ fileId }) => fileId || []);
  return { ...form.texts[form.type], name: form.name, price: form.price, image_ids };
}

/** Only what the user has changed: whatever others tell meanwhile outlasts the draft. */
export function draftOf(form: Contribution, known: Contribution): string {
  const { type } = form;
  const { image_ids, ...own } = contentOf(form);
  const { image_ids: knownIds, ...held } = contentOf({ ...known, type });
  const before = new Map<string, string | number>(Object.entries(held));
  const changes = Object.entries(own).filter(
    ([name, value]) => (value || '') !== (before.get(name) || ''),
  );
  const added = image_ids.filter((id) => !knownIds.includes(id));
  const removed = knownIds.filter((id) => !image_ids.includes(id));
  if (changes.length + added.length + removed.length === 0) return '';
  const content = { ...Object.fromEntries(changes), image_ids: added, removed_ids: removed };
  return JSON.stringify({ type, content });
}

function readDraft(text: string) {
  try {
    const { type, content } = JSON.parse(text);
    const kind = typeof type === 'number' ? libraryKinds[type] : undefined;
    return kind && isObject(content) ? { type: type as number, kind, content } : undefined;
  } catch {
    return undefined;
  }
}

const textsIn = (list: unknown) =>
  Array.isArray(list) ? list.filter((one) => typeof one === 'string') : [];

/** The form at its opening: what is known of the thing, and over it what the user had saved. */
export function openingForm(param: Partial<CommonObjectParam>, draftText: string): Contribution {
  const form = _autoFillInto(param);
  const draft = readDraft(draftText);
  if (!draft) return form;
  const { type, kind, content } = draft;
  // What is known as another kind opens as that: the draft waits behind the choice of its own.
  const isKnown = form.brand || form.train_number || form.shop_name;
  if (!isKnown) form.type = type;
  if (typeof content.name === 'string') form.name = content.name;
  if (content.price === 0 || isAmount(content.price)) form.price = content.price;
  form.texts[type] = { ...form.texts[type], ...textsOf(kind, content, true) };
  const removed = textsIn(content.removed_ids);
  const kept = (form.pictures[type] ?? []).filter(({ fileId }) => !removed.includes(fileId));
  const added = textsIn(content.image_ids)
    .filter((id) => !kept.some(({ fileId }) => fileId === id))
    .map((id) => stored(type, id, fromUsers));
  form.pictures[type] = [...kept, ...added];
  return form;
}

/** Waits for the uploads that still run, and answers whether all of those have come through. */
export async function finishUploads(form: Contribution): Promise<boolean> {
  const running = picturesOf(form).filter((one) => one.uploadState === UploadState.uploading);
  await Promise.all(running.map(({ upload }) => upload));
  return running.every(({ fileId }) => fileId);
}
