import { Refusal } from '../refusal';
import { files } from './files';

// What the services share to which users tell what they know of a code.

export function checkContribution(name: string, whenEmpty: string, price = 0): void {
  if (!name.trim()) throw new Refusal(whenEmpty);
  if (!Number.isSafeInteger(price) || price < 0) throw new Refusal('请输入正确的价格');
}

/** Without those whose upload failed. */
export function picturesOf(request: { image_ids: string[]; cover_image: string }) {
  const ids = request.image_ids.filter((id) => files.get(id));
  return { ids, cover: ids.find((id) => id === request.cover_image) ?? ids[0] ?? '' };
}

/** For fields that a form sends empty because it does not show them: they keep what is known. */
export const whatIsGiven = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== '')) as Partial<Fields>;
