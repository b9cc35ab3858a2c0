/*
 * Lists the wished-for goods page by page and lets a row be deleted by swiping. Paging runs on
 * creation time: the time of the last row held is the cursor for the next page. A deletion goes to
 * the service first, and the row leaves the list only when that has succeeded, without loading the
 * list again.
 */
import { StyleSheet, View } from 'react-native';

import { getFormatDateStr } from '@/core/dateFormat';
import { type MyFavoriteItem, ServiceMyFavorite } from '@/service/ServiceMyFavorite';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { PressRow } from '@/widget/row/PressRow';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The older wish list: goods with their price and how many others wish for them. */
export default function MyFavorite() {
  const { list, setRows } = usePagedList<MyFavoriteItem, string>({
    load: (time) => new ServiceMyFavorite().callMyFavoriteList(time),
    // With no row yet, the current time is the starting point. After that the last row's time is
    // sent back just as the service wrote it, so the list must keep its rows in the order they
    // arrived.
    cursor: (last) => last?.creat_time ?? getFormatDateStr(Date.now()),
    // Must return the same id that `remove` filters by.
    idOf: ({ id }) => id,
    // Only an empty page ends the list.
    pageLength: 1,
  });
  useHeader({ title: '心愿单' });

  const remove = (id: string) =>
    submitOnce(() => succeeding(new ServiceMyFavorite().callDeleteMyFavoriteItem(id)), {
      // Filters the rows held at that moment, not those seen when the swipe began, so a page
      // loaded in the meantime is kept.
      onSuccess: () => setRows((rows) => rows.filter((row) => row.id !== id)),
    });

  // The actions are built for each row from its id.
  const swipes = useSwipeActions(({ id }: MyFavoriteItem) => [
    deleteAction(() => remove(id)),
    // This service takes no votes.
    { name: '投票', onPress: () => {} },
  ]);

  return (
    <PageContainer>
      <ZFlatList
        {...list}
        {...swipes}
        bounceFirstRowOnMount={false}
        renderItem={({ item }) => <WishRow wish={item} />}
        ItemSeparatorComponent={SeparatorBar}
      />
    </PageContainer>
  );
}

/**
 * Text and figures are spread over the height of the picture, with the title cut at two lines so
 * that price and popularity keep their place.
 */
const WishRow = ({ wish }: { wish: MyFavoriteItem }) => (
  <PressRow style={styles.row}>
    <Picture uri={wish.goods_image} size={80} />
    <View style={styles.texts}>
      <ZText style={TextStyles.body} numberOfLines={2}>
        {wish.goods_title}
      </ZText>
      <View style={styles.figures}>
        <ZText style={TextStyles.detail}>
          市价:<ZText style={TextStyles.price}>￥{wish.goods_price}</ZText>
        </ZText>
        <ZText style={TextStyles.detail}>人气:{wish.goods_popularity}</ZText>
      </View>
    </View>
  </PressRow>
);

const styles = StyleSheet.create({
  row: { padding: 15, columnGap: 12 },
  texts: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between' },
  figures: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
});
