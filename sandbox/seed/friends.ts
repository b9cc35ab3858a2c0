/*
 * Ties the cast together by friendships, then looser meetings, then open applications. Each
 * friendship stands once in the table, under one of its two people, and no pair that merely met or
 * applies is in it.
 */
import { TIMDefines } from '@/service/im/TIMDefines';
import { applications, relations } from '../world/relations';
import { cast, type Name } from './people';

const { friend, market, meet } = TIMDefines.FRIEND_ORIGIN;

const friendsOf: [Name, Name[]][] = [
  ['小雨', ['阿杰', '安琪', '陈默', '苏苏', '大鹏', '老周']],
  ['阿杰', ['安琪', '陈默', '苏苏', '大鹏']],
  ['安琪', ['书瑶', '曼曼']],
  ['陈默', ['大鹏', '老周']],
  ['苏苏', ['书瑶']],
];

export default function seedFriends(): void {
  for (const [name, others] of friendsOf) {
    for (const other of others) relations.befriend(cast[name].id, cast[other].id);
  }
  // Has to follow the loop that makes this friendship. The relation is changed in place, and if
  // the pair leaves the table the remark is simply skipped.
  const teacher = relations.find(cast.小雨.id, cast.老周.id);
  if (teacher) Object.assign(teacher, { remark: '周老师', label: '高中班主任' });

  relations.meet(cast.小雨.id, cast.阿凯.id, meet);
  relations.meet(cast.小雨.id, cast.曼曼.id, market);
  relations.meet(cast.阿杰.id, cast.曼曼.id, market);
  relations.meet(cast.安琪.id, cast.苏苏.id, meet);
  relations.meet(cast.安琪.id, cast.大鹏.id, market);

  applications.send(cast.书瑶.id, cast.小雨.id, '我是安琪的朋友，读书会见过', friend);
  applications.send(cast.陈默.id, cast.安琪.id, '我是阿杰的同学，想订你家的豆子', friend);
  applications.send(cast.阿凯.id, cast.阿杰.id, '想约一组骑行照片', friend);
}
