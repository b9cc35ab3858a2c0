/*
 * Binds the shared message detail screen to the board of car owners' messages; of the route just
 * the `id` counts.
 */
import type { MessageBoardDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { carOwnerWords } from './board/boards';
import { MessageBoardDetail } from './board/MessageBoardDetail';

export default function MessageBoardForCarBrandDetail({
  route,
}: ScreenProps<Partial<MessageBoardDetailParam>>) {
  return <MessageBoardDetail board={carOwnerWords} id={route.params.id} />;
}
