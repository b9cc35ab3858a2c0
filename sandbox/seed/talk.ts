/*
 * Fills the sandbox with talk about the seeded things: threads of questions and comments with
 * likes and nested replies, activities with cover pictures, bottle messages, notes on cars and
 * praise for listings. The threads are plain data; the default export turns each root into a post
 * and hands it to the recursive `discuss`. Activities, words and praise follow in that order.
 * People, codes and listings come from the neighbouring seeds, and the exchange about the seeded
 * plate needs that plate to be claimed beforehand.
 */
import { formatDay } from '@/core/dateFormat';
import { hour } from '@/core/durations';
import { QuestionType } from '@/core/enumerations';
import { addCover } from '../pictures/covers';
import { colors } from '../pictures/draw';
import { activities } from '../world/activities';
import { bottles, carWalls } from '../world/boards';
import { claimedCars } from '../world/cars';
import { thingOf } from '../world/codeKinds';
import { type Post, questions } from '../world/questions';
import { merchantsPlate } from './claims';
import { cast, type Name } from './people';
import { seededListings } from './stores';
import { seededCodes } from './things';

/** Who wrote what, who liked it, and what stands under it. */
type Said = [author: Name, text: string, fans?: Name[], under?: Said[]];

/**
 * The position sets the age: each thread is seven hours older than the one before it, so the list
 * runs from the newest to the oldest.
 */
const threads: [keyof typeof seededCodes, keyof typeof QuestionType, Said][] = [
  [
    'coffee',
    'question',
    [
      '小雨',
      '这款偏酸还是偏苦？早上空腹能喝吗？',
      [],
      [
        [
          '安琪',
          '中深烘，几乎不酸。空腹的话建议加点牛奶。',
          ['陈默', '书瑶', '曼曼'],
          [
            ['小雨', '谢谢，明早就试试。'],
            ['陈默', '加燕麦奶也很好喝。'],
          ],
        ],
        ['阿杰', '我觉得刚刚好，苦味不重。', ['安琪']],
      ],
    ],
  ],
  ['coffee', 'question', ['曼曼', '可以用来做冷萃吗？']],
  [
    'tea',
    'comment',
    [
      '曼曼',
      '冰过之后花香更明显，不甜，夏天一天一瓶。',
      ['苏苏', '阿凯'],
      [
        ['苏苏', '同意！配火锅也解腻。', ['曼曼']],
        ['阿凯', '楼下便利店第二瓶半价。'],
      ],
    ],
  ],
  [
    'book',
    'question',
    ['小雨', '适合送给长辈吗？', [], [['老周', '合适，字大，故事也暖。', ['书瑶']]]],
  ],
  [
    'train',
    'question',
    ['陈默', '这趟车的餐车在几号车厢？', [], [['老周', '九号，十一点开始供应。']]],
  ],
  [
    'medicine',
    'question',
    [
      '安琪',
      '一天说话太多嗓子哑，这个管用吗？',
      [],
      [['老周', '能缓一缓，还是要多喝水。', ['安琪']]],
    ],
  ],
  ['tea', 'question', ['安琪', '这款拿来调茉莉拿铁合适吗？']],
  [
    'plate',
    'question',
    ['大鹏', '这车市区开油耗多少？', [], [['老周', '七个左右，很省心。', ['大鹏']]]],
  ],
  [
    'bicycle',
    'question',
    ['苏苏', '这辆的坐垫能调高吗？', [], [['阿凯', '能，扳开座管上的卡扣就行。']]],
  ],
  ['unknown', 'question', ['阿凯', '在桥头的海报上扫到的，有人知道这是什么吗？']],
];

/**
 * Works on a post that already exists, so the author and text at the head of the tuple are
 * skipped. Fans or replies that are left out count as empty lists, which ends the recursion.
 */
function discuss(post: Post, [, , fans = [], under = []]: Said): void {
  for (const fan of fans) post.votes.add(cast[fan].id);
  for (const [at, said] of under.entries()) {
    const words = { authorId: cast[said[0]].id, text: said[1] };
    // A reply is dated by its place, counted from the post above it. In the first coffee thread,
    // asked 7 hours ago, the first answer comes 6 hours ago and the two replies under it 5 and 4
    // hours ago.
    discuss(questions.addUnder(post, words, post.time + (at + 1) * hour), said);
  }
}

async function postActivities(): Promise<void> {
  const inDays = (days: number) => formatDay(Date.now() + days * 24 * hour);
  const walk = {
    title: '周末沿河散步',
    content: '从石桥出发走到旧码头，全程五公里，欢迎带上相机。',
    activity_address: '石桥面馆门口',
    person_num_limit: 12,
    start_time: inDays(3),
    end_time: inDays(3),
  };
  const reading = {
    title: '夜读会：《夜航的灯》',
    content: '每人挑一篇最喜欢的，读一段，聊一聊。书店提供热茶。',
    activity_address: '灯下书店二楼',
    person_num_limit: 20,
    start_time: inDays(5),
    end_time: inDays(6),
  };
  const [path, poster] = await Promise.all([
    addCover('person-simple-walk-fill', colors.green),
    addCover('book-open-fill', colors.deepBlue),
  ]);
  // Both codes share one uploaded picture, so each cover is made once and its id reused.
  for (const code of [seededCodes.unknown, seededCodes.website]) {
    activities.add(cast.阿凯.id, thingOf(code), walk, [path]);
  }
  for (const code of [seededCodes.unknown, seededCodes.officialAccount]) {
    activities.add(cast.书瑶.id, thingOf(code), reading, [poster]);
  }
}

function leaveWords(): void {
  bottles.add(cast.苏苏.id, '今天的晚霞很好看，希望捡到这句话的你也看到了。');
  bottles.add(cast.老周.id, '退休第一天，不知道该做点什么，有什么建议吗？');
  const own = bottles.add(cast.小雨.id, '明天面试，有点紧张。');
  own.finders.add(cast.安琪.id);
  own.write(cast.安琪.id, '深呼吸，你已经准备得很好了。');

  carWalls.leave(cast.阿凯.id, thingOf(merchantsPlate).id, '车停在卸货口了，方便时挪一下。');
  // The answer is written in the owner's name, so without a claimed plate neither this note nor
  // its answer is left. The note to the merchant's plate stays either way.
  const ownerId = claimedCars.byPlate(seededCodes.plate)?.ownerId;
  if (!ownerId) return;
  const word = carWalls.leave(cast.小雨.id, thingOf(seededCodes.plate).id, '您的车窗没有关好。');
  carWalls.answer(ownerId, word.id, '谢谢提醒，马上下来！');
}

function praiseListings(): void {
  const praise = { authorId: cast.老周.id, text: '和描述的一样，很快就到了。' };
  // Only the first listing of each entry is praised; an empty entry is skipped.
  for (const [first] of Object.values(seededListings)) {
    if (first) questions.add({ ...praise, objectId: first.id, type: QuestionType.market });
  }
}

/** What people have asked, answered, planned and left for each other at the seeded things. */
export default async function seedTalk(): Promise<void> {
  for (const [at, [thing, kind, said]] of threads.entries()) {
    const thread = { objectId: thingOf(seededCodes[thing]).id, type: QuestionType[kind] };
    const words = { authorId: cast[said[0]].id, text: said[1] };
    discuss(questions.add({ ...thread, ...words }, Date.now() - (at + 1) * 7 * hour), said);
  }
  await postActivities();
  leaveWords();
  praiseListings();
}
