/*
 * Fills the account of the person under test with messages, referrals, a block and addresses, adds
 * another person's store with a listing, then returns entries for an address, a message, an image
 * and a web login. People who need only a nickname come from one helper that gives back the id.
 */
import { AccountType } from '@/core/enumerations';
import { PushMessageType } from '@/core/pushMessages';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const person = async (nickname: string) =>
    (await control<{ id: string }>('person', { nickname })).id;
  // Sent as a box message and read again in MsgItemDetail, so both carry the same title and the
  // same tripled text.
  const letter = {
    title: '欢迎来到Lumo',
    text: '把会员卡放进卡包，附近的优惠就不会错过了。'.repeat(3),
  };
  await control('boxMessage', { to: me.id, ...letter });
  const type = PushMessageType.MessageType_Order;
  await control('boxMessage', { to: me.id, title: '卖家已发货', text: '帆布托特包已寄出', type });
  for (const name of ['阿杰', '名字很长很长很长很长的朋友', '苏苏', '大鹏', '书瑶']) {
    await control('referral', { of: await person(name), by: me.id });
  }
  await control('block', { one: me.id, other: await person('代购小广告') });
  const address = await control('address', { owner: me.id, receive_name: '林小雨' });
  await control('address', { owner: me.id, receive_name: '公司前台' });
  const seller = await person('积分商城');
  await control('store', { owner: seller, accountType: AccountType.AccountType_IntegralStore });
  await control('listing', { seller, name: '慢火咖啡5元券', price: 80 });
  const { code } = await control<{ code: string }>('webLogin', {});
  // Date.now() counts milliseconds, so multiplying by 1,000,000 gives create_timestamp in
  // nanoseconds: 1 ms becomes 1,000,000.
  return {
    ModifyAddress: { address },
    MsgItemDetail: {
      data: {
        id: 'read',
        title: letter.title,
        context: letter.text,
        create_timestamp: Date.now() * 1_000_000,
        is_red: true,
        data: { message_data: '' },
      },
    },
    ShowLargeImage: { imagePath: `${process.env.SANDBOX}/mobile/mine/icon/order.jpg` },
    WebLoginPage: { requestUrl: code },
  };
};
export default samples;
