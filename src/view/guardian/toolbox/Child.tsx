/*
 * Shows the shared scene form under the title for children.
 */
import { SceneForm } from './SceneForm';

export default function Child() {
  return <SceneForm title="小孩" />;
}
