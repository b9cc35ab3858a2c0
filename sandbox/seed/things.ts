/*
 * Stocks the library with one sample or more of each kind of thing, then records scans and
 * comments on them and puts their codes on show. `seededCodes` ties it together: the same code
 * stores a thing, marks its scans and finds it again through `thingOf`, here and in other seeds.
 * Stocking comes first, because the later steps look things up by code and the specimens take
 * their titles from what they find. Goods, books and medicines wait for their photos; the other
 * kinds need none and are stored synchronously.
 */
import { hour, minute } from '@/core/durations';
import { DataSourceType, QuestionType, ScanCodeType } from '@/core/enumerations';
import { withCheckDigit } from '../pictures/codes';
import { colors } from '../pictures/draw';
import { addPhotos } from '../pictures/things';
import { newCode, thingOf } from '../world/codeKinds';
import { codes } from '../world/codes';
import { library } from '../world/library';
import { outsideBooks } from '../world/outsideBooks';
import { questions } from '../world/questions';
import { rooms } from '../world/rooms';
import { addScan } from '../world/scans';
import { specimens } from '../world/specimens';
import { seededGroups } from './groups';
import { cast, type Name } from './people';

/**
 * Goes with each `put` below as the source of the data.
 */
const own = DataSourceType.DataSourceType_From_Common;

/** What the codes of the seeded things say. */
export const seededCodes = {
  coffee: withCheckDigit('200000000001'),
  tea: withCheckDigit('200000000002'),
  book: withCheckDigit('978700000001'),
  medicine: withCheckDigit('200000000003'),
  plate: '沪A8K215',
  bicycle: 'https://bike.example/0210458',
  train: 'https://train.example/G102/05/12A',
  meal: 'https://meal.example/shiqiao/table/8',
  advertisement: 'https://ad.example/autumn',
  website: 'https://www.example.com/',
  officialAccount: 'https://official.example/dengxia',
  unknown: 'LUMO-2024-0001',
};

async function stockGoods(): Promise<void> {
  const [coffee, tea] = await Promise.all([
    addPhotos('coffee-fill', '#9A6B4A', '挂耳咖啡', 3),
    addPhotos('tea-bag-fill', '#5BAF6A', '茉莉花茶', 2),
  ]);
  // `as const` keeps every row a tuple, so that the destructuring below gives each column its own
  // type instead of a union of all of them.
  const rows = [
    [seededCodes.coffee, '慢火挂耳咖啡', '10克×12袋', '盒', 5980, '云南普洱', coffee],
    [seededCodes.tea, '叶底茉莉花茶', '500毫升', '瓶', 450, '福建福州', tea],
  ] as const;
  for (const [code, goods_name, size, unit, price, place, goods_image_ids] of rows) {
    // The first photo doubles as the cover, so the order of the ids matters.
    const pictures = { goods_image_ids, cover_image: goods_image_ids[0] };
    const fields = { goods_name, size, unit, price, place, country: '中国', ...pictures };
    library.goods.put(code, fields, own);
  }
}

async function stockBookAndMedicine(): Promise<void> {
  const [covers, packs] = await Promise.all([
    addPhotos('moon-stars-fill', colors.deepBlue, '夜航的灯'),
    addPhotos('pill-fill', colors.teal, '清嗓含片'),
  ]);
  const book = {
    goods_name: '夜航的灯',
    author: '沈知远',
    author_abstract: '（1968— ）曾在内河航运公司工作二十年，现居苏州。',
    publisher: '灯下出版社',
    publication_time: '2021-05',
    book_abstract: '十二个发生在夜班渡轮上的故事，写给每一个赶末班船回家的人。',
    price: 3990,
  };
  // Books keep their main picture in `image`, medicines in `image_id`; both repeat the first entry
  // of `image_ids`.
  library.books.put(seededCodes.book, { ...book, image: covers[0], image_ids: covers }, own);
  const medicine = {
    goods_name: '清嗓含片',
    company_name: '白鹭制药（样品）',
    category_name: '咽喉用药',
    element: '薄荷、胖大海、甘草',
    functions: '清凉润喉。用于咽干、声音嘶哑。',
    usage: '含服。一次1片，一日4次。',
    taboo: '对本品成分过敏者禁用。',
    notice: '这是虚构的样品，不能作为用药依据。',
    untoward_effect: '尚不明确。',
    storage: '密封，置阴凉干燥处。',
    price: 1250,
  };
  const pictures = { image_id: packs[0], image_ids: packs };
  library.medicines.put(seededCodes.medicine, { ...medicine, ...pictures }, own);
}

