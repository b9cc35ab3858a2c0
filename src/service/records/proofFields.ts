/**
 * Documents are handed in as one flat record and come back as a record each. These give the flat
 * name of a document's field.
 */

export const carFieldOf = (document: string, field: string) =>
  field === 'back_photo' ? 'id_card_back_photo' : `${document}_${field}`;

export function addressFieldOf(document: string, field: string): string {
  if (!document || field.endsWith('_photo')) return field;
  if (document === 'id_card_back') return `back_${field}`;
  return field === 'number' ? 'front_id_card_number' : `front_${field}`;
}
