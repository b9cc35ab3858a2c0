/*
 * Shows a fixed success page without reading any order; the button on the right of the header goes
 * back.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { ResultPage } from '@/widget/page/ResultPage';
import { useHeader } from '@/widget/page/useHeader';

export default function RechargeSuccess() {
  useHeader({
    title: '充值成功',
    right: <HeaderButton text="完成" onPress={NavigationService.goBack} />,
  });
  return <ResultPage title="支付成功" markSize={80} />;
}
