import { useEffect, useRef, useState } from 'react';
import { Image, Keyboard, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { AppEvents } from '@/core/events';
import type { EnquityMarketParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type MarketsGoodsList, ServiceMarket } from '@/service/ServiceMarket';
import { MarketGoodsCell } from '@/widget/card/MarketGoodsCell';
import { SearchBar } from '@/widget/form/SearchBar';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ZSplitLine } from '@/widget/ZSplitLine';

declare module '@/core/events' {
  interface EventPayloads {
    REFRESH_EnquityMarket: [];
    tabBarShouldHide: [isKeyboardShown: boolean];
  }
}

/** The market as a screen of its own, for what one card is good for. */
export default function EnquityMarket({ route }: ScreenProps<Partial<EnquityMarketParam>>) {
  useHeader({ title: 'Orvane' });
  return <MarketList cardNo={route.params.cardNo} />;
}

/** The cards and coupons that people offer for sale. */
export function MarketList({ cardNo }: Partial<EnquityMarketParam>) {
  const [text, setText] = useState(cardNo ? `NO:${cardNo}` : '');
  // What is typed counts once somebody searches or pulls: the list also reads again by itself.
  const searched = useRef(text);
  const goods = usePagedList<MarketsGoodsList>({
    load(count) {
      if (count === 0 && !text) searched.current = '';
      return new ServiceMarket().callGetMarketGoodsList({
        search_context: searched.current,
        count,
      });
    },
    idOf: ({ store_id }) => store_id,
    events: ['REFRESH_EnquityMarket'],
  });

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => AppEvents.emit('tabBarShouldHide', true)),
      Keyboard.addListener('keyboardDidHide', () => AppEvents.emit('tabBarShouldHide', false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  const refresh = () => {
    searched.current = text;
    void goods.list.onHeaderRefresh();
  };
  /** Makes a new list of the rows: the last one may stand at its end. */
  const [searches, setSearches] = useState(0);
  const search = () => {
    Keyboard.dismiss();
    setSearches(searches + 1);
    refresh();
  };

  return (
    <PageContainer>
      <SearchBar
        value={text}
        onChangeText={setText}
        onSubmitEditing={search}
        before={
          <Image source={{ uri: `${ImageRoots.ORVANE_ICON}search.png` }} style={styles.magnifier} />
        }
      />
      <ZFlatList
        key={searches}
        {...goods.list}
        onHeaderRefresh={refresh}
        ItemSeparatorComponent={ZSplitLine}
        // The raised button of the main tabs must not cover the footer.
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <MarketGoodsCell data={item} />}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  magnifier: { width: 16, height: 16 },
  rows: { paddingBottom: 16 },
});
