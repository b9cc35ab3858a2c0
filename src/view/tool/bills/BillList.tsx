/*
 * Draws a paged list of bills with swipe actions and an add button in the header. The caller
 * supplies the rows, the removal call, the picture addresses and what a press does, while deleting
 * a row from the screen is handled here. Properties meant for the row pass through `BillList`
 * untouched, gathered in `look`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { withLoading } from '@/core/events';
import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { ResponseGetInvoiceData } from '@/service/ServiceInvoice';
import { type Outcome, submitOnce } from '@/widget/form/submitOnce';
import type { PagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { AddButton } from '@/widget/page/AddButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

export type Bill = ResponseGetInvoiceData;

/**
 * Takes over the row's properties except `bill`, which the list fills in for each item. A property
 * added to `BillRowProps` thus becomes one of the list's too and reaches the row through `look`.
 */
interface BillListProps extends Omit<BillRowProps, 'bill'> {
  title: string;
  bills: PagedList<Bill>;
  onModify?: (bill: Bill) => void;
  remove: (id: string) => Promise<Outcome>;
}

/** What the two lists of bills share: all but their clients and where a row leads. */
export function BillList({ title, bills, onModify, remove, ...look }: BillListProps) {
  // Runs the caller's `remove` through `submitOnce` and touches the rows only on success, so a
  // failed deletion leaves the bill in place.
  const deleteInvoice = ({ id }: Bill) =>
    submitOnce(() => remove(id), {
      // Takes the row out locally instead of loading the list again: of the ids 1, 2 and 3,
      // deleting 2 leaves 1 and 3. The function form works on the rows as they are by then, which
      // may have grown since the swipe.
      onSuccess: () => bills.setRows((rows) => rows.filter((row) => row.id !== id)),
    });
  // Without `onModify` the first element is `false` and not an action, which leaves deletion alone
  // on offer. In the delete action `width` follows the spread, so 50 replaces a width that
  // `deleteAction` may bring.
  const swipe = useSwipeActions((bill: Bill) => [
    !!onModify && { name: '修改', width: 50, onPress: () => onModify(bill) },
    { ...deleteAction(() => deleteInvoice(bill)), width: 50 },
  ]);
  useHeader({
    title,
    right: (
      <AddButton
        label="添加账单"
        onPress={() => NavigationService.gotoAddInVoice({ data: null })}
      />
    ),
  });
  // The order of properties matters: `onFooterRefresh` must come after the spread of `bills.list`,
  // or the plain version would replace the one wrapped in `withLoading`.
  return (
    <PageContainer>
      <ZFlatList
        {...bills.list}
        onFooterRefresh={() => withLoading(bills.list.onFooterRefresh)}
        {...swipe}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => <BillRow bill={item} {...look} />}
      />
    </PageContainer>
  );
}

interface BillRowProps {
  bill: Bill;
  /** What follows "店铺" and "消费金额". */
  colon: string;
  /**
   * Called only for a bill with a picture id; an empty `img` goes to `Picture` as it is, so no
   * address is built from nothing.
   */
  addressOf: (fileId: string) => string;
  pictureSize: { width: number; height: number };
  onPress: (bill: Bill) => void;
}

/**
 * The time loses a trailing fraction of a second: '2020-01-02 03:04:05.0' is shown as '2020-01-02
 * 03:04:05', and a time without a fraction stays as it is. `bill.time` must be a string, since
 * `replace` is called on it unchecked.
 */
const BillRow = ({ bill, colon, addressOf, pictureSize, onPress }: BillRowProps) => (
  <Pressable role="button" style={styles.row} onPress={() => onPress(bill)}>
    <Picture uri={bill.img && addressOf(bill.img)} style={pictureSize} />
    <View style={styles.texts}>
      <ZText numberOfLines={1} style={TextStyles.body}>
        {`店铺${colon}${bill.shop_name}`}
      </ZText>
      <ZSplitLine />
      <ZText style={TextStyles.body}>
        {`消费金额${colon}`}
        <ZText style={TextStyles.price}>{shortYuan(bill.pay_price)}</ZText>
      </ZText>
      <ZText style={styles.time}>{bill.time.replace(/\.\d+$/, '')}</ZText>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: 10,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    backgroundColor: Colors.surface,
  },
  texts: { flex: 1, rowGap: 6 },
  time: { ...TextStyles.note, textAlign: 'right' },
});
