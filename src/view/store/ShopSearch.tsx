/*
 * Searches for places at each change of the text and hands the tapped one to the opener. Answers
 * may overtake each other, so every search takes a token and only the newest may touch the
 * results.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import type { CallbackParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import type { ResponseRadiusPOIData } from '@/service/ServiceBaiduPOI';
import { findPlaces } from '@/service/session/findPlaces';
import { SearchHeader } from '@/widget/form/SearchHeader';
import { ListLoading } from '@/widget/list/ListLoading';
import { ListNotice, LoadFailure } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { Row } from '@/widget/row/Row';
import { useNewest } from '@/widget/useNewest';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { handBack } from './handBack';

/** Finds a shop near the user, for whoever has opened it. */
export default function ShopSearch({
  route,
}: ScreenProps<Partial<CallbackParam<ResponseRadiusPOIData>>>) {
  const [text, setText] = useState('');
  const [places, setPlaces] = useState<ResponseRadiusPOIData[]>([]);
  const [state, setState] = useState<'searching' | 'done' | 'failed'>('done');
  const begin = useNewest();

  const search = async (query: string) => {
    // Taken before the waiting: if "te" answers after "tea" was typed, its check fails and its
    // rows are dropped. An emptied box counts as a search as well, which outdates any that still
    // runs.
    const isNewest = begin();
    setText(query);
    setState('searching');
    // An empty query gives an empty list without a request.
    const found = query ? await findPlaces(query) : [];
    if (!isNewest()) return;
    // An empty array is a success without matches; only a falsy answer is a failure, and it leaves
    // the earlier places standing.
    setState(found ? 'done' : 'failed');
    if (found) setPlaces(found);
  };

  const notice = {
    searching: <ListLoading />,
    done: <ListNotice>没找到相关门店</ListNotice>,
    failed: <LoadFailure onRetry={() => search(text)} />,
  }[state];

  // The notice needs a text and no rows. Earlier rows therefore stay visible during a new search,
  // and an empty box shows a blank list instead of 没找到相关门店.
  return (
    <PageContainer>
      <SearchHeader title="店铺搜索" placeholder="请输入内容" value={text} onChangeText={search} />
      {text && places.length === 0 ? (
        notice
      ) : (
        <FlatList
          data={places}
          keyboardShouldPersistTaps="handled"
          ItemSeparatorComponent={ZSplitLine}
          renderItem={({ item }) => (
            <Row title={item.name} arrow={false} onPress={() => handBack(route.params, item)} />
          )}
        />
      )}
    </PageContainer>
  );
}
