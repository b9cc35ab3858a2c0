/*
 * Loads a points total through `useLoaded` and, once `LoadedPage` hands the value over, shows it
 * as text with two buttons. Pressing either one only raises an alert that repeats its name.
 */
import { showAlert } from '@/platform/alert';
import { IntegralAccountApi } from '@/service/ServiceMyAccount';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';

const buttons = ['去获取', '去消费'].map((name) => ({
  name,
  onPress: () => showAlert(`点击了${name}`),
}));

export default function IntegralAccount() {
  const points = useLoaded(() => new IntegralAccountApi().callIntegralAccount());
  return (
    <LoadedPage of={points}>
      {(value) => <PlaceholderPage text={`${value}积分`} buttons={buttons} />}
    </LoadedPage>
  );
}
