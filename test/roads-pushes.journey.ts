/*
 * These tests check that a message or a chat card leads to the right screen. The tables `pushes`
 * and `cards` map a description to a function that sets the case up and answers the texts to
 * expect, and loops turn their entries into tests. A push case must leave its message as the
 * newest in the person's box, because the test replays that one as a clicked notification and then
 * opens it from the inbox. A card case answers the card's fields, which the test writes into a
 * chat as the friend and taps as the reader. One more test pushes certification outcomes to an
 * open page and watches the points follow.
 */
import type { Page } from '@playwright/test';
import { QuestionType, ScanCodeType } from '@/core/enumerations';
import { OrderState, OrderType } from '@/core/orderStates';
import { MessageTypeIM, PushMessageType, SystemMessageType } from '@/core/pushMessages';
import { backToTabs, openFromMine } from './steps/mine';
import { makeOffer } from './steps/offer';
import { makeOrder } from './steps/order';
import { newBarCode, newGoods, newIsbn } from './steps/scan';
import { sell } from './steps/store';
import { atChannel, signInWith } from './steps/wallet';
import {
  button,
  makeChats,
  makePeople,
  messages,
  type Person,
  row,
  sandbox,
  sees,
  signIn,
  test,
} from './support';

const { control } = sandbox;

/** What stands on a screen: its title if it has one, and what only the server can have told. */
type Sight = (string | RegExp)[];

/**
 * The texts are awaited in turn, and the first one missing fails the test.
 */
async function expectSight(page: Page, sight: Sight): Promise<void> {
  for (const text of sight) await sees(page, text);
}

/**
 * The box lists the oldest message first, so the last entry is the newest. For an empty box this
 * gives undefined, and the callers fail when they take it apart.
 */
const newestMessage = async ({ id }: Person) => (await control('messageBox', { of: id })).at(-1);

/**
 * Amounts are given in hundredths, as with the 4200 that is shown as 42.00 further down, so this
 * balance is 100 yuan.
 */
const somebody = (nickname: string) => control<Person>('person', { nickname, balance: 10_000 });

/** Each makes an order of another `OrderType`. */
const goods = [
  ['a parcel', OrderState.OrderToBeSend, { name: '帆布包', isPosted: true }],
  ['a prize', OrderState.WaitRandomShopShowGood, { name: '保温杯' }],
  ['a card', OrderState.OrderToBeSend, { name: '咖啡月卡' }],
] as const;

