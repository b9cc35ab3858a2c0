import { machine } from './machine';

/**
 * Everything that differs between deployments. A build takes the values from its
 * environment; a page that hosts the app may set `__LUMO__` before the app loads.
 * What is left out points at the sandbox.
 */
const page = (globalThis as { __LUMO__?: Partial<Record<string, string>> }).__LUMO__ ?? {};
const origin = typeof location === 'undefined' ? 'http://localhost' : location.origin;
/** A built page comes from the sandbox itself, other code from the bundler on the same machine. */
const sandbox = machine.isBrowser && !__DEV__ ? origin : `${origin.replace(/:\d+$/, '')}:8099`;

const settings = {
  host: page.host ?? process.env.EXPO_PUBLIC_HOST ?? sandbox,
  /** Needs HTTPS, as `host` does: release builds for Android and iOS load nothing over plain HTTP. */
  pictureHost: page.pictureHost ?? process.env.EXPO_PUBLIC_PICTURE_HOST,
  innerHost: process.env.EXPO_PUBLIC_INNER_HOST ?? 'http://192.168.1.2:8099',
  privateHostPrefix: process.env.EXPO_PUBLIC_PRIVATE_HOST_PREFIX ?? 'http://192.168.',
  keySuffix: process.env.EXPO_PUBLIC_KEY_SUFFIX ?? 'sandbox',
  flightSite: process.env.EXPO_PUBLIC_FLIGHT_SITE,
  parcelSite: process.env.EXPO_PUBLIC_PARCEL_SITE,
  bookDatabase: process.env.EXPO_PUBLIC_BOOK_DATABASE,
  bookSite: process.env.EXPO_PUBLIC_BOOK_SITE,
  weChatApi: process.env.EXPO_PUBLIC_WECHAT_API,
  mapApi: process.env.EXPO_PUBLIC_MAP_API,
  weChatAppId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? 'wx0000000000000000',
  mapKeyIos: process.env.EXPO_PUBLIC_MAP_KEY_IOS ?? '0'.repeat(32),
  mapKeyAndroid: process.env.EXPO_PUBLIC_MAP_KEY_ANDROID ?? '0'.repeat(32),
  imAppId: Number(process.env.EXPO_PUBLIC_IM_APP_ID ?? 1400000001),
  imDebugAppId: Number(process.env.EXPO_PUBLIC_IM_DEBUG_APP_ID ?? 1400000002),
  updateAppIdAndroid: process.env.EXPO_PUBLIC_UPDATE_APP_ID_ANDROID ?? '',
  updateAppKeyAndroid: process.env.EXPO_PUBLIC_UPDATE_APP_KEY_ANDROID ?? '',
  updateAppIdIos: process.env.EXPO_PUBLIC_UPDATE_APP_ID_IOS ?? '',
  updateAppKeyIos: process.env.EXPO_PUBLIC_UPDATE_APP_KEY_IOS ?? '',
  /**
   * Where the user stands, as "latitude,longitude". The commands that start the sandbox set it, since
   * its people and shops are all in one city; "device" and nothing mean the device's own position.
   */
  position: page.position ?? process.env.EXPO_PUBLIC_POSITION ?? '',
  /** A connection that says nothing for this long has failed. */
  requestTimeout: Number(page.requestTimeout ?? process.env.EXPO_PUBLIC_REQUEST_TIMEOUT ?? 20_000),
};

export const LQUrl = {
  urlApiRoot: 'api',
  urlUploadRoot: 'upload',
  urlServerApp: 'daDavirirOzu',
  urlServerTLS: 'lqAppTLS',
  urlImage: settings.pictureHost ?? settings.host,
  defHost: settings.host,
  /** The host of every call; a debug host may replace it while the app runs. */
  urlHost: settings.host,
  buildTime: '2019021319',
  Development: false,
  showDebug: false,
};

const [latitude = 0, longitude] = settings.position.split(',').map(Number);

