import { GroupJoinStatus, ScanCodeType, ScanResultMode, ScanSourceType } from '@/core/enumerations';
import { toast, withLoading } from '@/core/events';
import { ResultCode } from '@/core/records';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScanRequestParams } from '@/navigation/params';
import { showAlert } from '@/platform/alert';
import { TIMDefines } from '@/service/im/TIMDefines';
import { ServiceCarBrand } from '@/service/ServiceCarBrand';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { ServiceScanner } from '@/service/ServiceScanner';
import { type LibraryEntry, objectKinds } from '@/widget/thing/objectKinds';

/** Something that the library knows, and that the user is to confirm for the scanner's caller. */
export interface Candidate {
  code: string;
  scannerType: number;
  entry: LibraryEntry;
}

/** The screen that has read a code. */
export interface ScanHost {
  /** What the general scanner was opened with; the scan tab has nothing of the kind. */
  request?: ScanRequestParams;
  /** False once the user has gone elsewhere: an answer that comes then opens nothing. */
  isInFront(): boolean;
  startScan(): void;
  confirm?(candidate: Candidate): void;
}

type Opener = (code: string, scannerType: number, host: ScanHost) => unknown;

const { ScanCode_Type_Unknown, ScanCode_Type_Medicine, ScanCode_Type_Car_Brand } = ScanCodeType;

const openHub: Opener = (code, scannerType) =>
  NavigationService.gotoExploreGoodsList({ code, scannerType });

const openAdvertisement = (code: string, type: number) =>
  NavigationService.gotoAdvertisementPage({ code, type });

/** Opens a car's page, also when nothing could be learnt of it. */
export async function openPlate(code: string, car_brand: string, isInFront: () => boolean) {
  const reply = await withLoading(() =>
    new ServiceCarBrand().callGetCarBrandDetailByCodeId({ car_brand }),
  );
  // The record names the claimant: it stays out of the log.
  console.log('getCarBrandDetail:', reply.success, reply.code);
  if (!isInFront() || hasEndedSession(reply)) return;
  const carDetail = reply.success ? reply.data : undefined;
  NavigationService.gotoExploreGoodsList({ code, scannerType: ScanCode_Type_Car_Brand, carDetail });
}

const hasEndedSession = ({ success, code }: { success: boolean; code: number }) =>
  !success && code === ResultCode.Error_Code_Not_Login;

/** Goods, books and medicine: the general scanner looks them up first, unless it is the home tab's. */
const openFromLibrary: Opener = async (code, scannerType, host) => {
  const { request } = host;
  const library = objectKinds[scannerType]?.library;
  if (!request || request.home || !library) return openHub(code, scannerType, host);
  const entry = await withLoading(() => library.byCode(code));
  if (!entry || !host.isInFront()) return;
  if (!entry.name) {
    const isMedicine = scannerType === ScanCode_Type_Medicine;
    toast(isMedicine ? '商品库中暂无该商品，请去添加' : '无法识别此商品，请手动添加信息');
    NavigationService.gotoAddCommonGoodsInfo({ id: code, type: scannerType });
  } else if (request.invoice || request.health) host.confirm?.({ code, scannerType, entry });
  else NavigationService.gotoScannerForGoods({ code, scannerType, ...entry.details });
};

/** An opener for the codes whose end is a label, which the server resolves. */
const byLabel =
  <Data>(
    resolve: (request: { label_id: string }) => Promise<{ success: boolean; data: Data }>,
    open: (data: Data) => void,
  ): Opener =>
  async (code, _kind, host) => {
    const label_id = code.slice(code.lastIndexOf('/') + 1);
    const { success, data } = await withLoading(() => resolve({ label_id }));
    if (success && host.isInFront()) open(data);
  };

const getUserDetail = byLabel(
  (label) => new ServiceGenQRCode().callGetUserIdByCode(label),
  ({ user_id }) => NavigationService.gotoDetailedInformations({ userId: user_id }),
);

