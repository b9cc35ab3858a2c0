/*
 * Searches the catalogue by part of a name and hands the picked row back to the caller through
 * `handBack`. The typed text lives in the screen and is passed down to `Names`, which loads the
 * matches page by page.
 */
import { useState } from 'react';
import type { CallbackParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type GoodsNameList, ServiceCommonSearch } from '@/service/ServiceCommonSearch';
import { SearchHeader } from '@/widget/form/SearchHeader';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { Row } from '@/widget/row/Row';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { handBack } from './handBack';

/** Finds a kind of goods in the server's catalogue, for the form that has opened it. */
export default function CommonGoodsNameList({
  route,
}: ScreenProps<Partial<CallbackParam<GoodsNameList>>>) {
  const [text, setText] = useState('');
  return (
    <PageContainer>
      <SearchHeader
        title="商品搜索"
        placeholder="请输入商品名称"
        value={text}
        onChangeText={setText}
      />
      {text ? <Names text={text} onPick={(row) => handBack(route.params, row)} /> : null}
    </PageContainer>
  );
}

/**
 * Mounted only while there is text, so an empty field asks the server for nothing.
 */
function Names({ text, onPick }: { text: string; onPick: (row: GoodsNameList) => void }) {
  // `text` belongs in `keys` because `load` closes over it: rows found for one text do not answer
  // another.
  const names = usePagedList({
    load: (page: number) =>
      new ServiceCommonSearch().callSearchGoodsNameByLikeName({ fuzzy_goods_name: text, page }),
    rowsOf: (data) => data.goods_name_list,
    // The next page follows from the count, not from the last reply: with `pages` at 2, page 3 is
    // requested.
    cursor: (_last, { pages }) => pages + 1,
    keys: [text],
  });
  return (
    <ZFlatList
      {...names.list}
      ItemSeparatorComponent={ZSplitLine}
      renderItem={({ item }) => (
        <Row title={item.goods_name} arrow={false} onPress={() => onPick(item)} />
      )}
    />
  );
}
