/*
 * Writes the conversations that exist when the sandbox opens. Old talks pass through `between` or
 * `inGroup` to `remember`, which stores a whole talk with times in the past; the newest messages
 * go through `write`, which passes no time. Plain strings become text elements, while `card`,
 * `businessCard` and `sunrise` build the richer ones. The groups must be seeded before this runs,
 * because `seededGroups` is empty until then.
 */
import { minute } from '@/core/durations';
import { TIMConversationType, TIMMessageType } from '@/platform/imModule/kinds';
import type { WireElement } from '@/platform/imModule/protocol';
import { BusinessCardMessage, SayHelloMessage } from '@/service/im/customMessages';
import { chats } from '../chat/chats';
import { chatFiles } from '../chat/files';
import { box, circle, colors, downwards, gradient, path, picture } from '../pictures/draw';
import { encode } from '../pictures/render';
import type { Group } from '../world/groups';
import { seededGroups } from './groups';
import { cast, type Name } from './people';

type Line = [from: Name, content: string | WireElement];

/** So many days ago at this time of day. */
const past = (days: number, hour: number, minutes: number) =>
  new Date().setHours(hour - 24 * days, minutes, 0, 0);

const element = (content: string | WireElement): WireElement =>
  typeof content === 'string' ? { type: TIMMessageType.text, text: content } : content;

const card = (message: object): WireElement => ({
  type: TIMMessageType.custom,
  data: JSON.stringify(message),
  desc: '',
  ext: '',
});

const toPerson = (to: Name) => ({ kind: TIMConversationType.C2C, peer: cast[to].id });
/**
 * A group is addressed by its `imId`, the id that talks use as peer.
 */
const toGroup = ({ imId }: Group) => ({ kind: TIMConversationType.GROUP, peer: imId });

/** A talk of the past, with a minute or two between its lines. */
function remember(
  start: number,
  lines: Line[],
  peerOf: (from: Name) => { kind: number; peer: string },
) {
  // Lines stand 84 seconds apart, so the sixth comes seven minutes after the start. The peer is
  // worked out for each line, because in a private talk it changes with the speaker.
  chats.remember(
    lines.map(([from, content], at) => ({
      ...peerOf(from),
      from: cast[from].id,
      time: start + at * 1.4 * minute,
      elements: [element(content)],
    })),
  );
}

/**
 * Each line goes to the one who isn't speaking. Any speaker other than `one` is taken for `other`,
 * so a third name in the lines would seem to write to `one`.
 */
const between = (one: Name, other: Name, start: number, lines: Line[]) =>
  remember(start, lines, (from) => toPerson(from === one ? other : one));

/**
 * Whoever speaks, the peer is the group. Let only its owner and members speak, as all the talks
 * below do.
 */
const inGroup = (group: Group, start: number, lines: Line[]) =>
  remember(start, lines, () => toGroup(group));

/** What has just come and nobody has read. */
const write = (from: Name, to: { kind: number; peer: string }, ...contents: string[]) => {
  // Each content becomes a message of its own, so one call can leave several.
  for (const content of contents) {
    chats.write({ ...to, from: cast[from].id, elements: [element(content)] });
  }
};

/** The sun over the hills, as a photo from a phone. */
async function sunrise(owner: Name): Promise<WireElement> {
  // Painted from back to front: the sky, a faint halo, the sun, then three ranges of hills, each
  // over the one before.
  const photo = picture(
    480,
    320,
    gradient('sky', '#FF9A6B', '#FFE3B0', downwards) +
      box(0, 0, 480, 320, { fill: 'url(#sky)' }) +
      circle(310, 150, 74, colors.white, 0.25) +
      circle(310, 150, 46, '#FFF6DC') +
      path('M0 210Q90 120 180 190T360 170T480 200V320H0z', '#C98A8F') +
      path('M0 250Q120 180 230 240T480 230V320H0z', '#7E6480') +
      path('M0 290Q160 230 300 282T480 270V320H0z', '#43405C'),
  );
  const { type, body: bytes } = await encode(photo, 'sunrise.jpg');
  // The picture is stored under its sender's id first; the message then carries only the stored
  // file's reference and size.
  const { file, width, height } = chatFiles.add(
    { type, bytes, name: 'sunrise.jpg' },
    cast[owner].id,
  );
  return { type: TIMMessageType.image, file, width, height };
}

const businessCard = (name: Name) => {
  const { id, profile } = cast[name];
  // `card` turns the message into JSON, so the picture travels as the id from the profile.
  return card(
    Object.assign(new BusinessCardMessage(), {
      url: profile.header_image_id,
      identifier: id,
      nickName: name,
    }),
  );
};

