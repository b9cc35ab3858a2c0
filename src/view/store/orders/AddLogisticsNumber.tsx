/*
 * Offers two ways to enter a tracking number. Typing opens the hand entry screen for this order,
 * with `isBusiness` false so that the number goes to the store's own service; scanning opens the
 * QR code screen.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { SellerOrderDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';

export default function AddLogisticsNumber({
  route,
}: ScreenProps<Partial<SellerOrderDetailParam>>) {
  const { orderId = '' } = route.params;
  useHeader({ title: '添加物流单号' });
  return (
    <PageContainer isGrey>
      <Section>
        <Row
          title="手动输入"
          onPress={() => NavigationService.gotoOrderHandAdd({ orderId, isBusiness: false })}
        />
        <Row title="扫一扫输入" onPress={() => NavigationService.gotoQRcode()} />
      </Section>
    </PageContainer>
  );
}
