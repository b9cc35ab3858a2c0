/*
 * Lists the account's bills page by page and opens the detail of the one pressed. usePagedList
 * gets its cursor from the time of the last bill, and callGetBill takes that time as its only
 * parameter. BillRow turns one bill into a picture, a title, a signed amount and the time, and
 * passes the id on to the detail page.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Bill_Type, yuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import { type ResponseGetBillData, ServiceBill } from '@/service/ServiceBill';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PressRow } from '@/widget/row/PressRow';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Several types share a picture. The undefined in the value type makes the compiler demand a check
 * for types that are not in the table.
 */
const pictures: Record<number, string | undefined> = {
  [Bill_Type.Bill_Type_RechargeOther]: 'billTypeBuy.png',
  [Bill_Type.Bill_Type_Recharge]: 'billTypeRecharge.png',
  [Bill_Type.Bill_Type_Withdraw]: 'billTypeWithdrawal.png',
  [Bill_Type.Bill_Type_Reward]: 'billTypeStore.png',
  [Bill_Type.Bill_Type_OnlineCost]: 'billTypeStore.png',
  [Bill_Type.Bill_TYpe_OfflineCost]: 'billTypeStore.png',
  [Bill_Type.Bill_Type_Transfer]: 'billTypeEnquity.png',
  [Bill_Type.Bill_Type_Markets_Trade_Coupons]: 'billTypePaymentSheet.png',
  [Bill_Type.Bill_Type_PayOther]: 'billTypePaymentSheet.png',
};

/** Later than any bill: the phone's clock may be slow. */
const newest = '9999-12-31 23:59:59';

export default function Bill() {
  // With no last bill, the cursor falls back to newest, so the first request starts from the
  // latest bills; after that the time of the last bill marks where to go on. Bills are identified
  // by id, since two of them may have the same time.
  const bills = usePagedList({
    load: (time: string) => new ServiceBill().callGetBill({ time }),
    cursor: (last) => last?.time ?? newest,
    idOf: ({ id }) => id,
  });
  useHeader({ title: '账单' });
  return (
    <PageContainer>
      <ZFlatList {...bills.list} renderItem={({ item }) => <BillRow bill={item} />} />
    </PageContainer>
  );
}

function BillRow({ bill }: { bill: ResponseGetBillData }) {
  // A type without an entry gives undefined. The row then leaves the picture out but keeps its 70
  // by 70 place, so the texts stay aligned with the other rows.
  const picture = pictures[bill.type];
  // The flag is read here as money that has left: when is_income is true the amount gets a minus
  // and the plain heading style, otherwise a plus and the success colour. The sign and the style
  // must keep following the same value.
  const hasLeft = bill.is_income;
  return (
    <PressRow fades onPress={() => NavigationService.gotoBillDetail({ id: bill.id })}>
      <View style={styles.place}>
        {picture ? (
          <Image source={{ uri: ImageRoots.MINE_ICON + picture }} style={styles.picture} />
        ) : null}
      </View>
      <View style={styles.texts}>
        <View style={styles.firstLine}>
          <ZText numberOfLines={1} style={styles.title}>
            {bill.title}
          </ZText>
          <ZText style={hasLeft ? TextStyles.heading : styles.income}>
            {(hasLeft ? '-' : '+') + yuan(bill.money)}
          </ZText>
        </View>
        <ZText numberOfLines={1} style={TextStyles.detail}>
          [{bill.info}]
        </ZText>
        <ZText style={TextStyles.note}>{bill.time}</ZText>
      </View>
    </PressRow>
  );
}

/**
 * The border belongs to texts, so the dividing line starts beside the picture and does not run
 * below it.
 */
const styles = StyleSheet.create({
  place: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 44, height: 44 },
  texts: {
    flex: 1,
    paddingVertical: 12,
    paddingRight: 15,
    rowGap: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  firstLine: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  title: { flex: 1, fontSize: 16 },
  income: { ...TextStyles.heading, color: Colors.success },
});
