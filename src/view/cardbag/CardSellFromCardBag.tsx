/*
 * Shows the member cards and the coupons of the card bag in two tabs and hands the ticked ones to
 * the page that puts them on sale. Each tab has its own picker with its own list and ticks, so
 * switching tabs loses nothing. Finishing takes the ticks of the tab in view and leaves the other
 * tab's out.
 */
import { useState } from 'react';
import { AccountType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { StringInfo } from '@/core/StringInfo';
import { NavigationService } from '@/navigation/NavigationService';
import type { AddSellCardParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { CardTicketList } from '@/service/ServiceCardBagManager';
import { CardBagCell } from '@/widget/card/CardBagCell';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { Colors } from '@/widget/theme';
import { type BagCall, useBagList } from './useBagList';

/** A list of the card bag, and what has been ticked in it, in that order. */
function usePicker(call: BagCall) {
  const { list } = useBagList(call);
  const [chosen, setChosen] = useState<CardTicketList[]>([]);
  // Removes the card by id before adding it, so it can't be held twice and unticking is the same
  // step without the addition. With A and B held, ticking A again gives B, A.
  const choose = (card: CardTicketList, isChosen: boolean) =>
    setChosen((held) => [...held.filter(({ id }) => id !== card.id), ...(isChosen ? [card] : [])]);
  // A tick changes `chosen` but not the list's data, so `extraData` passes it along to have the
  // rows drawn again with their new marks.
  const content = (
    <ZFlatList
      {...list}
      extraData={chosen}
      renderItem={({ item }) => (
        <CardBagCell
          itemData={item}
          isChosen={chosen.some(({ id }) => id === item.id)}
          choiceItem={choose}
        />
      )}
    />
  );
  return { chosen, content };
}

/** Picks cards or coupons of the card bag that the user's store is to offer. */
export default function CardSellFromCardBag({ route }: ScreenProps<Partial<AddSellCardParam>>) {
  const { permission = AccountType.AccountType_User } = route.params;
  // Both hooks run on every render, whichever tab is shown, as React requires a fixed order of
  // hook calls. The keys double as the tabs' keys.
  const pickers = {
    CardList: usePicker('callGetCardList'),
    CouponList: usePicker('callGetTicketList'),
  };
  const [shown, setShown] = useState<keyof typeof pickers>('CardList');

  const finish = () => {
    // An empty choice is answered with a message and no navigation, so the next page receives at
    // least one card.
    const listData = pickers[shown].chosen;
    if (listData.length === 0) toast(StringInfo.Choice_Card_Error);
    else NavigationService.gotoAddSellCardFromCardBag({ listData, permission });
  };
  useHeader({ title: '卡券包', right: <HeaderButton text="完成" onPress={finish} /> });

  return (
    <PageContainer>
      <TopTabs
        tabs={[
          { key: 'CardList', label: '我的会员卡', content: pickers.CardList.content },
          { key: 'CouponList', label: '我的优惠券', content: pickers.CouponList.content },
        ]}
        selected={shown}
        onSelect={setShown}
        fontSize={18}
        activeColor={Colors.brand}
        inactiveColor="#000"
        hasIndicator={false}
      />
    </PageContainer>
  );
}
