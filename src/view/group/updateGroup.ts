import { ServiceGroupManage } from '@/service/ServiceGroupManage';
import { type GetGroupInfo, ServiceGroupMember } from '@/service/ServiceGroupMember';

type Texts = Pick<GetGroupInfo, 'name' | 'introduction' | 'notification'>;

/**
 * Changes what a group says about itself. An update carries all of it, so the rest is taken as it
 * is now: another administrator may have changed it since the screen was opened.
 */
export async function updateGroup(groupId: string, changes: Partial<Texts>) {
  const current = await new ServiceGroupMember().callGetGroupInfo({ group_id: groupId });
  if (!current.success) return current;
  const { name, introduction, notification, face_url, apply_join_option } = current.data;
  const reply = await new ServiceGroupManage().callUpdateGroupInfo({
    group_id: groupId,
    name,
    introduction,
    notification,
    face_url,
    apply_join_option,
    ...changes,
  });
  return { ...reply, success: reply.success && reply.data.update_group_info_succ };
}
