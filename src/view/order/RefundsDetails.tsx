/*
 * Shows a refund request that waits for the seller: the time left, what may happen next, the goods
 * and the reason. What it displays comes from the route, laid over the defaults of two records,
 * and not from the request sent on opening. From here the buyer can go to the application form
 * again, which receives the same goods lines as the page itself shows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { RefundsDetailsParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { OrderListApi } from '@/service/OrderListApi';
import { ProductImage } from '@/service/records/Order';
import { ResponseAfterSaleData, ResponseRefundDetailsData } from '@/service/ServiceOrderList';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ButtonBar } from '@/widget/record/ButtonBar';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** A refund that waits for the seller, as the opener describes it. */
export default function RefundsDetails({ route }: ScreenProps<Partial<RefundsDetailsParam>>) {
  // Later spreads win, so what the opener passes replaces the defaults, and a field it leaves out
  // keeps the default of its record. Missing data adds nothing, as spreading undefined is allowed.
  // A key that is present but undefined does replace its default, so openers should leave unknown
  // fields out.
  const refund = {
    ...new ResponseAfterSaleData(),
    ...new ResponseRefundDetailsData(),
    ...route.params.data,
  };
  // The request names no refund, so nothing of its answer is shown.
  useLoaded(() => new OrderListApi().callRefundDetails());
  useHeader({ title: '退款详情' });

  // Both entries are lists of lines. They are built once because the goods item below and the
  // application form take the same two properties.
  const goods = {
    goodsTitle: [refund.goods_title],
    goodsContext: [`卡的内容: ${refund.goods_content}`, `有效期至: ${refund.useful_time}`],
  };
  // The form gets the price of this refund as its total, so the buyer starts from the amount asked
  // for before.
  const change = () =>
    NavigationService.gotoApplicationForRefund({
      ...goods,
      orderId: refund.id,
      totalMoney: refund.price,
      imageTitle: new ProductImage(),
      productImg: '',
    });

  // The time left is printed as it was passed: 2, 3 and 15 read 还剩下2天3小时15分. No timer runs here,
  // so the banner stands still while the page is open. In the bar, 撤销申请 is an object because it
  // has to carry its disabled flag, and a plain text is enough for the other button.
  return (
    <PageContainer isGrey>
      <ScrollView>
        <ZText style={styles.banner}>
          {`等待商家处理（还剩下${refund.day}天${refund.hour}小时${refund.minute}分）`}
        </ZText>
        <View style={[styles.lines, styles.hints]}>
          <ZText style={TextStyles.body}>您已成功发起退款申请，请耐心等待商家处理</ZText>
          <ZText style={styles.line}>卖家同意或者未处理，系统将退款给您</ZText>
          <ZText style={styles.line}>
            如果卖家拒绝，您可以修改退款申请后再次发起，卖家会重新处理
          </ZText>
        </View>
        <ButtonBar
          isOnCard
          // The server knows no way to take a request back.
          buttons={[{ name: '撤销申请', disabled: true }, '修改申请']}
          actions={{ 撤销申请: () => {}, 修改申请: change }}
        />
        <Section>
          <Row title={refund.shop_name} />
          <OrderGoodsItem
            imageUrl={refund.goods_image}
            imageTitle={refund.goods_title}
            imageContext={refund.goods_content}
            {...goods}
          />
        </Section>
        <Block style={styles.lines}>
          <ZText style={styles.line}>退款原因: {refund.after_sale_reason}</ZText>
          <ZText style={styles.line}>价钱: ￥{shortYuan(refund.price)}</ZText>
          <ZText style={styles.line}>申请时间: {refund.application_time}</ZText>
        </Block>
        <Block>
          <ZText style={styles.contact}>联系卖家</ZText>
        </Block>
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The box of hints takes both lines and hints: the first spaces its texts, and the second adds the
 * padding and the ground. The block of facts uses lines alone.
 */
const styles = StyleSheet.create({
  banner: {
    ...TextStyles.heading,
    paddingHorizontal: 15,
    paddingVertical: 30,
    color: Colors.link,
    backgroundColor: Colors.brandTint,
  },
  hints: { padding: 15, backgroundColor: Colors.surface },
  lines: { rowGap: 8 },
  line: { ...TextStyles.detail, lineHeight: 20 },
  contact: { ...TextStyles.body, textAlign: 'center' },
});
