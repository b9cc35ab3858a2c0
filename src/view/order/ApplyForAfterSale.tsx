/*
 * Shows the goods of an order above a single row, which opens the refund form. The route params
 * are passed on whole: this page reads them for the goods line, while the form takes the order id,
 * the total and the picture from the same object. A field dropped here would be absent from the
 * form as well.
 */
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { ApplyForAfterSaleParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { goodsProps } from '@/widget/order/goodsLine';
import { OrderGoodsItem } from '@/widget/order/OrderGoodsItem';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

/** The kinds of service after a sale, of which there is one. */
export default function ApplyForAfterSale({ route }: ScreenProps<ApplyForAfterSaleParam>) {
  useHeader({ title: '申请售后' });
  return (
    <PageContainer isGrey>
      <OrderGoodsItem {...goodsProps(route.params)} />
      <Section>
        <Row
          title="仅退款"
          detail="未收到货(包含未签收)，或卖家协商同意前提下"
          icon={`${ImageRoots.MINE_ICON}refundIcon.png`}
          iconSize={30}
          arrow={`${ImageRoots.HOME_ICON}next.png`}
          onPress={() => NavigationService.gotoApplicationForRefund(route.params)}
        />
      </Section>
    </PageContainer>
  );
}
