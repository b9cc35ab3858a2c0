import { useEffect, useRef, useState } from 'react';

import { toast } from '@/core/events';
import { type BaseResponse, isOutcomeUnknown } from '@/core/records';
import { readAgain } from '@/service/readAgain';
import {
  type ActivityRules,
  ResponseGetSimpleGoodInfoData,
  type ResponsePayAndGetGoodQueue,
  ResponsePayAndGetGoodQueueData,
} from '@/service/records/draws';
import { useIsInFront } from '@/widget/camera/useIsInFront';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { useLoaded } from '@/widget/record/useLoaded';
import type { BoardHandle } from './GridTurntable';
import { pauseBeforeReload } from './timing';

type Asked<Data> = Promise<BaseResponse & { data: Data }>;

interface Game<Rules> {
  loadRules: () => Asked<Rules>;
  /** The rules after one more draw. */
  countDown: (rules: Rules) => Rules;
  loadPrize: (orderId: string) => Asked<ResponseGetSimpleGoodInfoData>;
}

const pressAgain = '未能获取抽奖结果，请检查网络后再点一次';

/**
 * A game's rules. They are read again when the person comes back, unless a draw is being played, and
 * in silence when they may have changed by themselves.
 */
function useRules<Rules extends ActivityRules>({ loadRules }: Game<Rules>, isPlaying: boolean) {
  const isRepeat = useRef(false);
  const rules = useLoaded(
    async () => {
      const isSilent = isRepeat.current;
      isRepeat.current = false;
      const reply = await loadRules();
      if (reply.success && reply.data.closed && !isSilent) toast('活动已结束');
      return reply;
    },
    { reloadsOnReturn: !isPlaying },
  );

  const { data, isLoading, reload } = rules;
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!data || isLoading || isPlaying || !isInFront) return;
    const timer = setTimeout(() => {
      isRepeat.current = true;
      void reload();
    }, pauseBeforeReload(data));
    return () => clearTimeout(timer);
  }, [data, isLoading, isPlaying, isInFront, reload]);
  return rules;
}

/** What both games do alike, from the rules to the result. Each asks for its draws itself. */
export function useDraw<Rules extends ActivityRules>(game: Game<Rules>) {
  const [current, setCurrent] = useState(() => new ResponsePayAndGetGoodQueueData());
  // An order that is still to be paid has no prize yet.
  const rules = useRules(game, current.store_id !== '');
  const [prize, setPrize] = useState(() => new ResponseGetSimpleGoodInfoData());
  /** The server may hold a draw whose answer was lost: the next press asks for that one. */
  const [isOwed, setOwed] = useState(false);
  /** The board rests on the prize, but its words have not come: the next press asks only for them. */
  const isUntold = useRef(false);
  const counted = useRef('');
  const isBusy = useRef(false);
  const board = useRef<BoardHandle>(null);
  const result = useRef<ModalHandle>(null);

  async function whileBusy(action: () => unknown) {
    isBusy.current = true;
    try {
      await action();
    } finally {
      isBusy.current = false;
    }
  }

  async function showResult() {
    const reply = await game.loadPrize(current.order_id);
    isUntold.current = isOutcomeUnknown(reply);
    if (isUntold.current) toast(pressAgain);
    if (!reply.success) return;
    setPrize(reply.data);
    result.current?.show();
  }

  const clear = () => setCurrent(new ResponsePayAndGetGoodQueueData());

  return {
    rules,
    current,
    setCurrent,
    clear,
    isOwed,

    /** Presses do nothing until all steps of this one have ended. */
    once(action: () => unknown) {
      if (!isBusy.current) void whileBusy(isUntold.current ? showResult : action);
    },

    /** Runs the board if the reply grants a draw. */
    take(reply: ResponsePayAndGetGoodQueue) {
      const isUnknown = isOutcomeUnknown(reply);
      setOwed(isUnknown);
      if (isUnknown) {
        toast(pressAgain);
        void readAgain();
      }
      if (!reply.success) return;
      board.current?.start();
      setCurrent(reply.data);
      if (counted.current !== reply.data.order_id) rules.setData(game.countDown);
      counted.current = reply.data.order_id;
    },

    /** For the `GridTurntable`. */
    board: { ref: board, goodQueue: current, turntableStop: () => void whileBusy(showResult) },

    /** For the `PrizeResultModal`. However it closes, the draw is over. */
    result: {
      ref: result,
      showAnimationType: 'timing' as const,
      messageText: prize.title,
      imageUrl: prize.image,
      gotoOtherPage: clear,
      onCoverPress: clear,
      onPressBack: clear,
    },
  };
}
