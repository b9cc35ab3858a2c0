/*
 * Shows how much support a thing's chat room has, and lets a user ask for one.
 */
import { ServiceChatRoom } from '@/service/ServiceChatRoom';
import { serve } from '../serve';
import { type Room, rooms } from '../world/rooms';
import { things } from '../world/things';

/**
 * Until the group exists, is_create is false and both group ids are undefined.
 */
const view = ({ supporters, group }: Room) => ({
  is_create: group !== undefined,
  group_id: group?.id,
  im_group_id: group?.imId,
  current_support_num: supporters.size,
  rule_support_number: rooms.needed,
});

export default serve(ServiceChatRoom, {
  GetChatRoomCreateInfo: ({ request }) => view(rooms.of(request.common_object_id)),
  ApplyForCreate: ({ user, request }) =>
    view(rooms.askFor(things.find(request.common_object_id).id, user.id)),
});