const getShopDetail = byLabel(
  (label) => new ServiceGenQRCode().callGetShopIdByCode(label),
  ({ shop_id }) => NavigationService.gotoSellerStore({ sellerId: shop_id }),
);

const notJoined: Record<number, string> = {
  [GroupJoinStatus.Refuse]: '群已满，无法加入',
  [GroupJoinStatus.NeedAuthorization]: '需要群主通过验证',
};

const getGroupDetail = byLabel(
  (label) => new ServiceGenQRCode().callGetGroupIdByCode(label),
  ({ status, group_id: groupId }) => {
    if (status === GroupJoinStatus.Pass) {
      toast('成功加入此群');
      const type = TIMDefines.SearchResponseType.Group;
      NavigationService.gotoChatInforSetting({ groupId, type, imGroupId: '' });
    } else if (notJoined[status]) {
      toast(notJoined[status]);
      NavigationService.goBack();
    }
  },
);

const webLogin: Opener = (requestUrl) => NavigationService.gotoWebLoginPage({ requestUrl });

/** By `ScanCodeType`. Any other kind is an unknown code. */
const openers: Record<number, Opener | undefined> = {
  [ScanCodeType.ScanCode_Type_Goods]: openFromLibrary,
  [ScanCodeType.ScanCode_Type_Books]: openFromLibrary,
  [ScanCode_Type_Medicine]: openFromLibrary,
  [ScanCode_Type_Car_Brand]: (code, _kind, host) => openPlate(code, code, host.isInFront),
  [ScanCodeType.ScanCode_Type_Shared_Bicycles]: openHub,
  [ScanCodeType.ScanCode_Type_Shared__AD]: openHub,
  [ScanCodeType.ScanCode_Type_Train]: openHub,
  [ScanCodeType.ScanCode_Type_OrderFood]: openHub,
  [ScanCodeType.ScanCode_Type_Website]: openAdvertisement,
  [ScanCodeType.ScanCode_Type_Wechat_Public]: (code, kind, { request }) =>
    openAdvertisement(code, request ? ScanCode_Type_Unknown : kind),
  [ScanCodeType.ScanCode_Type_UserCode]: getUserDetail,
  [ScanCodeType.ScanCode_Type_GroupChatCode]: getGroupDetail,
  [ScanCodeType.ScanCode_Type_ShopQRCode]: getShopDetail,
  [ScanCodeType.ScanCode_Type_LQManagementLogin]: webLogin,
  [ScanCodeType.ScanCode_Type_LQBusinessLogin]: webLogin,
  [ScanCodeType.ScanCode_Type_MoveCar]: (code, scannerType) =>
    NavigationService.gotoWebMoveCar({ code, scannerType }),
  [ScanCodeType.CommonType_LQFamily]: (code, scannerType) =>
    NavigationService.gotoFamilyDetail({ code, scannerType }),
};

/** Turns a code, read or typed, into the screen of what it stands for. */
export async function searchCode(code: string, host: ScanHost): Promise<void> {
  const { request } = host;
  if (code === '') {
    toast('请输入条码');
    return host.startScan();
  }
  if (request?.tag === ScanResultMode.DirectReturn) {
    request.callback(code);
    return NavigationService.goBack();
  }
  try {
    const resource_type = request ? request.scanSourceType : ScanSourceType.Explore;
    const reply = await new ServiceScanner().callGetScannerType({ code, resource_type });
    if (!host.isInFront() || hasEndedSession(reply)) return;
    if (!reply.success) {
      // Nobody has said that it is unknown, and a typed code need not be typed again.
      return showAlert('没能查询此条码', '是否重试？', [
        { text: '取消' },
        { text: '重试', onPress: () => void searchCode(code, host) },
      ]);
    }
    const kind = reply.code;
    if (request?.health && kind !== ScanCode_Type_Medicine) {
      toast('只能扫药品码，请重试');
      return host.startScan();
    }
    const open = openers[kind];
    if (open) await open(code, kind, host);
    else openAdvertisement(code, ScanCode_Type_Unknown);
  } catch (error) {
    host.startScan();
    showAlert('错误', String(error));
  }
}