function stockOthers(): void {
  const { plate, bicycle, train, meal, advertisement, website, officialAccount } = seededCodes;
  const car = { car_name: '大众', models: '两厢 1.5L', car_color: '银色', place: '上海' };
  library.cars.put(plate, car, own);
  library.bicycles.put(bicycle, { brand: '青鸟单车' }, own);
  const seat = { trainNumber: 'G102', compartmentNumber: '05', seatNumber: '12A' };
  // The id of the stored train is the key under which its group is added, so the train has to be
  // put before the room can be.
  rooms.add(library.trains.put(train, seat, own).id, seededGroups.train);
  library.meals.put(meal, { name: '石桥面馆', address: '黄浦区人民大道18号', has_wifi: true }, own);
  library.advertisements.put(advertisement, { name: '云杉超市秋日市集' }, own);
  library.websites.put(website, { name: '示例网站' }, own);
  library.officialAccounts.put(officialAccount, { name: '灯下书店' }, own);
}

/** Who scanned what, the latest first. */
const visitors: Partial<Record<keyof typeof seededCodes, Name[]>> = {
  coffee: ['安琪', '阿杰', '书瑶', '陈默', '小雨', '曼曼'],
  tea: ['曼曼', '苏苏', '阿凯'],
  book: ['书瑶', '苏苏', '安琪', '老周', '小雨'],
  medicine: ['老周', '安琪', '小雨'],
  plate: ['大鹏', '阿凯', '小雨'],
  bicycle: ['阿凯', '苏苏', '小雨'],
  train: ['陈默', '老周', '阿凯', '小雨'],
  meal: ['大鹏', '安琪', '小雨'],
  advertisement: ['阿杰', '曼曼', '小雨'],
};

const comments: [keyof typeof seededCodes, Name, string][] = [
  ['coffee', '安琪', '水温 90 度左右最合适，有一点坚果香。'],
  ['coffee', '陈默', '出差带着很方便，已经回购三次了。'],
  ['book', '书瑶', '第七篇看哭了，周四读书会就聊这本。'],
];

function meet(): void {
  // `row` is the place of the thing in `visitors` and `at` the place of the person in its list.
  // Both feed the time and the position below, so reordering either list moves scans.
  for (const [row, [thing, names]] of Object.entries(visitors).entries()) {
    for (const [at, name] of names.entries()) {
      // The place in the cast gives each person a base position, which `row` then shifts a little
      // from thing to thing.
      const step = Object.keys(cast).indexOf(name);
      // Times count back in units of 67 minutes: one for the start, three per place in the list
      // and one per row. The first coffee scan is 67 minutes old, the second 4 × 67 = 268, and the
      // first tea scan 134, so the histories of different things interleave. The remainder keeps
      // the longitude between 121.42 and 121.51: step 4 in row 0 gives 12 % 10 = 2, hence 121.44.
      addScan({
        person: cast[name].id,
        code: seededCodes[thing as keyof typeof seededCodes],
        time: Date.now() - (1 + at * 3 + row) * 67 * minute,
        latitude: 31.19 + step * 0.009 + row * 0.003,
        longitude: 121.42 + ((step * 3 + row) % 10) * 0.01,
      });
    }
  }
  // The first comment is two hours old and each later one an hour older, so new entries at the end
  // become the oldest.
  for (const [at, [thing, name, text]] of comments.entries()) {
    const objectId = thingOf(seededCodes[thing]).id;
    const comment = { objectId, type: QuestionType.comment, authorId: cast[name].id, text };
    questions.add(comment, Date.now() - (at + 2) * hour);
  }
}

