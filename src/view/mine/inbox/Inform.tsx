/*
 * Shows the empty notice page under its own title.
 */
import { NoNotices } from './NoNotices';

export default function Inform() {
  return <NoNotices title="通知" />;
}
