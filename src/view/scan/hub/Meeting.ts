import { toast } from '@/core/events';
import { isOutcomeUnknown } from '@/core/records';
import { ListLength } from '@/core/Util';
import { StateService } from '@/platform/StateService';
import { fillPlace } from '@/service/records/DetailedPlace';
import {
  RequestMeet,
  type ResponseScannerData,
  ServiceMeet,
  type UserMeetSimplePersonalInfo,
} from '@/service/ServiceMeet';

type Card = UserMeetSimplePersonalInfo;

interface Held {
  /** What the server has answered to the scan. */
  visit?: ResponseScannerData;
  /** Those fetched so far; nothing until the first has come. */
  cards?: Card[];
  /** Counts the lists of cards: each registration begins a new one. */
  round: number;
  /** The user was alone here when they came. */
  isSelf: boolean;
  /** What has kept the last registration from showing a card. */
  trouble?: 'place' | 'network';
}

/** The user's visit to a code, and the others who were there: ids by pages, cards one by one. */
export class Meeting {
  held: Held = { round: 0, isSelf: false };

  private meetIdList: string[] = [];
  private myMeetId = '';
  /** How many of the ids have had their card fetched. */
  private fetched = 0;
  private latest = 0;
  private isBusy = false;
  private onChange: (() => void) | undefined;

  constructor(
    private readonly code: string,
    private readonly scannerType: number,
    /** False for somebody whom the screen shows in another way. */
    private readonly isShown: (card: Card) => boolean,
  ) {}

  subscribe = (onChange: () => void) => {
    this.onChange = onChange;
    return () => {
      this.onChange = undefined;
    };
  };

  /** Registers the scan, and begins the cards anew. */
  getMeetList = async (): Promise<ResponseScannerData | undefined> => {
    const request = ++this.latest;
    const isNewest = () => request === this.latest;
    this.isBusy = true;
    this.hold({ trouble: undefined });
    try {
      const reply = await this.askPage(0, isNewest);
      if (!isNewest()) return undefined;
      if (!reply?.success) return void this.hold({ trouble: reply ? 'network' : 'place' });
      this.hold({ visit: reply.data });
      await this.begin(reply.data, isNewest);
      return reply.data;
    } finally {
      if (isNewest()) this.isBusy = false;
    }
  };

  /** For the end of the strip: adds the next card, if there is one. */
  loadMoreMeetPersonInfo = async (): Promise<void> => {
    if (this.isBusy || !this.held.cards) return;
    const request = this.latest;
    const isNewest = () => request === this.latest;
    this.isBusy = true;
    const more = await this.nextCards(isNewest);
    if (!isNewest()) return;
    this.isBusy = false;
    if (more?.length) this.hold({ cards: [...this.held.cards, ...more] });
  };

  /** Hides the user from the others at this code, or shows them again. */
  changeMyStatus = async (): Promise<void> => {
    const is_closed = !this.held.visit?.is_closed;
    const request = { code_id: this.code, is_closed };
    const reply = await new ServiceMeet().callChangeViewStatus(request);
    // Whoever has hidden shall not believe to be seen, nor the other way round.
    if (isOutcomeUnknown(reply)) await this.getMeetList();
    if (!reply.success || !this.held.visit) return;
    this.hold({ visit: { ...this.held.visit, is_closed } });
    toast(
      is_closed ? '您已关闭您的足迹，其他人不可以看见你了' : '您已开启您的足迹，其他人可以看见你了',
    );
  };

  /** Replies that are still to come change nothing any more. */
  close = () => {
    this.latest++;
  };

  private async begin(visit: ResponseScannerData, isNewest: () => boolean): Promise<void> {
    this.meetIdList = [...visit.surround_user_meet_id];
    this.myMeetId = visit.user_meet_id;
    this.fetched = 0;
    const isAlone = this.meetIdList.length === 0;
    const first = await (isAlone ? this.askCards([]) : this.nextCards(isNewest));
    if (!isNewest()) return;
    this.isBusy = false;
    this.hold({
      cards: first,
      trouble: first ? undefined : 'network',
      round: this.held.round + 1,
      isSelf: this.held.isSelf || (isAlone && first !== undefined),
    });
  }

  /** The next card that can be shown: somebody may have hidden since. Nothing after a failure. */
  private async nextCards(isNewest: () => boolean): Promise<Card[] | undefined> {
    for (;;) {
      if (this.fetched === this.meetIdList.length) await this.loadMoreMeetList(isNewest);
      const id = this.meetIdList[this.fetched];
      if (id === undefined || !isNewest()) return [];
      const cards = await this.askCards([id]);
      if (!cards || !isNewest()) return undefined;
      this.fetched += 1;
      if (cards.length > 0) return cards;
    }
  }

  private async loadMoreMeetList(isNewest: () => boolean): Promise<void> {
    const reply = await this.askPage(this.meetIdList.length + 1, isNewest);
    if (!reply?.success || !isNewest()) return;
    // Whoever has come meanwhile has moved the others on by one place.
    const ids = reply.data.surround_user_meet_id.filter((id) => !this.meetIdList.includes(id));
    this.meetIdList.push(...ids);
    this.myMeetId = reply.data.user_meet_id;
  }

  /** Nothing while the phone does not know where it is. */
  private async askPage(skip_number: number, isNewest: () => boolean) {
    const place = await StateService.getLocationData();
    if (!place.hasInit || !isNewest()) return undefined;
    if (!place.detailAddress) return void toast('获取位置信息失败，请稍后重试！');
    return new ServiceMeet().callGetMeetInfo({
      ...fillPlace(new RequestMeet(), place),
      code: this.code,
      scanner_type: this.scannerType,
      skip_number,
      page_size: ListLength,
    });
  }

  private async askCards(meet_ids: string[]): Promise<Card[] | undefined> {
    const request = { current_meet_id: this.myMeetId, scan_text: this.code, meet_ids };
    const { success, data } = await new ServiceMeet().callGetUserMeetSimplePersonalInfo(request);
    return success ? data.filter(this.isShown) : undefined;
  }

  private hold(change: Partial<Held>): void {
    this.held = { ...this.held, ...change };
    this.onChange?.();
  }
}

/** Metres are cut, not rounded. */
export const distanceText = (kilometres: number) =>
  kilometres < 1 ? `${Math.floor(kilometres * 1000)}m` : `${kilometres}km`;
