import { ScanCodeType } from '@/core/enumerations';
import type { CommonObjectParam } from '@/navigation/params';
import { ServiceOrderMealCode } from '@/service/ServiceOrderMealCode';
import { ServiceScanner } from '@/service/ServiceScanner';
import { ServiceShareBicycle } from '@/service/ServiceShareBicycle';
import { ServiceTrainCode } from '@/service/ServiceTrainCode';
import { objectKinds } from '@/widget/thing/objectKinds';
import { submissionOf } from './submissions';

type Known = Partial<CommonObjectParam>;

const { ScanCode_Type_Shared_Bicycles, ScanCode_Type_Train, ScanCode_Type_OrderFood } =
  ScanCodeType;

/** For the kinds without a library. */
const lookUps: Record<number, ((code: string) => Promise<Known | false>) | undefined> = {
  [ScanCode_Type_Shared_Bicycles]: async (code) => {
    const reply = await new ServiceShareBicycle().callGetShardBicycleInfoByCode({ code });
    return reply.success && { bicycleDetail: reply.data };
  },
  [ScanCode_Type_Train]: async (code) => {
    const reply = await new ServiceTrainCode().callGetTrainCodeInfoByCode({ code });
    return reply.success && { trainDetail: reply.data };
  },
  [ScanCode_Type_OrderFood]: async (code) => {
    const reply = await new ServiceOrderMealCode().callGetOrderMealInfoByCode({ code });
    return reply.success && { orderFoodDetail: reply.data };
  },
};

async function lookUp(type: number, code: string): Promise<Known | false> {
  const { library } = objectKinds[type] ?? {};
  if (!library) return (await lookUps[type]?.(code)) ?? {};
  const entry = await library.byCode(code);
  return entry ? (entry.name ? entry.details : {}) : false;
}

/**
 * What is known of a code now, whatever its opener knew: the form sends all that it shows, over what
 * others have told. Nothing when that could not be asked.
 */
export async function loadKnown(param: Known): Promise<Known | undefined> {
  const { id: code = '', type = ScanCodeType.ScanCode_Type_Unknown } = param;
  if (type !== ScanCodeType.ScanCode_Type_Unknown) {
    const details = await lookUp(type, code);
    return details ? { ...param, ...details } : undefined;
  }
  // Somebody may have told since what it is.
  const kind = await new ServiceScanner().callGetScannerType({ code });
  if (!kind.success) return undefined;
  return submissionOf(kind.code) ? loadKnown({ ...param, type: kind.code }) : param;
}
