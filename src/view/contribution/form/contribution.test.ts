/*
 * Checks how a form is opened from known details and a draft, how a draft is written, and how
 * uploads end. Two of the tests make a round trip: a form is opened and changed, `draftOf` writes
 * the changes against what `_autoFillInto` gives, and a second opening has to restore them.
 */
import { expect, test } from 'vitest';
import { ScanCodeType, UploadState } from '@/core/enumerations';
import { ResponseCommonGoodsDetailData } from '@/service/ServiceCommonGoods';
import { ShareBicycleData } from '@/service/ServiceShareBicycle';
import { _autoFillInto, contentOf, draftOf, finishUploads, openingForm } from './contribution';

const { ScanCode_Type_Goods: goods, ScanCode_Type_Books: books } = ScanCodeType;

/**
 * Frozen because several tests share it.
 */
const goodsDetail = Object.freeze({
  ...new ResponseCommonGoodsDetailData(),
  goods_name: '桂花糕',
  price: 1250,
  place: '苏州',
  enterprise_name: '糕团店',
  goods_image_ids: ['a', 'b'],
});
/**
 * The same goods under the names of `contentOf`: `enterprise_name` becomes `company_name`, and
 * `goods_image_ids` becomes `image_ids`.
 */
const known = {
  name: '桂花糕',
  price: 1250,
  place: '苏州',
  company_name: '糕团店',
  image_ids: ['a', 'b'],
};
const opened = (draft = '') => openingForm({ type: goods, goodsDetail }, draft);
const draft = (content: object) => JSON.stringify({ type: goods, content });

// Each row names only what its draft changes in `known`. Values of the wrong type are ignored,
// pictures are merged without doubles, and an emptied text counts as a change.
test.each([
  ['no draft', '', {}],
  ['a text that is no draft', 'token{', {}],
  ['a draft of odd types', draft({ name: 7, price: '1', company_name: null }), {}],
  ['a draft without pictures', draft({ name: '米糕', image_ids: [] }), { name: '米糕' }],
  ['a draft with pictures', draft({ image_ids: ['b', 'c'] }), { image_ids: ['a', 'b', 'c'] }],
  ['an emptied text', draft({ price: 1, company_name: '' }), { price: 1, company_name: '' }],
])('what is known, under %s', (_, text, changes) => {
  expect(contentOf(opened(text))).toMatchObject({ ...known, ...changes });
});

test('a draft of another kind comes back as that kind, and blanks nothing', () => {
  const form = openingForm({ type: goods, goodsDetail }, '');
  Object.assign(form, { type: books, texts: { [books]: { author: '顾青' } } });
  const restored = opened(draftOf(form, _autoFillInto({ type: goods, goodsDetail })));
  // Name and price carry over to the other kind; the place, company and pictures of the goods do
  // not.
  expect(contentOf(restored)).toEqual({
    name: '桂花糕',
    price: 1250,
    author: '顾青',
    image_ids: [],
  });
  expect(contentOf({ ...restored, type: goods })).toMatchObject(known);
});

test('a draft keeps what was changed, and what others tell meanwhile stays', () => {
  const known = _autoFillInto({ type: goods, goodsDetail });
  const form = opened();
  // A form that nobody touched yields no draft.
  expect(draftOf(form, known)).toBe('');
  // Picture a is dropped and c added, which leaves b and c.
  const [, second] = form.pictures[goods] ?? [];
  const added = { fileId: 'c', displayUri: '', uploadState: UploadState.success };
  Object.assign(form, {
    price: 990,
    texts: { [goods]: { ...form.texts[goods], company_name: '', size: '6块装' } },
    pictures: { [goods]: [second, added] },
  });

  const since = {
    ...goodsDetail,
    goods_name: '米糕',
    place: '杭州',
    goods_image_ids: ['a', 'b', 'd'],
  };
  const restored = openingForm({ type: goods, goodsDetail: since }, draftOf(form, known));
  // The untouched name and place follow the newer details. Of the pictures, a stays removed, d
  // comes from the newer details, and the user's own c goes last.
  expect(contentOf(restored)).toMatchObject({
    name: '米糕',
    price: 990,
    place: '杭州',
    company_name: '',
    size: '6块装',
    image_ids: ['b', 'd', 'c'],
  });
});

test('a thing that is known as another kind opens as that, with the draft behind its own', () => {
  const { ScanCode_Type_Shared_Bicycles: type } = ScanCodeType;
  const text = draft({ name: '米糕', size: '6块装' });
  const bicycleDetail = { ...new ShareBicycleData(), brand: '青鸟' };
  const form = openingForm({ type, bicycleDetail }, text);
  expect(form).toMatchObject({ type, brand: '青鸟' });
  expect(contentOf({ ...form, type: goods })).toMatchObject({ name: '米糕', size: '6块装' });
  // Without details of the bicycle, the draft decides the kind.
  expect(openingForm({ type }, text).type).toBe(goods);
});

test('an upload that fails unseen is told once, and then left out', async () => {
  const form = opened();
  const entry = { fileId: '', displayUri: '', uploadState: UploadState.uploading as number };
  // Fails in a microtask, so the entry is still uploading when `finishUploads` is first called.
  const upload = Promise.resolve().then(() => {
    entry.uploadState = UploadState.fail;
  });
  form.pictures[goods]?.unshift(Object.assign(entry, { upload }));
  expect(await finishUploads(form)).toBe(false);
  // The failure has been told by now, so it no longer holds up the form.
  expect(await finishUploads(form)).toBe(true);
  expect(contentOf(form).image_ids).toEqual(['a', 'b']);
});
