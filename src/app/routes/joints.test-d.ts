// Nothing here runs: the type check fails when one of these mistakes begins to compile.
import { EventNames } from '@/core/events';
import { to } from '@/navigation/gotos';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/stack';
import { page, type RouteTable } from './page';

const reading = <Params>() => page(async () => ({ default: (_: ScreenProps<Params>) => null }));

// @ts-expect-error: no such route
to('BillDetails');
// @ts-expect-error: the parameters are missing
NavigationService.gotoBillDetail();
// @ts-expect-error: those of another route
NavigationService.gotoBillDetail({ orderId: '1' });
// @ts-expect-error: the route takes none
NavigationService.gotoAgreement({ id: '1' });
// @ts-expect-error: the payload of another event
NavigationService.goBackNum(1, EventNames.orderRefresh, '');
// @ts-expect-error: the payload is missing
NavigationService.goBackNum(1, EventNames.claimListRefresh);

void ([
  { BillDetail: reading<{ id: string }>() },
  { FriendList: reading<{ qrCode?: string }>() },
  // @ts-expect-error: no such route
  { BillDetails: reading<undefined>() },
  // @ts-expect-error: a field of another type
  { BillDetail: reading<{ id: number }>() },
  // @ts-expect-error: a field that no caller gives
  { BillDetail: reading<{ id?: string; orderId?: string }>() },
  // @ts-expect-error: the route takes no parameters
  { Agreement: reading<{ id?: string }>() },
  // @ts-expect-error: callers may leave the parameters out
  { FriendList: reading<{ qrCode: string }>() },
] satisfies RouteTable[]);
