/*
 * Checks the way of a card from the JSON text a peer sends to what the chat shows and where a tap
 * leads. Each text goes through the real message conversion and then viewOf, while navigation is
 * spied on. The first table covers known kinds, the second malformed or unknown input, which must
 * still give a card with a title.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { NavigationService } from '@/navigation/NavigationService';
import { ElemCustom, ZMessage } from '@/service/im/imRecords';
import { ServiceIM } from '@/service/im/ServiceIM';
import { viewOf } from './customCards';

// A bare Messages object stands in for the service. It is imported inside the factory because
// vi.mock is hoisted above the imports of the file.
vi.mock('@/service/im/ServiceIM', async () => {
  const { Messages } = await import('@/service/im/messages');
  return { ServiceIM: new Messages() };
});
// Leads straight to the navigation call, so that the order card can be checked like the others.
vi.mock('@/widget/order/openOrder', () => ({
  openOrder: (orderId: string) => NavigationService.gotoOrderDetails({ orderId }),
}));
vi.mock('@/platform/imModule', () => ({ imModule: () => ({ host: {}, events: {} }) }));

// The void matters: Vitest would take a returned function for a cleanup, and the spy is a
// function.
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}));

/** What a chat shows of a card that came as this text. */
function received(data: string) {
  const elems = [Object.assign(new ElemCustom(), { data })];
  const [item] = ServiceIM.getMessageViewEntity(Object.assign(new ZMessage(), { elems }));
  return viewOf(item?.customConvert);
}

// Each row holds the card as sent, the part of the view to compare, and the expected navigation
// call. The vip card leaves out two ids, which must arrive as empty strings.
test.each([
  [
    { type: 1, url: 'p1', identifier: 'u1', nickName: '书瑶' },
    { title: '书瑶', label: '个人名片' },
    ['gotoDetailedInformations', { userId: 'u1' }],
  ],
  [
    { type: 2, commodity_id: 'c1', commodity_name: '会员卡', commodity_image: 'p2' },
    { title: '会员卡', label: '商品' },
    ['gotoOrvaneCardDetail', { id: 'c1', title: '会员卡', goodImage: 'p2' }],
  ],
  [
    { type: 3, orderInfo_id: 'o1', orderInfo_name: '咖啡', orderInfo_context: '两杯' },
    { title: '咖啡', text: '两杯' },
    ['gotoOrderDetails', { orderId: 'o1' }],
  ],
  [
    { type: 5, vipCard_id: 'v1', vipCard_name: '书店', vipCard_title: '金卡', vipCard_isMy: true },
    { title: '书店' },
    [
      'gotoCardQRCode',
      { id: 'v1', isMy: true, title: '金卡', POIID: '', imageID: '', shopName: '书店' },
    ],
  ],
  [
    { type: 7, come_type: 2, qr_code: '690', goods_name: '汽水' },
    { title: '汽水' },
    ['gotoScannerForGoods', { code: '690', scannerType: 2 }],
  ],
] as const)('a card of kind $type leads to what it is about', (card, shown, [goto, params]) => {
  const opened = vi.spyOn(NavigationService, goto).mockReturnValue();
  const view = received(JSON.stringify(card));
  expect(view).toMatchObject(shown);
  view.open?.();
  expect(opened).toHaveBeenCalledExactlyOnceWith(params);
});

// The object used as a type has a valueOf and a toString that are no functions, so turning it into
// a number or a string would throw.
test.each([
  ['no JSON', '{"type":1', ''],
  ['no object', 'null', ''],
  ['a list', '[1]', ''],
  ['a kind that other apps know', '{"type":6,"nickName":"某人"}', '某人'],
  ['a kind that is no number', '{"type":{"valueOf":1,"toString":1},"nickName":"某人"}', '某人'],
  ['fields of other types', '{"type":1,"nickName":{"a":1},"identifier":[2],"url":3}', ''],
])('whatever a peer sends is a card: %s', (_, data, title) => {
  expect(received(data).title).toBe(title);
});
