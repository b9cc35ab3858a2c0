/*
 * Lists the store's sales of the current month page by page. `usePagedList` drives the paging: it
 * gets a cursor, a loader and an identity, and the `list` it returns is spread into `ZFlatList`,
 * which draws a `SaleRow` for a sale. The last sale held serves as the cursor, and its
 * `create_time` tells the service where the next page starts.
 */
import { StyleSheet, View } from 'react-native';
import { shortYuan } from '@/core/money';
import {
  type ResponseThisMonthIncomeMoneyData,
  ServiceStoreIncome,
} from '@/service/ServiceStoreIncome';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { ProductImageItem } from '@/widget/order/ProductImageItem';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

type Sale = ResponseThisMonthIncomeMoneyData;

/** What the store has sold this month. */
export default function ThisMonthIncome() {
  useHeader({ title: '本月收入' });
  const sales = usePagedList<Sale, Sale | undefined>({
    // The whole sale is the cursor, not just its time, since `load` needs the `create_time` to
    // send and the `id` to compare.
    cursor: (last) => last,
    async load(last) {
      // Without a last sale the time is undefined, as for the first page. If the last sale held
      // has id 7 and the reply ends with 7 too, an empty page is returned in its place.
      const { success, data } = await new ServiceStoreIncome().callGetThisMonthIncomeMoneyList({
        create_time: last?.create_time,
      });
      // A server that ignores the cursor answers with the same page again: that ends the list.
      return { success, data: last && last.id === data.at(-1)?.id ? [] : data };
    },
    idOf: ({ id }) => id,
  });
  return (
    <PageContainer>
      <ZFlatList
        {...sales.list}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => <SaleRow sale={item} />}
      />
    </PageContainer>
  );
}

/**
 * The title and the content take the free width on one line each, so a long text is cut and the
 * price and the count keep their room.
 */
const SaleRow = ({ sale }: { sale: Sale }) => (
  <View style={styles.row}>
    <ProductImageItem
      imageUrl={sale.goods_image}
      imageTitle={sale.goods_title}
      imageContext={sale.goods_content}
    />
    <View style={styles.texts}>
      <View style={styles.line}>
        <ZText style={styles.title} numberOfLines={1}>
          {sale.goods_title}
        </ZText>
        <ZText style={TextStyles.price}>¥{shortYuan(sale.goods_price)}</ZText>
      </View>
      <View style={styles.line}>
        <ZText style={styles.content} numberOfLines={1}>
          卡的内容：{sale.goods_content}
        </ZText>
        <ZText style={TextStyles.note}>×{sale.goods_number}</ZText>
      </View>
      <ZText style={TextStyles.note}>有效期至：{sale.useful_time}</ZText>
      <ZText style={TextStyles.note}>交易时间：{sale.create_time}</ZText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', columnGap: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', columnGap: 10 },
  title: { ...TextStyles.body, flex: 1 },
  content: { ...TextStyles.note, flex: 1 },
});
