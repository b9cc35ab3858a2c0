/*
 * Shows cards and coupons in two tabs that share one list component and differ only in its props:
 * the service call, the titles, the type to add and the events after a deletion. Rows come from
 * useBagList. Swiping a row offers deletion, which sends a request and then removes the row in
 * place, and changing, which opens the same form as the plus in the header.
 */
import { useState } from 'react';
import { CardBagType } from '@/core/enumerations';
import { AppEvents, type EventName, EventNames, toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { type CardTicketList, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { submitOnce } from '@/widget/form/submitOnce';
import { useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { AddButton } from '@/widget/page/AddButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { Colors } from '@/widget/theme';
import { CardTicketCell } from './CardTicketCell';
import { type BagCall, useBagList } from './useBagList';

interface BagListProps {
  title: string;
  call: BagCall;
  /** Of the form that adds or changes a card. */
  titleName: string;
  /** `CardBagType` of what the plus adds. */
  cardType: number;
  /**
   * Sent in this order, and only once a deletion has succeeded.
   */
  afterDeletion: Extract<EventName, 'ClubCardList' | 'CardShare'>[];
}

function BagList({ title, call, titleName, cardType, afterDeletion }: BagListProps) {
  // Coming back from a card's details must not lose the place in a long list.
  const [isSpending, setIsSpending] = useState(false);
  // Both tabs listen to the same event, so a change made in one also reaches the list of the
  // other. The flag is set by a cell through onLeave, and only then does a return reload the rows.
  const cards = useBagList(call, {
    events: [EventNames.ClubCardList],
    reloadsOnReturn: isSpending,
  });
  const add = () => NavigationService.gotoAddCard({ CardId: '', titleName, cardType });
  useHeader({ title, right: <AddButton label={titleName} onPress={add} /> });

  // A card without rule_manage cannot be edited and gets a notice instead. The form receives the
  // card's own type and not that of the list, because it chooses its fields by it.
  const modify = ({ id, rule_manage, card_type }: CardTicketList) =>
    rule_manage
      ? NavigationService.gotoAddCard({ CardId: id, titleName, cardType: card_type })
      : toast('系统发放卡,禁止修改');

  const remove = ({ id }: CardTicketList) => {
    const send = () => new ServiceCardBagManager().callDeleteCardById({ card_id: id });
    return submitOnce(send, {
      onSuccess() {
        // Filters the rows as they are when the answer arrives, so rows loaded during the request
        // are kept.
        cards.setRows((rows) => rows.filter((row) => row.id !== id));
        for (const event of afterDeletion) AppEvents.emit(event, '');
        toast('删除成功');
      },
    });
  };

  // Deletion starts on the tap itself; this list asks for no confirmation.
  const swipes = useSwipeActions((card: CardTicketList) => [
    { name: '删除', width: 60, color: Colors.danger, onPress: () => remove(card) },
    { name: '修改', width: 60, color: Colors.amber, onPress: () => modify(card) },
  ]);

  return (
    <ZFlatList
      {...cards.list}
      {...swipes}
      bounceFirstRowOnMount={false}
      renderItem={({ item }) => <CardTicketCell cardOrTicketInfo={item} onLeave={setIsSpending} />}
    />
  );
}

/**
 * Deleting a card also announces cardShare, which the coupon list does not send.
 */
const ClubCardList = () => (
  <BagList
    title="卡包"
    call="callGetCardList"
    titleName="添加会员卡"
    cardType={CardBagType.CardBagType_Normal}
    afterDeletion={[EventNames.ClubCardList, EventNames.cardShare]}
  />
);

const TicketList = () => (
  <BagList
    title="卡券包"
    call="callGetTicketList"
    titleName="添加优惠券"
    cardType={CardBagType.CardBagType_Ticket}
    afterDeletion={[EventNames.ClubCardList]}
  />
);

const tabs = [
  { key: 'ClubCardList', label: '卡包', content: <ClubCardList /> },
  { key: 'TicketList', label: '劵包', content: <TicketList /> },
];

/** The user's member cards and coupons. */
export default function CardAndTicketBag() {
  return (
    <PageContainer>
      <TopTabs tabs={tabs} tabsSetHeader fontSize={18} activeColor="#6cf" inactiveColor="#666" />
    </PageContainer>
  );
}
