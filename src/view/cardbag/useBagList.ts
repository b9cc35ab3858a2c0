import { type CardTicketList, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { usePagedList } from '@/widget/list/usePagedList';
import type { Reloads } from '@/widget/record/useReloads';

export type BagCall = 'callGetCardList' | 'callGetTicketList';

/** The member cards or the coupons of the card bag, page by page. */
export const useBagList = (call: BagCall, reloads?: Reloads) =>
  usePagedList<CardTicketList>({
    load: (timestamp) => new ServiceCardBagManager()[call]({ timestamp }),
    cursor: (last) => last?.create_time ?? 0,
    idOf: ({ id }) => id,
    ...reloads,
  });
