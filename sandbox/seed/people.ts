import { TIMDefines } from '@/service/im/TIMDefines';
import { addSection } from '../pages/shared/frontPage';
import { addPortrait } from '../pictures/people';
import { type Person, people } from '../world/people';

const { TIM_FRIEND_ALLOW_ANY } = TIMDefines.FriendAllowTypeServer;
const [man, woman] = [0, 1];
const password = '123456';
const payPassword = '654321';

/** By nickname, in the order of their portraits and phone numbers. */
const profiles = {
  小雨: {
    sex: woman,
    location: '上海市 徐汇区',
    birthday: '1996-04-12',
    constellation: 1,
    profession: '插画师',
    industry: '设计',
    self_signature: '今天也要好好吃饭',
    company_name: '小雨插画工作室',
    name: '林小雨',
    duty: '主理人',
    email: 'xiaoyu@lumo.example',
    labels: [
      { label: '画画好看', comments: 12 },
      { label: '爱喝咖啡', comments: 5 },
    ],
  },
  阿杰: {
    sex: man,
    location: '上海市 静安区',
    birthday: '1993-09-30',
    constellation: 8,
    profession: '摄影师',
    industry: '传媒',
    self_signature: '在去拍日出的路上',
    labels: [{ label: '会拍照', comments: 21 }],
  },
  安琪: {
    sex: woman,
    location: '上海市 黄浦区',
    birthday: '1995-01-08',
    constellation: 6,
    profession: '咖啡师',
    industry: '餐饮',
    self_signature: '一周七天，一天一支豆子',
    company_name: '安琪咖啡商行',
    name: '安琪',
    duty: '店长',
    email: 'anqi@lumo.example',
  },
  陈默: {
    sex: man,
    location: '上海市 浦东新区',
    birthday: '1990-11-02',
    constellation: 11,
    profession: '工程师',
    industry: '互联网',
    self_signature: '少说多做',
  },
  苏苏: {
    sex: woman,
    location: '上海市 杨浦区',
    birthday: '1998-06-21',
    constellation: 7,
    profession: '研究生',
    industry: '教育',
    self_signature: '论文写完了吗？没有。',
  },
  大鹏: {
    sex: man,
    location: '上海市 闵行区',
    birthday: '1992-02-17',
    constellation: 9,
    profession: '健身教练',
    industry: '体育',
    self_signature: '明天开始减肥的人请找我',
  },
  老周: {
    sex: man,
    location: '上海市 虹口区',
    birthday: '1964-08-05',
    profession: '退休教师',
    industry: '教育',
    self_signature: '慢慢走，欣赏啊',
    labels: [
      { label: '停车规矩', comments: 9 },
      { label: '挪车很快', comments: 4 },
    ],
  },
  曼曼: {
    sex: woman,
    location: '上海市 长宁区',
    birthday: '1991-12-19',
    constellation: 3,
    profession: '店主',
    industry: '零售',
    self_signature: '小店常开，欢迎来坐',
    allow_type: TIM_FRIEND_ALLOW_ANY,
  },
  阿凯: {
    sex: man,
    location: '上海市 普陀区',
    birthday: '1999-03-27',
    profession: '骑手',
    industry: '物流',
    self_signature: '风里来雨里去',
    allow_type: TIM_FRIEND_ALLOW_ANY,
  },
  书瑶: {
    sex: woman,
    location: '上海市 静安区',
    birthday: '1994-10-11',
    constellation: 8,
    profession: '编辑',
    industry: '出版',
    self_signature: '读书会每周四晚八点',
  },
};

export type Name = keyof typeof profiles;

/** The people of a world that is opened for the first time. */
export const cast = {} as Record<Name, Person>;

export default async function seedPeople(): Promise<void> {
  const rows = Object.entries(profiles);
  const portraits = await Promise.all(rows.map((_, at) => addPortrait(at)));
  for (const [at, [nickname, profile]] of rows.entries()) {
    const phone = String(13_800_000_001 + at);
    const person = people.settle({ phone, password, payPassword, nickname, ...profile });
    person.profile.header_image_id = portraits[at] ?? '';
    cast[nickname as Name] = person;
    console.log(`账号 ${phone} 密码 ${password} 昵称 ${nickname} 支付密码 ${payPassword}`);
  }
  const accounts = Object.entries(cast).map(
    ([name, { phone }]) => `<tr><td>${name}<td>${phone}<td>${password}<td>${payPassword}`,
  );
  const table = `<table><tr><th>昵称<th>账号<th>密码<th>支付密码${accounts.join('')}</table>`;
  addSection('可以登录的账号', () => table);
}
