/*
 * Shows the shared scene form under the title for elderly people.
 */
import { SceneForm } from './SceneForm';

export default function Elderly() {
  return <SceneForm title="老人" />;
}
