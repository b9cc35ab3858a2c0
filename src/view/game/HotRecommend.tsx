/*
 * Lists the most voted goods page by page, with the ranking drawn at the left of the row.
 * usePagedList fetches the pages and hands ZFlatList its data through hot.list, and RecommendRow
 * draws the goods.
 */
import { StyleSheet } from 'react-native';

import { ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { RecommendRow } from './RecommendRow';

/** The goods with the most votes. */
export default function HotRecommend() {
  useHeader({ title: '热门商品' });
  // The ranking is both the cursor and the row key, so two goods with the same ranking would clash
  // in the list.
  const hot = usePagedList({
    load: (last_ranking: number) =>
      new ServiceBargainRecommend().callGetNextHotRecommend({ last_ranking }),
    // If the last row loaded has ranking 20, the next request sends last_ranking 20; with no row
    // yet it sends 0.
    cursor: (last) => last?.ranking ?? 0,
  });
  return (
    <PageContainer isGrey>
      <ZFlatList
        {...hot.list}
        keyExtractor={({ ranking }) => String(ranking)}
        renderItem={({ item }) => (
          <RecommendRow of={item}>
            <ZText style={[styles.ranking, item.ranking <= 3 && styles.top]}>{item.ranking}</ZText>
          </RecommendRow>
        )}
      />
    </PageContainer>
  );
}

/**
 * A ranking of 3 still gets the top colour, while 4 stays muted.
 */
const styles = StyleSheet.create({
  ranking: {
    minWidth: 32,
    fontSize: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: Colors.muted,
  },
  top: { color: Colors.danger },
});
