import { day } from '@/core/durations';

export const ThematicOnlineState = {
  Unpublished: 0,
  InRelease: 1,
  HaveInHand: 2,
  Closed: 3,
} as const;

/** Padded with en spaces, so that the short word fills its button. */
export const publish = '\u2002发布\u2002';

type ActivityButton = typeof publish | '取消发布' | '查看报名状况' | '删除';

export const activityStates: Record<number, { line: string; buttons: ActivityButton[] }> = {
  [ThematicOnlineState.Unpublished]: { line: '上线状态: 未发布', buttons: [publish] },
  [ThematicOnlineState.InRelease]: {
    line: '上线状态: 发布中',
    buttons: ['取消发布', '查看报名状况'],
  },
  [ThematicOnlineState.HaveInHand]: { line: '上线状态: 进行中', buttons: [] },
  [ThematicOnlineState.Closed]: { line: '上线状态: 已关闭', buttons: ['删除'] },
};

export interface ThematicActivityItem {
  image: string;
  title: string;
  /** Who has signed up, and how many places there are. */
  peopleNumber: number;
  activeAccount: number;
  /** As `2018-12-31`. */
  releaseDate: string;
  browseVolume: number;
  /** `ThematicOnlineState` */
  onLineState: number;
}

/** Whole days from today to a date; both count as dates of one zone, without their times. */
export const daysUntil = (date: string, now = new Date()) =>
  (Date.parse(date) - Date.UTC(now.getFullYear(), now.getMonth(), now.getDate())) / day;

/** Nothing for an activity that is overbooked. */
export function participantsLine(signedUp: number, places: number): string | undefined {
  if (signedUp === places) return '人数: 已满员';
  return signedUp < places ? `人数: ${signedUp}/${places}` : undefined;
}

export const AdvertisingState = {
  none: 0,
  InAudit: 1,
  Reject: 2,
  Withdraw: 3,
  goOnline: 4,
  Offline: 5,
} as const;

export const advertisingStates: Record<number, { line: string; button: string }> = {
  [AdvertisingState.none]: { line: '状态：无', button: '提交审核' },
  [AdvertisingState.InAudit]: { line: '状态：审核中', button: '撤回' },
  [AdvertisingState.Reject]: { line: '状态：驳回', button: '重新提交' },
  [AdvertisingState.Withdraw]: { line: '状态：撤回', button: '重新提交' },
  [AdvertisingState.goOnline]: { line: '状态：上线', button: '下线' },
  [AdvertisingState.Offline]: { line: '状态：下线', button: '重新发布' },
};

/** Where in the app an advertisement can show. */
export const AD = { equityNanny: 0, startupPage: 1, randomShopping: 2, exploreBall: 3 } as const;

const ADMap: Record<number, string> = {
  [AD.equityNanny]: '权益保姆',
  [AD.startupPage]: '启动页',
  [AD.randomShopping]: '随机购',
  [AD.exploreBall]: '探索水晶球',
};

export const placesLine = (places: number[]) =>
  places.flatMap((place) => ADMap[place] ?? []).join('/');

export interface AdvertisingItem {
  title: string;
  advImage: string;
  /** `AdvertisingState` */
  advState: number;
  /** Of `AD`. */
  place: number[];
  startTime: string;
  endTime: string;
  releasePrice: number;
}

export const sampleAdvertisingTitle = '夏日骑行季，新用户首单免费';
