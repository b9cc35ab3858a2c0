/*
 * Shows the sample list of refunded orders, which OrderTab also uses as a tab.
 */
import { SampleOrderList } from './SampleOrderList';

export default function Refund() {
  return <SampleOrderList status="已完成退款" />;
}