/** What brings a person a message, and where that message leads. */
const pushes: Record<string, (me: Person, page: Page) => Promise<Sight>> = {
  ...Object.fromEntries(
    goods.flatMap(([kind, state, wares]) => [
      [
        `${kind} for its buyer`,
        async (me: Person) => {
          const { order_id: order, order_number } = await makeOrder(me, state, wares);
          // The buyer's message comes from the shipping, so the order is made first. The seller's
          // case needs no such step, since the sale itself brings the message.
          await control('orderStep', { order, step: 'ship' });
          return ['订单管理', wares.name, order_number];
        },
      ],
      [
        `${kind} for its seller`,
        async (me: Person) => ['订单详情', wares.name, (await sell(me, state, wares)).order_number],
      ],
    ]),
  ),

  async 'a sale of a merchant'(me) {
    // The store has to be a merchant's before the sale is made, or this would be an ordinary
    // seller's case.
    await control('store', { owner: me.id, isMerchant: true });
    const { order_number } = await sell(me, OrderState.OrderRefunding, { name: '双人套餐' });
    return ['订单详情', '双人套餐', order_number];
  },

  async 'a recharge'(_me, page) {
    await openFromMine(page, '账户', '充值');
    await page.getByRole('radio', { name: '100', exact: true }).tap();
    // 立即支付 is tapped twice in all: here in the app, and once more at the payment channel.
    for (const name of ['立即充值', '立即支付']) await button(page, name).tap();
    await atChannel(page, '立即支付').tap();
    await sees(page, '充值成功');
    await backToTabs(page);
    return ['账单详情', '100.00', '支付宝支付'];
  },

  async 'a merchant’s withdrawal'(me) {
    // The funds have to cover the withdrawal: 4200 of 5000 is taken, and the bill shows it as
    // 42.00. The review then settles it.
    await control('endow', { to: me.id, funds: 5000 });
    await control('withdrawal', { of: me.id, amount: 4200 });
    await control('review', { of: me.id });
    return ['账单详情', '42.00', `提现至支付宝 ${me.phone}`];
  },

  async 'an order on an own offer'(me) {
    const order = { person: (await somebody('安琪')).id, title: '两本小说', moves: ['Pay'] };
    await control('trade', { offer: await makeOffer(me), ...order });
    return ['提供单', '两本小说', '85.00', /^接单$/];
  },

  async 'an own demand that was accepted'(me) {
    // The price expected below follows from these numbers: 6800 × 900 / 1000 = 6120, shown as
    // 61.20.
    const demand = { user_market_payment_type: 3, amount_total: 6800, min_concessional: 900 };
    const offer = await makeOffer(me, { ...demand, title: '一箱脐橙' });
    await control('trade', { offer, person: (await somebody('安琪')).id });
    return ['需求单', '一箱脐橙', '61.20', /^收货$/];
  },

  async 'a reply to a comment'(me) {
    const [code, type] = [await newGoods('云南咖啡'), QuestionType.comment];
    const to = await control('comment', { author: me.id, code, type, text: '很香' });
    await control('answer', { author: (await somebody('安琪')).id, to, text: '我也回购了' });
    return ['很香', '安琪', '我也回购了'];
  },

  async 'a friend request'(me) {
    const { id } = await somebody('安琪');
    // The greeting 一起爬山吧 is in the application but not in the letter below, so seeing it on the
    // screen shows that the application itself was fetched.
    await control('friendApplication', { one: id, other: me.id, message: '一起爬山吧' });
    const data = { type: MessageTypeIM.MessageTypeIM_AddFriendsRequest, id };
    const letter = { title: '好友申请', text: '安琪请求添加您为好友', data };
    await control('boxMessage', { to: me.id, type: PushMessageType.MessageType_IM, ...letter });
    return ['新的朋友', '一起爬山吧'];
  },

  async 'a new friend, told by the chat service'(me, page) {
    const { id } = await somebody('安琪');
    await control('friends', { one: me.id, other: id });
    const data = { type: MessageTypeIM.MessageTypeIM_AddFriendsSucc, id };
    const letter = { title: '新的朋友', text: '已添加您为好友', data };
    await control('boxMessage', { to: me.id, type: PushMessageType.MessageType_TIM, ...letter });
    // Only the first visit offers to look through the address book.
    await page.addLocatorHandler(button(page, '暂\u2003不'), (decline) => decline.tap());
    return ['好友列表', /^安琪$/];
  },
};

/** Kinds of order that the sandbox never tells of by itself, each after one that it does. */
const kin = [
  ['a wish', OrderType.OrderType_WishShop, 'a prize for its buyer'],
  ['a sale from the card bag', OrderType.OrderType_CardBag, 'a card for its seller'],
  ['a demand to be paid', OrderType.OrderType_WaitPay, 'an own demand that was accepted'],
] as const;

// This runs before the tests are declared from the keys of `pushes`; entries added after that loop
// would get no test.
for (const [name, order_typr, model] of kin) {
  pushes[name] = async (me, page) => {
    // The model case runs in full first, so there is a real order and a real message to copy. The
    // copy leads to the same order, hence the same sight is answered.
    const sight = (await pushes[model]?.(me, page)) as Sight;
    const { title, text, envelope } = await newestMessage(me);
    // `order_typr` stands after the spread so that it wins over a value in the copied data. The
    // rest stays as the server wrote it.
    const data = { ...envelope.data, order_typr };
    await control('boxMessage', { to: me.id, title, text, type: envelope.message_type, data });
    return sight;
  };
}

const leadsOn = (name: string) =>
  test(`the message about ${name} opens it, as a notification and from the inbox`, async ({
    page,
  }) => {
    const me = await signInWith(page, { balance: 10_000 });
    const sight = (await pushes[name]?.(me, page)) as Sight;
    // The message is read after the case has run and before anything else happens, so that the
    // newest one is the one meant.
    const { envelope, title } = await newestMessage(me);

    await control('push', { user: me.id, envelope, kind: 'onNotificationClicked' });
    await expectSight(page, sight);
    await openFromMine(page, /消息列表/);
    // A title can occur more than once: the cases in `kin` leave both the model's message and its
    // copy. The first row is the one opened.
    await row(page, title).first().tap();
    await expectSight(page, sight);
  });

for (const name of Object.keys(pushes)) leadsOn(name);

// There the event itself is the message.
test.describe('on an iPhone', () => {
  test.use({ os: 'ios' });
  leadsOn('an order on an own offer');
});

