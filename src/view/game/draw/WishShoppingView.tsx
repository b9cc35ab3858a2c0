/*
 * Draws the page of free draws: a bar with the remaining count, the board, and the dialog with the
 * prize. `useDraw` holds the state of all three. A press on the board goes through `draw.once` to
 * `requestDraw`, and `draw.take` starts the board if the server grants the draw; when the board
 * reports its stop, `useDraw` loads the prize and shows it.
 */
import { Linking } from 'react-native';

import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { showAlert } from '@/platform/alert';
import { type ResponseGetRuleWishData, ServiceMarketWish } from '@/service/ServiceMarketWish';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { gamePicture } from '../pictures';
import { GameBar } from './GameBar';
import { GridTurntable } from './GridTurntable';
import { PrizeResultModal } from './PrizeResultModal';
import { placeIn } from './timing';
import { useDraw } from './useDraw';

function whyNot(rules: ResponseGetRuleWishData) {
  // Judged by the clock at the moment of the press, since the rules may have been loaded before
  // the period began or ended.
  const place = placeIn(rules);
  if (rules.closed || place === 'before') return '活动暂未开始，请等待';
  if (place === 'after') return '本场活动已结束，请等待下一场';
  if (rules.count < 1) return '剩余次数不足';
}

/** The phone's browser is no place for the login token: the shop learns by itself who comes. */
async function openShop(shop: string) {
  // The caller does not wait for this promise, so a failure has to be shown here.
  try {
    await Linking.openURL(shop);
  } catch (error) {
    showAlert(String(error));
  }
}

/** Free draws, as many as the server allows. */
export function WishShoppingView({ onRandomChoice }: { onRandomChoice: () => void }) {
  const draw = useDraw<ResponseGetRuleWishData>({
    loadRules: () => new ServiceMarketWish().callGetRuleNew(),
    // Counts down without asking the server. The last draw takes 1 to 0, which also makes
    // `isLastChance` true for its result.
    countDown: (rules) => ({ ...rules, count: rules.count - 1 }),
    loadPrize: (order_id) => new ServiceMarketWish().callGetSimpleGoodInfo({ order_id }),
  });

  async function requestDraw(rules: ResponseGetRuleWishData, isRunning: boolean) {
    // A draw that is owed skips `whyNot`: the server may already have counted it, and a count of 0
    // or a period now over must not keep the person from its result.
    const refusal = isRunning ? '抽奖中，请稍后。。。' : !draw.isOwed && whyNot(rules);
    if (refusal) toast(refusal);
    else draw.take(await new ServiceMarketWish().callPayAndGetGoodQueue());
  }

  // Until the rules have come, `count` and `shop` are undefined, and the bar gets neither note nor
  // shop link.
  const { count, random_shop: shop } = draw.rules.data ?? {};
  const toShop = shop ? { name: '权益市场>', onPress: () => void openShop(shop) } : undefined;
  return (
    <>
      <GameBar
        count={count}
        note={count === undefined ? undefined : '次免费许愿机会'}
        link={Util.isIOSPlatform() ? toShop : { name: '随机购>', onPress: onRandomChoice }}
      />
      <LoadedPage of={draw.rules} scrolls={false}>
        {(rules) => (
          <>
            <GridTurntable
              {...draw.board}
              color="#6B5BE8"
              goods={rules.goods}
              ruleContext={rules.rule_context}
              btnImageUrl={gamePicture(rules.closed ? 'wishOneNot.png' : 'wishOneCan.png').uri}
              turntableStart={(isRunning) => draw.once(() => requestDraw(rules, isRunning))}
            />
            <PrizeResultModal {...draw.result} isLastChance={rules.count < 1} />
          </>
        )}
      </LoadedPage>
    </>
  );
}
