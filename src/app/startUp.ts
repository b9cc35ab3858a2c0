import { attempts } from '@/core/attempts';
import { LQUrl, MapConfig, SdkConfig } from '@/core/config';
import { AppEvents, ServiceEvents } from '@/core/events';
import { HttpClient } from '@/core/HttpClient';
import { closeLayers } from '@/core/layers';
import { machine } from '@/core/machine';
import { mask } from '@/core/mask';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import { PushMessageDispatcher } from '@/navigation/PushMessageDispatcher';
import { WeChatLoginFlow } from '@/navigation/WeChatLoginFlow';
import { showAlert } from '@/platform/alert';
import { DeviceInfo } from '@/platform/DeviceInfo';
import { mapSdk } from '@/platform/mapSdk';
import { followNetwork } from '@/platform/network';
import { SplashScreen } from '@/platform/SplashScreen';
import { StateService } from '@/platform/StateService';
import { updateClient } from '@/platform/updateClient';
import { WeChatService } from '@/platform/WeChatService';
import { XGPushService } from '@/platform/XGPushService';
import { ServiceIM } from '@/service/im/ServiceIM';
import { TIMErrorLogService } from '@/service/im/TIMErrorLogService';
import { readAgain } from '@/service/readAgain';
import { copyWeChatProfile } from '@/service/session/weChatProfile';
import { askToRepeat } from '@/widget/form/askToRepeat';

/** Starts what the whole app stands on. Nothing here waits, and nothing holds up the first screen. */
export function startUp(): void {
  followNetwork();
  void StateService.checkLocationRight();
  TIMErrorLogService.initService();
  void registerWeChat(SdkConfig.WXAppKey.wxAppKey);
  void startPush();

  HttpClient.gotoLogin = sessionExpired;
  attempts.mayRepeat = askToRepeat;
  ServiceIM.gotoLoginFun = NavigationService.gotoLogin;
  ServiceIM.gotoSetPersonalInformation = () =>
    NavigationService.gotoFillPersonalInformation({
      wxheadimgurl: '',
      wxnickname: '',
      isGetWXOpenInfo: false,
    });
  // Told while only login screens stand, so no screen can be the one that listens.
  AppEvents.addListener(ServiceEvents.asyncWeChatInfoFromRegister, copyWeChatProfile);

  void startMap();
  // The time zone is among the facts, and a browser takes long to load its tables.
  setTimeout(DeviceInfo.printInfo, 1000);
  if (machine.os !== 'ios') SplashScreen.getInterface().hide();
  void readDevelopmentSwitch();
  if (updateClient.isFirstTime) updateClient.markSuccess();
}

/** Several calls may learn of it. Who has come to the login screen by then keeps what is typed there. */
function sessionExpired(): void {
  const [first, ...others] = NavigationService.navigation?.getRootState()?.routes ?? [];
  if (first?.name === 'Login' && others.length === 0) return;
  closeLayers();
  NavigationService.gotoLogin();
}

/** Signing in and paying are registered apart. */
async function registerWeChat(appId: string): Promise<void> {
  void new WeChatLoginFlow().registerApp(appId);
  const failure = await new WeChatService().registerApp(appId);
  if (failure) console.log('PayService.registerApp = ', failure);
}

async function startPush(): Promise<void> {
  let isFirst = true;
  AppEvents.addListener('RegisterResult', () => {
    // What was pushed while the line was gone has reached nobody.
    if (!isFirst) void readAgain();
    isFirst = false;
  });
  XGPushService.initService(async (text, trigger) => {
    // Without a network the server may not have heard that its user has left.
    if (await StorageTokens.getUserId()) PushMessageDispatcher.processMessage(text, trigger);
  });
  console.log('推送token', mask(await XGPushService.getRegisterToken()));
}

async function startMap(): Promise<void> {
  try {
    await mapSdk.init(MapConfig.appKey);
  } catch {
    showAlert('地图组件初始化出现异常', '这应该是与网络有关，请检测您的网络！');
  }
}

async function readDevelopmentSwitch(): Promise<void> {
  LQUrl.Development = await StorageTokens.getDevelopment();
}
