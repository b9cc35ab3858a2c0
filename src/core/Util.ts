import { AESDecode, AESEncryption, md5 } from './cipher';
import { ImageRoots, LQUrl } from './config';
import { getFormatDateStr, getUTCTimestamp } from './dateFormat';
import { clearLoading, showLoading, toast } from './events';
import { machine } from './machine';
import { fenPerYuan, toFen } from './money';
import { ShopLogoNames } from './shopLogos';
import { validators } from './validators';

export { ShopLogoNames };

/** Rows on a page of every paged list. */
export const ListLength = 10;

/** The window as it was when the app started. */
export const { width: deviceWidth, height: deviceHeight } = machine.window();

/** Phones whose screens want a layout of their own. */
const PhoneModels = {
  iPhone_5: 'iPhone 5',
  iPhone_5s: 'iPhone 5s',
  iPhone_SE: 'iPhone SE',
  iPhone_X: 'iPhone X',
  iPhone_XR: 'iPhone XR',
  iPhone_8_Plus: 'iPhone 8 Plus',
  iPhone_7_Plus: 'iPhone 7 Plus',
  iPhone_6_Plus: 'iPhone 6 Plus',
} as const;

const isIOSPlatform = () => machine.os === 'ios';
const isPhone = (model: keyof typeof PhoneModels) => () =>
  isIOSPlatform() && machine.model === PhoneModels[model];

const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];

/** The local time that a text `yyyy-MM-dd` or `yyyy-MM-dd hh:mm:ss` names. */
function getDate(text: string): Date {
  const [year = Number.NaN, month = 1, day = 1, ...time] = text.split(/[-: ]/).map(Number);
  const [hours = 0, minutes = 0, seconds = 0] = time;
  return new Date(year, month - 1, day, hours, minutes, seconds);
}

/** The position of the first file whose name, up to its first full stop, is part of the shop's name. */
function fuzzySearchImage(fileNames: string[], shopName: string): number | undefined {
  const at = fileNames.findIndex((fileName) =>
    shopName.includes(fileName.split('.', 1)[0] as string),
  );
  return at < 0 ? undefined : at;
}

