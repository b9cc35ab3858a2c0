/*
 * Shows the empty notice page under its own title.
 */
import { NoNotices } from './NoNotices';

export default function StoreLogistics() {
  return <NoNotices title="物流消息" />;
}
