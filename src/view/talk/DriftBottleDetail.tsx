/*
 * Binds the shared message detail screen to the drift bottle board; of the route it passes on just
 * the `id`.
 */
import type { MessageBoardDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { driftBottles } from './board/boards';
import { MessageBoardDetail } from './board/MessageBoardDetail';

export default function DriftBottleDetail({
  route,
}: ScreenProps<Partial<MessageBoardDetailParam>>) {
  return <MessageBoardDetail board={driftBottles} id={route.params.id} />;
}
