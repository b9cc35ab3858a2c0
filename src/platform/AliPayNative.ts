import { LQUrl } from '@/core/config';
import { askOutside } from './askOutside';
import { nativeModule } from './nativeModule';

interface AliPayAnswer {
  /** Absent when the host itself has failed, or the person came back before it told. */
  resultStatus?: string;
  success?: false;
  code?: unknown;
}

const payHost = nativeModule('AliPayHost', {
  aliPay: async (order: string): Promise<AliPayAnswer> =>
    (await askOutside('支付宝', LQUrl.defHost, 'alipay/pay', { order })) ?? {},
});

/** The only way to Alipay. It never throws. */
export const AliPayNative = {
  async aliPay(orderString: string): Promise<AliPayAnswer> {
    try {
      return await payHost.aliPay(orderString);
    } catch (error) {
      console.log('AliPayNative.aliPay:', error);
      return { success: false, code: (error as { code?: unknown } | undefined)?.code };
    }
  },
};
