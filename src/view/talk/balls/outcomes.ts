/*
 * Translates the number a draw returns into the words its dialog shows. `withoutChance` has ready
 * answers for the results that open no ball, and a caller should look there first; `contentOf`
 * covers the rest and asks the server again where a message or a prize has to be fetched.
 * Unsuccessful replies and unknown numbers end in the same `busy` outcome.
 */
import type { BaseResponse } from '@/core/records';
import { RandomChoseType } from '@/service/ServiceLottery';
import { type CouponData, ServiceMarketAdvertLottery } from '@/service/ServiceMarketAdvertLottery';
import { type AllCommentData, ServicePoseQuestion } from '@/service/ServicePoseQuestion';

/** What the dialog after a draw says. */
export interface Outcome {
  title?: string;
  text: string;
  /** Leads to the page on which a message is written or answered. */
  button?: string;
  /**
   * The message that the button answers; left out when the button leads to writing a new one.
   */
  messageData?: AllCommentData;
  isSad?: boolean;
}

const sorry = (text: string): Outcome => ({ text, isSad: true });
const busy = sorry('不好意思哦，服务器繁忙，请稍后再试！');

/**
 * A prize needs both a successful reply and the code 0; a successful reply with another code still
 * shows `busy`.
 */
const prize = ({ success, code }: BaseResponse, { name, end_time }: CouponData): Outcome =>
  success && code === 0 ? { title: `恭喜您获得${name}`, text: `有效期至${end_time}` } : busy;

/** These leave the ball whole. */
export const withoutChance: Record<number, Outcome | undefined> = {
  [RandomChoseType.RandomChoseType_NoChance]: sorry('抱歉，您当天已经没有抽奖机会了哦!'),
  [RandomChoseType.RandomChoseType_HasOneChance]: sorry('您当天还有一次机会，11点以后刷新!'),
};

/** Fetches what a burst ball holds, by its `RandomChoseType`. */
export async function contentOf(choice: number): Promise<Outcome> {
  switch (choice) {
    case RandomChoseType.RandomChoseType_No:
      return sorry('抱歉，这个水晶球里什么都没有哟!');
    case RandomChoseType.RandomChoseType_CommentChance:
      return { text: '恭喜你获得一张留言板，留言后其他人可以和你互动！', button: '去留言' };
    case RandomChoseType.RandomChoseType_Comment: {
      const { success, data } = await new ServicePoseQuestion().callGetNotReadNewestByType({});
      // Checked before the message is read, as only a successful reply is taken to hold a
      // `main_comment`.
      if (!success) return busy;
      const text = data.main_comment.content;
      return { title: '匿名留言', text, button: '回复', messageData: data };
    }
    case RandomChoseType.RandomChoseType_Award: {
      const reply = await new ServiceMarketAdvertLottery().callGetAdvertActivityPrize();
      return prize(reply, reply.data);
    }
    case RandomChoseType.RandomChoseType_Infinite: {
      const reply = await new ServiceMarketAdvertLottery().callGetInfinitePrize();
      return prize(reply, reply.data.coupon);
    }
    // The keys of `withoutChance` have no case above, so they would end here too.
    default:
      return busy;
  }
}
