import { NavigationService } from '@/navigation/NavigationService';
import type { CallbackParam } from '@/navigation/params';

/** Ends a picker: its opener hears of one choice, however often the row is tapped. */
export const handBack = <Picked>({ callBack }: Partial<CallbackParam<Picked>>, picked: Picked) =>
  NavigationService.tapBack(() => {
    callBack?.(picked);
    NavigationService.goBack();
  });
