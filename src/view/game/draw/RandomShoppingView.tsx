/*
 * Runs the paid random draws, from the press on the board to the prize. useDraw holds the rules,
 * the current order and the props for board and result. requestDraw first checks whether a draw is
 * allowed, then pays by card, by an order on iPhones, or from the balance. The replies of the
 * server go to draw.take, and closing the result clears the draw.
 */
import { useRef, useState } from 'react';

import { toast, withLoading } from '@/core/events';
import { type PayWay, shortYuan } from '@/core/money';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { PayService } from '@/service/pay/PayService';
import {
  PhonePlatform,
  type ResponseGetRuleData,
  ServiceMarketRandom,
} from '@/service/ServiceMarketRandom';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { gamePicture } from '../pictures';
import { GameBar } from './GameBar';
import { GridTurntable } from './GridTurntable';
import { PayWaySheet } from './PayWaySheet';
import { PrizeResultModal } from './PrizeResultModal';
import { type Payment, payFromBalance } from './payFromBalance';
import { RuleDialog } from './RuleDialog';
import { placeIn } from './timing';
import { useDraw } from './useDraw';

interface RandomShoppingViewProps {
  /** The card that pays the next draw, if any. */
  cardId: string;
  /**
   * Called after a draw by card has succeeded. A failed one leaves the card in place for another
   * try.
   */
  onCardSpent: () => void;
  onWishChoice: () => void;
}

/**
 * Gives the text that refuses a draw, or undefined when it may go ahead. The order decides which
 * reason is shown: a closed activity comes before the hours, and those before a running draw.
 */
function whyNot(rules: ResponseGetRuleData, isRunning: boolean) {
  if (rules.closed) return '活动已结束,请等待活动开始';
  const place = placeIn(rules);
  if (place === 'before') return '活动暂未开始，请等待';
  if (place === 'after') return '本场活动已结束，请等待下一场';
  if (isRunning) return '抽奖中，请稍后。。。';
  // The count of plays limits iPhones alone: 0 refuses, 1 still allows a draw.
  if (Util.isIOSPlatform() && rules.play_count < 1) return '对不起,今天可玩次数不足';
}

/** Paid draws: by a card, on iPhones by Alipay or WeChat Pay, and elsewhere from the balance. */
export function RandomShoppingView({ cardId, onCardSpent, onWishChoice }: RandomShoppingViewProps) {
  const isIOS = Util.isIOSPlatform();
  const phone_platform = isIOS
    ? PhonePlatform.PhonePlatform_Ios
    : PhonePlatform.PhonePlatform_Android;
  const draw = useDraw<ResponseGetRuleData>({
    loadRules: () => new ServiceMarketRandom().callGetRuleNew({ phone_platform }),
    // On iPhones a play_count of 3 becomes 2 here. Elsewhere the rules come back unchanged, as the
    // count is not shown there.
    countDown: (rules) => (isIOS ? { ...rules, play_count: rules.play_count - 1 } : rules),
    loadPrize: (order_id) =>
      withLoading(() => new ServiceMarketRandom().callGetSimpleGoodInfo({ order_id })),
  });
  const sheet = useRef<ModalHandle>(null);
  // The order that was paid on this phone. It is kept apart from draw.current so that it outlasts
  // a failed request for the prize.
  const [paidOrder, setPaidOrder] = useState<string>();
  const shown = draw.rules.data;
  const { order_id } = draw.current;
  // Turns false by itself once another order is current, so paidOrder needs no reset.
  const isPaid = paidOrder === order_id;

  // The one request behind the three ways to pay. Without a payment it sends just the activity and
  // the current order, which is how an iPhone opens an order and later asks for its prize.
  const post = (payment?: Payment) => {
    const request = { activity_id: shown?.activity_id, order_id, ...payment };
    return withLoading(() => new ServiceMarketRandom().callPayAndGetGoodQueue(request));
  };

  async function payAndDraw(payment?: Payment) {
    const reply = await post(payment);
    draw.take(reply);
    return reply;
  }

  async function payByCard() {
    if ((await payAndDraw({ card_bag_id: cardId })).success) onCardSpent();
  }

  // A first press gets an order without a prize and opens the sheet. If the payment went through
  // but the prize did not arrive, the next press posts the same order, finds isPaid true and takes
  // the reply without asking for money again.
  async function orderOnIphone() {
    const reply = await post();
    // An order that has its prize was paid, though this phone may not have heard of it.
    if (isPaid || (reply.success && reply.data.store_id)) return draw.take(reply);
    // The test is on the order id and not on success, so an unsuccessful reply that names an order
    // still leads to the sheet.
    if (!reply.data.order_id) return;
    // The sheet reads its order_id from draw.current, so the new order must be made current to be
    // the one that is paid.
    draw.setCurrent(reply.data);
    sheet.current?.show();
  }

  async function gotoPay(payWay: PayWay, orderId: string) {
    if (!(await new PayService().payForOrder(payWay, orderId, '')).success) return;
    // Marked before the draw is requested: if that request fails, the order still counts as paid
    // and the next press can fetch the prize.
    setPaidOrder(orderId);
    const { success } = await payAndDraw();
    toast(success ? '支付成功' : '支付成功，请再点一次开始抽奖');
  }

  function requestDraw(rules: ResponseGetRuleData, isRunning: boolean) {
    // A running board is refused in each case. With no run, something owed or paid skips whyNot:
    // if the round has ended but isOwed is true, the draw still goes ahead.
    const { isOwed } = draw;
    // What has been paid for stays due, whatever the rules say by now.
    const refusal = (isRunning || !(isOwed || isPaid)) && whyNot(rules, isRunning);
    if (refusal) return toast(refusal);
    // A card goes first on both platforms, so neither the sheet nor the balance is used while
    // cardId is set.
    if (cardId) return payByCard();
    if (isIOS) return orderOnIphone();
    return payFromBalance({ rules, isOwed, pay: payAndDraw, reloadRule: draw.rules.reload });
  }

  // Both answers clear the draw; true opens the order first.
  function gotoOtherPage(toOrder: boolean) {
    if (toOrder) NavigationService.gotoOrderDetails({ orderId: order_id });
    draw.clear();
  }

  // Stays undefined until the rules are there. On iPhones the note goes on from the badge, so a
  // count of 3 reads as three chances followed by the cost.
  const cost =
    shown && (cardId ? '本次使用卡券，无需付款' : `每次 ¥${shortYuan(shown.once_money)}`);
  return (
    <>
      <GameBar
        count={isIOS ? shown?.play_count : undefined}
        note={isIOS && cost ? `次机会，${cost}` : cost}
        link={{ name: '心愿空间>', onPress: onWishChoice }}
      />
      <LoadedPage of={draw.rules} scrolls={false}>
        {(rules) => (
          <>
            <GridTurntable
              {...draw.board}
              color="#F2566B"
              goods={rules.goods}
              ruleContext={rules.rule_context}
              btnImageUrl={gamePicture(isIOS ? 'randomBuy.png' : 'randomOne.png').uri}
              turntableStart={(isRunning) => draw.once(() => requestDraw(rules, isRunning))}
            />
            <PrizeResultModal
              {...draw.result}
              isEntity={false}
              isLastChance={isIOS && rules.play_count < 1}
              gotoOtherPage={gotoOtherPage}
            />
            <RuleDialog ruler={rules.rule_context} />
            <PayWaySheet
              ref={sheet}
              money={rules.once_money}
              order_id={order_id}
              gotoPay={(payWay, orderId) => draw.once(() => gotoPay(payWay, orderId))}
            />
          </>
        )}
      </LoadedPage>
    </>
  );
}
