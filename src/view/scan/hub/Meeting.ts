import { toast } from '@/core/events';
import { ListLength } from '@/core/Util';
import { StateService } from '@/platform/StateService';
import { fillPlace } from '@/service/records/DetailedPlace';
import {
  RequestMeet,
  ResponseMeet,
  ServiceMeet,
  type UserMeetSimplePersonalInfo,
} from '@/service/ServiceMeet';
import { Loading } from '@/widget/record/Loading';

type Card = UserMeetSimplePersonalInfo;

/** Somebody on the strip, and all that the server has named by then. Nobody is named to who is alone. */
interface Met {
  card: Card;
  ids: string[];
}

const noPlace = { ...new ResponseMeet(), code_message: '需要您的位置，才能看到在这里相遇的人' };

/** The user's visit to a code, and the others who were there: ids come by pages, cards one by one. */
export function meetingAt(
  code: string,
  scanner_type: number,
  /** False for somebody whom the screen shows in another way. */
  isShown: (card: Card) => boolean,
) {
  /** Where the code was scanned: read again elsewhere, the footprint stays there. */
  let place: RequestMeet | undefined;
  const register = async (skip_number: number) => {
    if (!place) {
      const here = await StateService.getLocationData();
      if (!here.hasInit) return noPlace;
      if (!here.detailAddress) {
        toast('获取位置信息失败，请稍后重试！');
        return noPlace;
      }
      place = fillPlace(new RequestMeet(), here);
    }
    const page = { code, scanner_type, skip_number, page_size: ListLength };
    return new ServiceMeet().callGetMeetInfo({ ...place, ...page });
  };
  /** Only the first reading is a visit. The next skip the user's own entry, and leave its time. */
  const visit = new Loading((): ReturnType<typeof register> => register(visit.held.data ? 1 : 0));

  async function askCards(ids: string[], meet_ids: string[]): Promise<Met[] | undefined> {
    const current_meet_id = visit.held.data?.user_meet_id;
    const request = { current_meet_id, scan_text: code, meet_ids };
    const { success, data } = await new ServiceMeet().callGetUserMeetSimplePersonalInfo(request);
    return success ? data.filter(isShown).map((card) => ({ card, ids })) : undefined;
  }

  /** The next card that can be shown: somebody may have hidden since. */
  async function load(last?: Met): Promise<Met[] | undefined> {
    const read = last ? undefined : await visit.reload();
    // Overtaken by a newer reading, the first one holds nothing to ask for cards with.
    let ids = last ? last.ids : visit.held.data && read?.surround_user_meet_id;
    if (!ids) return undefined;
    // Who is alone sees their own card.
    if (!last && ids.length === 0) return askCards(ids, []);
    for (let at = last ? ids.indexOf(last.card.meet_id) + 1 : 0; ; at++) {
      if (at === ids.length) {
        const page = await register(at + 1);
        if (!page.success) return undefined;
        // Whoever has come meanwhile has moved the others on by one place.
        const more: Set<string> = new Set([...ids, ...page.data.surround_user_meet_id]);
        if (more.size === ids.length) return [];
        ids = [...more];
      }
      const cards = await askCards(ids, ids.slice(at, at + 1));
      if (cards?.length !== 0) return cards;
    }
  }

  const cards = {
    load,
    cursor: (last?: Met) => last,
    pageLength: 1,
    idOf: ({ card }: Met) => card.meet_id,
  };
  return { visit, cards };
}

/** Metres are cut, not rounded. */
export const distanceText = (kilometres: number) =>
  kilometres < 1 ? `${Math.floor(kilometres * 1000)}m` : `${kilometres}km`;
