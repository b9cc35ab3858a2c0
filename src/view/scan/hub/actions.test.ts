/*
 * Checks which functions a kind of thing offers, and which screen an action opens with what
 * parameters. Navigation is replaced by a recorder: choose runs the action behind a label, and the
 * test compares the list of opened screens.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ScannerCarBrandRespData } from '@/service/ServiceCarBrand';
import { ResponseScannerData } from '@/service/ServiceMeet';
import { as, withSandbox } from '../../../../sandbox/testing';
import { thingOf } from '../../../../sandbox/world/codeKinds';
import { library } from '../../../../sandbox/world/library';
import { people } from '../../../../sandbox/world/people';
import { chooseFunction, gotoProductDetailsPage, type Scanned, topOptions } from './actions';

const opened = vi.hoisted(() => [] as unknown[][]);

// Answers every property with a function that records its name and argument, so new screens need
// no entry here.
vi.mock('@/navigation/NavigationService', () => ({
  NavigationService: new Proxy(
    {},
    { get: (_, name) => (params: unknown) => opened.push([name, params]) },
  ),
}));
vi.mock('@/navigation/joinChatRoom', () => ({}));
vi.mock('@/widget/page/WebPage', () => ({}));

withSandbox();
beforeEach(() => {
  // Emptied in place, since the navigation mock pushes into this very array.
  opened.length = 0;
  vi.spyOn(console, 'error').mockReturnValue();
});

const me = people.settle({});
const goods = library.goods.put('21000001', { goods_name: '山泉水' });
const bicycle = library.bicycles.put('https://bike.example/1', { brand: '青鸟' });
const [unknown, car] = [thingOf('21000002'), thingOf('沪A00001')];
const carInfo = { ...new ScannerCarBrandRespData(), nick_name: '老周' };

/**
 * Looks the label up among the functions of the kind, then topOptions, then 名称, which is added
 * here for gotoProductDetailsPage. A label that is not offered runs nothing and leaves the list
 * empty. Fields in own replace those of the prepared thing.
 */
function choose(label: string, { code, kind, id, detailId }: typeof goods, own?: Partial<Scanned>) {
  const visit = { ...new ResponseScannerData(), common_object_id: id, detail_object_id: detailId };
  const options = [
    ...chooseFunction(kind),
    ...topOptions,
    { label: '名称', act: gotoProductDetailsPage },
  ];
  const thing = {
    code,
    scannerType: kind,
    carDetail: carInfo,
    visit: async () => visit,
    isInFront: () => true,
    showCarInfoDialog() {},
    ...own,
  };
  return as(me, () => options.find((option) => option.label === label)?.act(thing));
}

// The labels come in the order of the option table. Kind 2 lacks 留言, because canLeaveWord holds it
// back.
test.each([
  [2, '问问 印象 认领 纠错'],
  [3, '问问 开罚单 小广告纠察'],
  [11, '评论 问问 记账 优惠'],
  [12, '问问 记账 说明书'],
  [25, '问问 聊天室'],
  [27, ''],
])('a thing of kind %i offers: %s', (kind, labels) => {
  expect(
    chooseFunction(kind)
      .map(({ label }) => label)
      .join(' '),
  ).toBe(labels);
});

// 名称 on a thing without a recorded name leads to the form instead of a details screen.
test.each([
  ['评论', goods, 'gotoCommentDetails', { objectId: goods.id, objectType: 1, questionType: 1 }],
  ['问问', car, 'gotoCommentDetails', { objectId: car.id, objectType: 2, questionType: 0 }],
  ['印象', car, 'gotoImpression', { carInfo }],
  ['开罚单', bicycle, 'gotoFineTicketPage', bicycle.code],
  ['名称', unknown, 'gotoAddCommonGoodsInfo', { id: unknown.code, type: 1 }],
  ['修正补充', goods, 'gotoAddCommonGoodsInfo', { id: goods.code, type: 1 }],
])('%s opens its screen (%#)', async (label, thing, goto, params) => {
  await choose(label, thing);
  expect(opened).toMatchObject([[goto, params]]);
});

test('no thread opens without the id of the thing', async () => {
  await choose('评论', goods, { visit: async () => undefined });
  expect(opened).toEqual([]);
});
