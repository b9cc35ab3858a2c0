import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppEvents, EventNames, withLoading } from '@/core/events';
import { ResultCode } from '@/core/records';
import type { CardQRCodeParam } from '@/navigation/params';
import { openCardNumber } from '@/service/envelope';
import { type ResponseGetShareCardInfo, ServiceShare } from '@/service/ServiceShare';
import { ServiceShareCardLottery } from '@/service/ServiceShareCardLottery';
import { tell } from '@/widget/dialog/ask';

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
  const isOpen = useRef(true);

  /** The lists of cards load anew when somebody has read that this one is gone. */
  const give = async (text: string) => {
    setNotice(text);
    if (await tell(text)) AppEvents.emit(EventNames.cardShare, '');
  };

  const show = ({ success, code, data }: ResponseGetShareCardInfo, texts: NoticeTexts) => {
    if (!isOpen.current) return;
    if (code === ResultCode.HttpClient_Error_Code_OperateFail)
      return setNotice('网络请求失败，请检查您的网络！');
    if (!success) return give(texts.refused);
    const number = openCardNumber(data);
    if (!number) return give(texts.withoutNumber);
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

  const load = useEffectEvent(() => (isMy ? loadOwn() : loadShared(id)));
  useEffect(() => {
    isOpen.current = true;
    void load();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    code,
    notice,

    /** Gives the card back for another one that can be used here. */
    takeNext: (reason: string) => loadShared(code?.sharedId ?? id, reason),

    draw: async () => {
      const request = { shared_id: code?.sharedId, poi_id };
      const { success, data } = await withLoading(() =>
        new ServiceShareCardLottery().callMembershipCardDraw(request),
      );
      if (!success || !isOpen.current) return;
      if (data.price) return void tell(`恭喜您获得了一张${data.prize_name}`);
      setCode((now) => now && { ...now, showLottery: false });
      void tell('谢谢参与');
    },
  };
}

interface NoticeTexts {
  refused: string;
  withoutNumber: string;
}