export const Util = {
  ...validators,

  Android: '1',
  Ios: '2',
  /** Cents in a yuan: money travels in cents. */
  priceUnit: fenPerYuan,
  /** Limits of a card's price in yuan. */
  maxPrice: 4000,
  minPrice: 1,
  /** Limits of a discount in tenths of the full price. */
  maxDiscount: 10,
  minDiscount: 1,
  ScreenHeight: deviceHeight,
  ScreenWidth: deviceWidth,

  isIOSPlatform,
  isAndroidPlatform: () => machine.os === 'android',
  getMoblieType: () => (isIOSPlatform() ? Util.Ios : Util.Android),
  isIPhone5Platform: isPhone('iPhone_5'),
  isIPhone5sPlatform: isPhone('iPhone_5s'),
  isIPhoneSEPlatform: isPhone('iPhone_SE'),
  isIPhoneXPlatform: isPhone('iPhone_X'),
  isIPhoneXRPlatform: isPhone('iPhone_XR'),
  isIPhone8PlusPlatform: isPhone('iPhone_8_Plus'),
  isIPhone7PlusPlatform: isPhone('iPhone_7_Plus'),
  isIPhone6PlusPlatform: isPhone('iPhone_6_Plus'),
  isIPhoneXSPlatform(): boolean {
    const { width, height } = machine.window();
    return isIOSPlatform() && width === 375 && height === 812;
  },
  /** iPhones without a home button have a notch above and a bar below. */
  hasNotch: () =>
    Util.isIPhoneXPlatform() || Util.isIPhoneXSPlatform() || Util.isIPhoneXRPlatform(),

  getScreenHeight: () => machine.window().height,
  getScreenWidth: () => machine.window().width,

  /** Whether a debug server is in use. */
  isDebug(): boolean {
    console.log('urlHost:', LQUrl.urlHost, 'defHost:', LQUrl.defHost);
    return LQUrl.urlHost !== LQUrl.defHost;
  },

  androiddismissKeyBoard: () => machine.dismissKeyboard(),

  /** A pixel size scaled from a design made for a 320 × 568 window. */
  mypx2dp(size: number): number {
    const { width, height } = machine.window();
    const isLargeAndCoarse = machine.pixelRatio <= 2 && height > 568 && width > 320;
    const factor = isLargeAndCoarse
      ? Math.max(568 / height, 320 / width)
      : Math.max(height / 568, width / 320);
    return Math.round((size / 2 / factor / 2) * machine.pixelRatio);
  },

  TrimString: (text: string) => text.trim(),
  strMapToObj: <T>(map: Map<string, T>): Record<string, T> => Object.fromEntries(map),
  mapToJson: (map: Map<string, unknown>) => JSON.stringify(Object.fromEntries(map)),

  /** UTF-8 with each half of a surrogate pair written on its own. */
  stringToByte(text: string): number[] {
    return Array.from({ length: text.length }, (_, at) => text.charCodeAt(at)).flatMap((unit) => {
      if (unit < 0x80) return [unit];
      const last = 0x80 | (unit & 0x3f);
      if (unit < 0x800) return [0xc0 | (unit >> 6), last];
      return [0xe0 | (unit >> 12), 0x80 | ((unit >> 6) & 0x3f), last];
    });
  },

  ImageBase64Data: (base64: string) => `data:image/jpeg;base64,${base64}`,

  /** A whole number between the two, both included. */
  randomFrom: (lowest: number, highest: number) =>
    lowest + Math.floor(Math.random() * (highest - lowest + 1)),

  getFormatDateStr,
  getUTCTimestamp(): number {
    const timestamp = getUTCTimestamp();
    console.log('UTCTimestamp:', timestamp);
    return timestamp;
  },
  getDate,
  getDate1: getDate,
  getTimestamp: (text: string) => getDate(text).getTime(),

  /** The days of a weekday mask whose lowest bit is Monday. */
  getThreshold2Week(mask: number): string {
    const days = weekdays.filter((_, day) => mask & (1 << day));
    return days.length === weekdays.length ? '每天' : days.map((day) => `${day} `).join('');
  },

  branchConvertElement: (cents: number) => cents / fenPerYuan,
  elementConvertCent: toFen,
  percentConvertDiscount: (percent: number) => percent / 10,
  discountConvertPercent: (discount: number | string) => Math.round(Number(discount) * 10),

  /** Two decimals, cut and not rounded. Rounding to three first undoes what binary fractions lose. */
  fomartMoney: (amount: number | string) => (Number(amount) || 0).toFixed(3).slice(0, -1),

  getColorHexStringWithColorNumberValue: (color: number) =>
    `#${(color & 0xffffff).toString(16).padStart(6, '0')}`,
  getColorNumberWithHexString: (text: string) => Number.parseInt(text.replace('#', ''), 16),
  getRGBArrayWithNumberColorValue: (color: number) => [
    (color >> 16) & 0xff,
    (color >> 8) & 0xff,
    color & 0xff,
  ],

  showLoading,
  clearLoading,
  showError: toast,
  showMessage: (text?: string) => toast(text || '操作成功！'),
  /** The ordinary toast, for errors and confirmations alike. */
  sendLinster: toast,

  AESEncryption,
  AESDecode,

  /** The secret key is the text of the IV, 32 characters long, and then the key. */
  getAESDecodeCardNumber: (secretKey: string, cipherText: string) =>
    AESDecode(cipherText, secretKey.slice(32), secretKey.slice(0, 32)),

  /** The pay password as it travels: bound to the time it was set and to the time of the request. */
  payMD5: (passwordTime: string, now: string | number, password: string) =>
    md5(md5(password + passwordTime) + now),

  fuzzySearchImage,
  /** The address of a shop's logo, or an empty text. */
  shopImage(shopName: string): string {
    const at = fuzzySearchImage(ShopLogoNames, shopName);
    return at === undefined ? '' : ImageRoots.SHOP_IMAGE + ShopLogoNames[at];
  },
};
