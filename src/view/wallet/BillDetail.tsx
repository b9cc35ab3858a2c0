/*
 * Shows one bill: title, amount and type on top, then the way of payment, the description, the
 * creation time and the order number. The id comes from the route, useLoaded fetches the bill, and
 * LoadedPage hands it to the body as detail.
 */
import { StyleSheet, View } from 'react-native';

import { yuan } from '@/core/money';
import type { BillDetailParam } from '@/navigation/params/wallet';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceBill } from '@/service/ServiceBill';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { payWayNames } from './payWays';

export default function BillDetail({ route }: ScreenProps<Partial<BillDetailParam>>) {
  const { id } = route.params;
  // The id is listed as a key so that a change of the route's id loads the other bill instead of
  // keeping the first.
  const bill = useLoaded(() => new ServiceBill().callBillDetail({ id }), { keys: [id] });
  useHeader({ title: '账单详情' });
  // payWayNames turns the pay_type code into words, and a code without an entry shows 未知. Each row
  // is a pair of label and value, in that order.
  return (
    <LoadedPage of={bill} isGrey>
      {(detail) => (
        <>
          <View style={styles.head}>
            <ZText style={styles.title}>{detail.title}</ZText>
            <ZText style={TextStyles.figure}>{yuan(detail.pay_money)}</ZText>
            <ZText style={TextStyles.detail}>{detail.bill_type}</ZText>
          </View>
          <Section>
            <InfoRows
              rows={[
                ['付款方式', payWayNames[detail.pay_type] ?? '未知'],
                ['商品说明', detail.description],
              ]}
            />
            <InfoRows
              rows={[
                ['创建时间', detail.create_time],
                ['订单号', detail.order_number],
              ]}
            />
          </Section>
        </>
      )}
    </LoadedPage>
  );
}

const styles = StyleSheet.create({
  head: { padding: 28, alignItems: 'center', rowGap: 8, backgroundColor: Colors.surface },
  title: { fontSize: 16, textAlign: 'center' },
});
