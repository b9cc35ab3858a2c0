/*
 * Creates six groups with drawn badges, members, roles and open join requests. The five that the
 * seeded chats speak in are kept in `seededGroups` for later seeds. Each badge is awaited in turn,
 * so the groups are created in the written order. An owner is passed apart from the members and
 * isn't repeated in their list.
 */
import { TIMDefines } from '@/service/im/TIMDefines';
import { colors, tile } from '../pictures/draw';
import { encode } from '../pictures/render';
import { files } from '../world/files';
import { type Group, groups, joinRequests } from '../world/groups';
import { cast, type Name } from './people';

const { AddGroupOption, GroupRole, GroupType, JoinGroupType } = TIMDefines;

const idsOf = (names: Name[]) => names.map((name) => cast[name].id);

/**
 * Stores the tile as a PNG file and resolves to the string that a group takes as `face_url`.
 */
async function badge(icon: string, color: string): Promise<string> {
  const name = `${icon}.png`;
  const { type, body: bytes } = await encode(tile(icon, color, 80), name);
  return files.add({ type, bytes, name });
}

/**
 * The type assertion hides that every key is undefined until `seedGroups` has reached it. Read the
 * groups inside functions that run afterwards, not while a module loads.
 */
export const seededGroups = {} as Record<'hikers' | 'coffee' | 'swap' | 'train' | 'sketch', Group>;

export default async function seedGroups(): Promise<void> {
  seededGroups.hikers = groups.create(
    GroupType.PRIVATE,
    cast.阿杰.id,
    { name: '周末爬山小队', face_url: await badge('mountains-fill', colors.green) },
    idsOf(['小雨', '陈默', '大鹏', '苏苏']),
  );
  seededGroups.coffee = groups.create(
    GroupType.PUBLIC,
    cast.安琪.id,
    {
      name: '上海咖啡地图',
      face_url: await badge('coffee-fill', '#9A6B4A'),
      introduction: '一起把好喝的小店都标出来',
      notification: '每周推荐一家店，带上照片和地址',
      apply_join_option: AddGroupOption.NeedPermission,
    },
    idsOf(['小雨', '阿杰', '书瑶', '曼曼']),
  );
  // Roles are set after creation, and here on somebody from the member list above.
  seededGroups.coffee.setRole(cast.小雨.id, GroupRole.GroupAdmin);
  // People with a request are not members yet. Requests are seeded only for groups that need
  // permission, not for those with free access.
  joinRequests.add(seededGroups.coffee, cast.苏苏.id, JoinGroupType.Active);
  joinRequests.add(seededGroups.coffee, cast.大鹏.id, JoinGroupType.Passive);

  seededGroups.swap = groups.create(
    GroupType.PUBLIC,
    cast.曼曼.id,
    {
      name: '闲置好物交换',
      face_url: await badge('recycle-fill', colors.teal),
      introduction: '不用的东西，换个主人',
      apply_join_option: AddGroupOption.FreeAccess,
    },
    idsOf(['老周', '书瑶']),
  );

  seededGroups.sketch = groups.create(
    GroupType.PUBLIC,
    cast.小雨.id,
    {
      name: '每日一画',
      face_url: await badge('palette-fill', colors.purple),
      introduction: '画得好不好不要紧，每天都画',
      notification: '本周的题目：窗外',
      apply_join_option: AddGroupOption.NeedPermission,
    },
    idsOf(['阿杰', '苏苏', '书瑶']),
  );
  joinRequests.add(seededGroups.sketch, cast.阿凯.id, JoinGroupType.Active);
  joinRequests.add(seededGroups.sketch, cast.安琪.id, JoinGroupType.Passive);

  // Kept local, since only the two requests below need it.
  const readers = groups.create(
    GroupType.PUBLIC,
    cast.书瑶.id,
    {
      name: '周四读书会',
      face_url: await badge('book-open-fill', colors.orange),
      introduction: '一周一本，周四晚八点',
      apply_join_option: AddGroupOption.NeedPermission,
    },
    idsOf(['老周', '苏苏']),
  );
  joinRequests.add(readers, cast.小雨.id, JoinGroupType.Passive);
  joinRequests.add(readers, cast.安琪.id, JoinGroupType.Active);

  seededGroups.train = groups.create(
    GroupType.CHATROOM,
    cast.陈默.id,
    {
      name: 'G102次列车聊天室',
      face_url: await badge('train-fill', colors.blue),
      introduction: '文明聊天，禁止广告',
      notification: '本次列车预计正点到达',
      apply_join_option: AddGroupOption.FreeAccess,
    },
    idsOf(['小雨', '老周', '阿凯']),
  );
  seededGroups.train.setRole(cast.小雨.id, GroupRole.GroupAdmin);
  // The blocked person isn't on the member list, so this keeps somebody outside the room on its
  // block list.
  seededGroups.train.block(cast.曼曼.id);
}