test('the outcome of a certification brings the own page up to date', async ({ page }) => {
  const me = await signInWith(page);
  await openFromMine(page);
  const { MessageTypeSystem_CertificatePassed, MessageTypeSystem_CertificateDenied } =
    SystemMessageType;
  // Each round adds 7 points behind the page's back, so the figure on the screen is out of date
  // until the push makes it load again. The second round cannot pass on the first one's number.
  for (const type of [MessageTypeSystem_CertificatePassed, MessageTypeSystem_CertificateDenied]) {
    await control('endow', { to: me.id, points: 7 });
    const data = { type, user_id: me.id };
    const envelope = { message_type: PushMessageType.MessageType_System, data };
    await control('push', { user: me.id, envelope });
    // The expected figure is read from the ledger, so the test does not depend on the points a new
    // person starts with.
    await sees(page, `积分:${(await control('ledger', { of: me.id })).points}`);
  }
});

/** A card as a friend's app sends it, with the name that it shows, and where it leads. */
type Card = [fields: object, name: string, sight: Sight];

/**
 * The card says 看看这个 while the stock holds the real name. Finding the real name on the screen
 * proves that it was looked up by the code and not copied from the card.
 */
const thing = async (shelf: string, come_type: number, code: string, known: object) => {
  await control('stock', { shelf, code, ...known });
  return { type: 7, come_type, qr_code: code, goods_name: '看看这个' };
};

const cards: Record<string, (me: Person, friend: Person) => Promise<Card>> = {
  async 'a stranger'() {
    const [{ id }] = await makePeople('秋月');
    return [
      { type: 1, identifier: id, nickName: '阿月' },
      '阿月',
      ['详细资料', '秋月', '添加到通讯录'],
    ];
  },

  'a friend': async (_me, { id }) => [
    { type: 1, identifier: id, nickName: '阿雨' },
    '阿雨',
    ['详细资料', '夏雨', '发消息'],
  ],

  async 'the reader’s own goods'(me) {
    // The card carries the name but no price, so the 19.9 made from 1990 has to come from the
    // listing.
    const commodity_id = await control('listing', { seller: me.id, name: '咖啡月卡', price: 1990 });
    return [
      { type: 2, commodity_id, commodity_name: '咖啡月卡' },
      '咖啡月卡',
      ['咖啡月卡', /19\.9/],
    ];
  },

  async 'an order that the reader has sold'(me, friend) {
    const story = { buyer: friend.id, seller: me.id, state: OrderState.OrderToBeSend };
    const { order_id, order_number } = await control('order', story);
    const card = { type: 3, orderInfo_id: order_id, orderInfo_name: '这一单' };
    return [card, '这一单', ['订单详情', order_number]];
  },

  async 'an order to pay for another'(me, friend) {
    // The friend pays for the order in the setup, so the balance has to be there before the trade.
    await control('endow', { to: friend.id, balance: 10_000 });
    const order = { offer: await makeOffer(me), person: friend.id, title: '两本小说' };
    const orderInfo_id = await control('trade', { ...order, moves: ['Pay'] });
    return [
      { type: 3, orderInfo_id, orderInfo_name: '这一单' },
      '这一单',
      ['订单详情', '两本小说'],
    ];
  },

  async 'a book'() {
    const known = { goods_name: '山中来信', author: '何禾' };
    const card = await thing('books', ScanCodeType.ScanCode_Type_Books, newIsbn(), known);
    return [card, '看看这个', ['商品详情', '山中来信', '何禾']];
  },

  async 'a medicine'() {
    const known = { goods_name: '薄荷含片', element: '薄荷脑' };
    const card = await thing('medicines', ScanCodeType.ScanCode_Type_Medicine, newBarCode(), known);
    return [card, '看看这个', ['商品详情', '薄荷含片', '薄荷脑']];
  },
};

for (const [kind, make] of Object.entries(cards)) {
  test(`the chat card of ${kind} opens it`, async ({ page, allowErrors }) => {
    // Nobody knows a friendship between strangers.
    allowErrors(/GetSingleFriendInfo/);
    const [me, friend] = await makeChats('我自己', '夏雨');
    const [fields, name, sight] = await make(me, friend);
    // The fields travel as JSON text inside the element, not as an object.
    const elements = [{ type: 5, data: JSON.stringify(fields), desc: '', ext: '' }];
    // The card is written before the reader signs in, so it has to be found in the conversation's
    // history.
    await control('chatWrite', { from: friend.id, to: me.id, elements });
    await signIn(page, me);
    await row(page, '夏雨').tap();
    await messages(page).getByRole('button', { name }).tap();
    await expectSight(page, sight);
  });
}
