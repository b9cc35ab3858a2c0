import { ImageRoots } from '@/core/config';
import { PayWay } from '@/core/money';

export const payWayNames: Record<number, string | undefined> = {
  [PayWay.PayWay_AppPay]: '余额支付',
  [PayWay.PayWay_AliPay]: '支付宝支付',
  [PayWay.PayWay_WxPay]: '微信支付',
};

/** Where money comes from into the balance, and where it goes from there. */
export const channels = [
  { way: PayWay.PayWay_AliPay, name: '支付宝', icon: `${ImageRoots.MINE_ICON}payAli.png` },
  { way: PayWay.PayWay_WxPay, name: '微信', icon: `${ImageRoots.MINE_ICON}payWeChat.jpg` },
];