function showSpecimens(): void {
  const stocked = [
    ['商品', seededCodes.coffee, 'bars'],
    ['商品', seededCodes.tea, 'bars'],
    ['书籍', seededCodes.book, 'bars'],
    ['药品', seededCodes.medicine, 'bars'],
    ['车牌', seededCodes.plate, 'plate'],
    ['共享单车', seededCodes.bicycle],
    ['列车', seededCodes.train],
    ['点餐码', seededCodes.meal],
    ['广告', seededCodes.advertisement],
    ['网址', seededCodes.website],
    ['公众号', seededCodes.officialAccount],
  ] as const;
  // The title is read from the stocked thing, so it follows the data above. Where a row has no
  // third entry, `look` is undefined.
  for (const [kind, text, look] of stocked) {
    specimens.show({ kind, title: thingOf(text).title, text, look });
  }

  // Neither book is put into the library. They go to `outsideBooks` instead, one at `database` and
  // one at `site`, so that looking up a book elsewhere has something to find in both places.
  const [listed, used] = [withCheckDigit('978700000002'), withCheckDigit('978700000003')];
  const byHer = { author: '顾青', publisher: '纸山出版社' };
  const newer = { summary: '一座城市的四季与街角。', published: '2019-09', price: '4500' };
  const older = { summary: '拆迁之前，挨家挨户记下的老街。', published: '2003-04', price: '1800' };
  outsideBooks.add({ isbn: listed, title: '街角四季', at: 'database', ...byHer, ...newer });
  outsideBooks.add({ isbn: used, title: '旧城手记', at: 'site', ...byHer, ...older });

  // Issues a code for the target and keeps only its address, which becomes the text of the
  // specimen.
  const issued = (kind: number, target: string) => codes.issue(kind, target).url;
  const { ScanCode_Type_UserCode, ScanCode_Type_GroupChatCode, ScanCode_Type_ShopQRCode } =
    ScanCodeType;
  // These rows bring their own titles instead of asking `thingOf`: they show codes that nobody has
  // described, claimed or bound, and codes that stand for a person, a group or a shop.
  const others = [
    ['书籍', '要到公共书库去查的书', listed, 'bars'],
    ['书籍', '只有旧书网站才有的书', used, 'bars'],
    ['商品', '还没有人补充信息', withCheckDigit('200000000009'), 'bars'],
    ['车牌', '还没有人认领', '沪C3M520', 'plate'],
    ['未知的码', '水晶球', seededCodes.unknown],
    ['个人二维码', '阿凯', issued(ScanCode_Type_UserCode, cast.阿凯.id)],
    ['群二维码', '闲置好物交换', issued(ScanCode_Type_GroupChatCode, seededGroups.swap.id)],
    ['店铺二维码', '曼曼的店', issued(ScanCode_Type_ShopQRCode, cast.曼曼.id)],
    ['挪车码', '未绑定', newCode.moveCar()],
    ['守护手环', '未绑定', newCode.band()],
  ] as const;
  for (const [kind, title, text, look] of others) specimens.show({ kind, title, text, look });
}

/** Things of every kind, the people who met at them, and their codes on the sandbox's page. */
export default async function seedThings(): Promise<void> {
  // The two stocks do not depend on each other, so their photos are made side by side. If either
  // fails, the seed stops here and nobody meets at half-stocked things.
  await Promise.all([stockGoods(), stockBookAndMedicine()]);
  stockOthers();
  meet();
  showSpecimens();
}
