import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppEvents, EventNames, withLoading } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import type { CardQRCodeParam } from '@/navigation/params';
import { openCardNumber } from '@/service/envelope';
import { type ResponseGetShareCardInfo, ServiceShare } from '@/service/ServiceShare';
import { ServiceShareCardLottery } from '@/service/ServiceShareCardLottery';
import { tell } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';

interface MemberCode {
  number: string;
  sharedId: string;
  /** At the shop somebody offers to pay, or to share a bill. */
  isPayment: boolean;
  isShareBill: boolean;
  showLottery: boolean;
}

/** The number of a card that is shown at a shop: the user's own card, or one that others share. */
export function useMemberCode({ id, isMy, POIID: poi_id }: CardQRCodeParam) {
  const [code, setCode] = useState<MemberCode>();
  /** Stands in the place of a number that could not be had. */
  const [notice, setNotice] = useState('');
  const [isUnanswered, setIsUnanswered] = useState(false);
  const isOpen = useRef(true);

  /** The lists of cards load anew when somebody has read that this one is gone. */
  const give = async (text: string) => {
    setNotice(text);
    if (await tell(text)) AppEvents.emit(EventNames.cardShare, '');
  };

  const show = (reply: ResponseGetShareCardInfo, texts: NoticeTexts) => {
    if (!isOpen.current) return;
    setIsUnanswered(isOutcomeUnknown(reply));
    if (isOutcomeUnknown(reply)) return;
    const { success, data } = reply;
    if (!success) return give(texts.refused);
    if (!data.card_number || !data.secret_key) return give(texts.withoutNumber);
    const number = openCardNumber(data);
    if (!number) return give('卡号无法读取');
    setCode({
      number,
      sharedId: data.shared_id,
      isPayment: data.is_payment,
      isShareBill: data.is_share_bill,
      showLottery: !isMy && data.is_show_lottery,
    });
  };

  const loadShared = async (shared_id: string, revoke_explain?: string) => {
    const request = { shared_id, poi_id, next: !!revoke_explain, revoke_explain };
    const reply = await withLoading(() =>
      new ServiceShare().callGetShareCardInfoByShareId(request),
    );
    show(reply, {
      refused: '已经是最后一张了',
      withoutNumber: '用户已取消该会员卡的共享,请选择其他店铺',
    });
  };

  const loadOwn = async () => {
    const request = { card_bag_id: id, poi_id };
    const reply = await withLoading(() =>
      new ServiceShare().callGetShareCardInfoByCardBagId(request),
    );
    show(reply, { refused: '该卡未设置卡号', withoutNumber: '该卡未设置卡号' });
  };

  const load = () => {
    if (!id) return setNotice('暂时没有相关数据');
    return isMy ? loadOwn() : loadShared(id);
  };
  const loadAtFirst = useEffectEvent(load);
  useEffect(() => {
    isOpen.current = true;
    void loadAtFirst();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    code,
    notice,
    isUnanswered,
    load,

    /** Gives the card back for another one that can be used here. */
    takeNext: (reason: string) => loadShared(code?.sharedId ?? id, reason),

    draw: () => {
      const request = { shared_id: code?.sharedId, poi_id };
      return submitOnce(() => new ServiceShareCardLottery().callMembershipCardDraw(request), {
        next({ data }) {
          if (data.price) return void tell(`恭喜您获得了一张${data.prize_name}`);
          setCode((now) => now && { ...now, showLottery: false });
          void tell('谢谢参与');
        },
      });
    },
  };
}

interface NoticeTexts {
  refused: string;
  withoutNumber: string;
}
