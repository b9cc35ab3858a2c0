/*
 * Shows the empty notice page under its own title.
 */
import { NoNotices } from './NoNotices';

export default function StoreInteraction() {
  return <NoNotices title="互动消息" />;
}