/** Hosts and limits that are not part of `LQUrl`. */
export const Endpoints = {
  innerHost: settings.innerHost,
  privateHostPrefix: settings.privateHostPrefix,
  weChatApi: settings.weChatApi ?? settings.host,
  mapApi: settings.mapApi ?? settings.host,
  /** Played in the place of the device's own position. */
  position: longitude ? { latitude, longitude } : undefined,
  /** A public book database and a second-hand book site: the ISBN is appended. */
  urlBookIsbnLookup: `${settings.bookDatabase ?? settings.host}/v2/book/isbn/`,
  urlBookSiteSearch: `${settings.bookSite ?? settings.host}/product_result/?key=`,
  /** The carrier's public page on which parcels are looked up. */
  urlParcelTracking: settings.parcelSite ?? `${settings.host}/parcels`,
  requestTimeout: settings.requestTimeout,
  uploadTimeout: settings.requestTimeout * 6,
};

/** Shared with the server and mixed into every key. */
export const keySuffix = settings.keySuffix;

const picture = (path: string) => `${LQUrl.urlImage}/${path}`;

export const ImageRoots = {
  HOME_ICON: picture('mobile/home/icon/'),
  BARGAIN_ICON: picture('mobile/bargain/icon/'),
  CHAT_ICON: picture('mobile/chat/icon/'),
  EXPLORE_ICON: picture('mobile/explore/icon/'),
  MINE_ICON: picture('mobile/mine/icon/'),
  ORVANE_ICON: picture('mobile/orvane/icon/'),
  COMMON_ICON: picture('mobile/icon/'),
  LOTTERY_ICON: picture('mobile/lottery/icon/'),
  PAY_ICON: picture('mobile/pay/icon/'),
  WIDGET: picture('mobile/widget/icon/'),
  SHOP_IMAGE: picture('mobile/icon/'),
  AIRPLANE: settings.flightSite ?? `${settings.host}/flights/international/`,
  EXPLORE: picture('mobile/explore/'),
};

/** The ids of one offline-push channel, for test and for release builds. */
const businessIds = (debug: string | number, release: string | number) => ({
  mDebugBussId: Number(debug),
  mReleaseBussId: Number(release),
});

export const SdkConfig = {
  HWBussId: businessIds(
    process.env.EXPO_PUBLIC_PUSH_HW_DEBUG_ID ?? 1,
    process.env.EXPO_PUBLIC_PUSH_HW_ID ?? 2,
  ),
  MeizuBussId: businessIds(
    process.env.EXPO_PUBLIC_PUSH_MEIZU_DEBUG_ID ?? 3,
    process.env.EXPO_PUBLIC_PUSH_MEIZU_ID ?? 4,
  ),
  MiBussId: businessIds(
    process.env.EXPO_PUBLIC_PUSH_MI_DEBUG_ID ?? 5,
    process.env.EXPO_PUBLIC_PUSH_MI_ID ?? 6,
  ),
  TIMID: { mDebugSDKAppId: settings.imDebugAppId, mReleaseSDKAppId: settings.imAppId },
  WXAppKey: { wxAppKey: settings.weChatAppId },
  BaiduMap: { ak_ios: settings.mapKeyIos, ak_android: settings.mapKeyAndroid },
  IOSInnerBussId: businessIds(
    process.env.EXPO_PUBLIC_PUSH_IOS_INNER_DEBUG_ID ?? 7,
    process.env.EXPO_PUBLIC_PUSH_IOS_INNER_ID ?? 8,
  ),
  IOSOuterBussId: businessIds(
    process.env.EXPO_PUBLIC_PUSH_IOS_OUTER_DEBUG_ID ?? 9,
    process.env.EXPO_PUBLIC_PUSH_IOS_OUTER_ID ?? 10,
  ),
};

export const MapConfig = {
  /** On Android the key is part of the native project. */
  get appKey() {
    return machine.os === 'ios' ? SdkConfig.BaiduMap.ak_ios : undefined;
  },
};

export const UpdateConfig = {
  android: { appId: settings.updateAppIdAndroid, appKey: settings.updateAppKeyAndroid },
  ios: { appId: settings.updateAppIdIos, appKey: settings.updateAppKeyIos },
};

/** Shows a feature under test only where it has been accepted. */
export function DevelopmentReturn<T>(
  value?: T,
  explain?: string,
  android?: boolean,
  ios?: boolean,
): T | boolean | undefined {
  if (!value && android === ios) return LQUrl.Development;
  if (LQUrl.Development) return value;
  if (android && ios) {
    console.log('DevelopmentReturn:安卓与IOS均已PASS explain:', explain);
    return value;
  }
  return (machine.os === 'ios' ? ios : android) ? value : undefined;
}