export default async function seedChats(): Promise<void> {
  const { hikers, coffee, swap, train, sketch } = seededGroups;
  const friends = card(new SayHelloMessage().setNewFriend());

  // `past(3, 18, 25)` asks for hour 18 - 72 = -54 of today, which `setHours` carries back to 18:25
  // three days ago, local time.
  between('小雨', '阿杰', past(3, 18, 25), [
    ['阿杰', friends],
    ['阿杰', '上次的插画能发我一张吗？想打印出来挂工作室[:D]'],
    ['小雨', '可以呀，晚上回家找给你'],
    ['阿杰', '顺便看看今早拍的'],
    ['阿杰', await sunrise('阿杰')],
    ['小雨', '哇[({)] 几点起床的'],
    ['阿杰', '四点半……'],
    ['小雨', '佩服佩服[(D)]'],
  ]);
  // The second talk of this pair starts 12 minutes ago and ends well before now, so the message
  // written to the same person at the end still follows it.
  between('小雨', '阿杰', Date.now() - 12 * minute, [
    ['阿杰', '明天有空吗？想请你看看新的照片墙'],
    ['小雨', '有空，几点？'],
  ]);
  between('小雨', '安琪', past(1, 15, 8), [
    ['安琪', '店里到了新豆子，周末来试'],
    ['小雨', '好！我带书来还你'],
    [
      '安琪',
      {
        type: TIMMessageType.location,
        latitude: 31.2304,
        longitude: 121.4737,
        desc: '上海市黄浦区人民大道',
      },
    ],
    ['安琪', '搬到这里了，别走错'],
    ['安琪', businessCard('书瑶')],
    ['安琪', '我朋友，她也喜欢画画，你们可以认识一下'],
  ]);
  between('小雨', '陈默', past(5, 22, 41), [
    ['小雨', '电脑又死机了[:(]'],
    ['陈默', '重启试试'],
    ['小雨', '好了……'],
    ['陈默', '[8-|]'],
  ]);
  between('小雨', '老周', past(9, 9, 17), [
    ['小雨', '周老师，教师节快乐！[(F)]'],
    ['老周', '谢谢小雨，有空来家里坐坐。'],
  ]);
  // These two are no friends, but the friends seed records that they met. Every pair talking in
  // private is linked there in one of the two ways; keep that up for new talks.
  between('小雨', '阿凯', past(2, 8, 52), [
    ['小雨', card(new SayHelloMessage().setNewMeet('共享单车'))],
    ['阿凯', '你好，你也在这辆车上扫过码？'],
    ['小雨', '对，昨天骑去上班的'],
  ]);
  between('小雨', '曼曼', past(4, 12, 30), [
    ['小雨', '您好，会员卡周末也能用吗？'],
    ['曼曼', '可以的，节假日除外'],
  ]);
  between('安琪', '苏苏', past(2, 14, 36), [
    ['苏苏', card(new SayHelloMessage().setNewMeet('夜航的灯'))],
    ['苏苏', '你也在读这本书？'],
    ['安琪', '店里不忙的时候翻几页，快读完了'],
  ]);
  between('安琪', '书瑶', past(3, 19, 12), [
    ['书瑶', '周四的读书会能借你店里办吗？八个人'],
    ['安琪', '可以，给你们留靠窗的长桌'],
  ]);
  between('阿杰', '陈默', past(1, 20, 3), [
    ['陈默', '镜头什么时候还我'],
    ['阿杰', '周六爬山带给你'],
  ]);

  inGroup(hikers, past(2, 21, 14), [
    ['阿杰', card(new SayHelloMessage().setNewGroup())],
    ['阿杰', '这周六佘山，七点集合，有人吗？'],
    ['大鹏', '必须有'],
    ['苏苏', '七点[:|] 八点行不行'],
    ['小雨', '我带面包'],
    ['陈默', '+1'],
  ]);
  inGroup(coffee, past(6, 10, 46), [
    ['安琪', '欢迎新朋友，先看看群公告哦'],
    ['书瑶', '推荐愚园路那家，手冲很稳'],
    ['曼曼', '他家的可颂也不错'],
  ]);
  inGroup(sketch, past(4, 20, 5), [
    ['小雨', '这周画窗外，周日晚上交作业'],
    ['书瑶', '我的窗外只有一堵墙[:(]'],
    ['阿杰', '墙上的光也很好看'],
  ]);
  inGroup(swap, past(7, 16, 20), [
    ['老周', '有一套旧版字典，谁家孩子用得上？'],
    ['书瑶', '我想要！'],
  ]);
  inGroup(train, past(8, 11, 33), [
    ['陈默', '大家都到哪儿了'],
    ['阿凯', '刚过南京'],
  ]);

  // Five messages in all, two of them to a group. They come after the history, so that they are
  // the latest in their talks.
  write('阿凯', toPerson('小雨'), '那辆车的刹车不太灵，小心点');
  write('大鹏', toPerson('安琪'), '老板，储值卡在每家店都能用吗？');
  write('大鹏', toGroup(hikers), '天气预报说周六晴！', '记得带水');
  write('阿杰', toPerson('小雨'), '下午三点，工作室见[;)]');
}
