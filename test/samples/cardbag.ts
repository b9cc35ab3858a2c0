/*
 * Seeds two cards and one listing for the same person, then hands the second card's id to the
 * entries that need a card. The first card is only there to be present, as its id is dropped.
 */
import { CardBagType } from '@/core/enumerations';
import { fullRule } from '../steps/cardbag';
import type { MakeSamples } from '../sweep';

const samples: MakeSamples = async ({ me, control }) => {
  const owner = me.id;
  await control('card', {
    owner,
    shop: '红泥火锅',
    card_name: '红泥火锅储值卡',
    card_type: CardBagType.CardBagType_Money,
  });
  const card = { owner, shop: '青禾超市', number: '2900447135', rule: fullRule };
  // Awaited before the result is built, since AddCard, CardInfo and UpdateRegulation share this
  // one id.
  const CardId = await control<string>('card', card);
  const listing = { seller: owner, name: '青禾超市会员年卡', shopName: '青禾超市', isPosted: true };
  const origin = ['上海市', '上海市', '徐汇区'];
  return {
    AddCard: { CardId, titleName: '添加会员卡', cardType: CardBagType.CardBagType_Normal },
    AddCardCouponV1: { cardCouponType: 1, title: '添加会员卡', backNum: 1 },
    CardInfo: { CardId, CardName: '青禾超市会员卡' },
    CardSellDetailSet: {
      cardID: await control<string>('listing', { ...listing, origin, rule: fullRule }),
    },
    UpdateRegulation: { CardId, PageInto: 'CardInfo', cardRuler: fullRule },
  };
};
export default samples;
