/*
 * Lists shared cards of one kind, which the route chooses, with a search by text around the user's
 * place. A search copies the typed text into a ref and refreshes the list; the loader reads the
 * ref, finds the place for the first page and calls the service that fits the kind. Typing alone
 * starts no load, so further pages keep to the text last searched. Pressing a row shows the card's
 * code.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CardLoadType } from '@/core/enumerations';
import { ListLength } from '@/core/Util';
import type { ShareClubCardListParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { UserPlace } from '@/service/records/UserPlace';
import { type MyCardListData, ServiceShare } from '@/service/ServiceShare';
import { findUserPlace } from '@/service/session/findUserPlace';
import { SearchBar } from '@/widget/form/SearchBar';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { shopPicture } from '@/widget/picture/shopPicture';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { showMemberCode } from './showMemberCode';

const { canUseCard, myCard, myTicket } = CardLoadType.loadType;

type Search = UserPlace & { search_text: string };

/**
 * skip_count is the number of rows already held: with 20 on screen, the next request skips 20. The
 * call for usable cards takes no such number. A kind that is none of the three gives an empty list
 * without a request.
 */
async function loadPage(kind: number, search: Search, skip_count: number) {
  const service = new ServiceShare();
  if (kind === canUseCard) return service.callGetCanUseCard(search);
  // Picked one by one, so that only these fields of the place are sent along.
  const { search_text, latitude, longitude } = search;
  const page = { search_text, latitude, longitude, skip_count };
  if (kind === myCard) return service.callGetMyCard(page);
  // No service knows the coupons that can be used nearby.
  return kind === myTicket ? service.callGetMyTicket(page) : [];
}

/** All cards of a section of the shared cards: those usable nearby, or the user's own. */
export default function ShareClubCardList({ route }: ScreenProps<Partial<ShareClubCardListParam>>) {
  const { currentLoadType: kind = canUseCard } = route.params;
  useHeader({ title: CardLoadType.loadTitle[kind] });
  const [text, setText] = useState('');
  // What is typed counts once somebody searches or pulls: the list also reads again by itself.
  const searched = useRef('');
  // Further pages belong to the place of the first.
  const place = useRef<UserPlace>(undefined);
  // Kinds that are not read in pages get an infinite page length. No answer can fill such a page,
  // so none looks as if more rows follow.
  const cards = usePagedList<MyCardListData>({
    async load(held) {
      // An emptied field ends the old search at the next first page, even if the list reads again
      // by itself. Text that is typed but not yet searched has no effect here.
      if (held === 0 && !text) searched.current = '';
      if (held === 0) place.current = await findUserPlace();
      // Without a place this is undefined, which is returned as it is, and no request goes out.
      const search = place.current && { ...place.current, search_text: searched.current };
      return search && loadPage(kind, search, held);
    },
    pageLength: kind === myCard || kind === myTicket ? ListLength : Number.POSITIVE_INFINITY,
    idOf: ({ stock_id }) => stock_id,
  });

  // The ref is set before the refresh starts, because load reads it. The typed text could not be
  // left to a state update, which would only arrive with the next render.
  const refresh = () => {
    searched.current = text;
    void cards.list.onHeaderRefresh();
  };
  /** Makes a new list of the rows: the last one may stand at its end. */
  const [searches, setSearches] = useState(0);
  // The raised count changes the list's key, so React mounts it anew and it begins at the top.
  // Pulling calls refresh alone, as the list already stands there.
  const search = () => {
    setSearches(searches + 1);
    refresh();
  };

  // onHeaderRefresh has to come after the spread of cards.list. The other way round, a pull would
  // use the list's own handler and miss newly typed text.
  return (
    <PageContainer>
      <SearchBar
        placeholder="搜索您需要的卡"
        value={text}
        onChangeText={setText}
        onSubmitEditing={search}
      />
      <ZFlatList
        key={searches}
        {...cards.list}
        onHeaderRefresh={refresh}
        renderItem={({ item, index }) => (
          <>
            <Pressable
              role="button"
              style={styles.row}
              onPress={() => showMemberCode(item, kind === myCard)}
            >
              <Picture uri={shopPicture(item.card_use_shop, index)} style={styles.picture} />
              <ZText numberOfLines={1} style={styles.name}>
                {item.card_name}
              </ZText>
            </Pressable>
            <ZSplitLine />
          </>
        )}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  picture: { width: 46, height: 46, borderRadius: 23 },
  name: { flex: 1, fontSize: 16 },
});
