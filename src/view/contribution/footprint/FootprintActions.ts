/*
 * Gives the footprint its tabs and carries out what a scanned row allows: finding its picture,
 * opening it, sending a remark and deleting it. The tab list doubles as the list of known kinds,
 * so a kind without a tab gets neither a picture nor a page. Changes go out through `submitOnce`.
 */
import { ImageRoots } from '@/core/config';
import { ScanCodeType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { ServiceCarBrand } from '@/service/ServiceCarBrand';
import {
  type ScanData,
  ServiceUserRecordScanHistory,
} from '@/service/ServiceUserRecordScanHistory';
import { submitOnce } from '@/widget/form/submitOnce';
import { listPicture } from '@/widget/thing/listPicture';
import { objectKinds } from '@/widget/thing/objectKinds';

export const LICENCE = ScanCodeType.ScanCode_Type_Car_Brand;

/** The tabs of the footprint. All but the first hold one `ScanCodeType`. */
export const footprintTabs = [
  { key: 'All', label: '全部' },
  { key: 'Goods', label: '商品', kind: ScanCodeType.ScanCode_Type_Goods },
  { key: 'Books', label: '书籍', kind: ScanCodeType.ScanCode_Type_Books },
  { key: 'Licence', label: '车牌', kind: LICENCE },
  { key: 'OrderFoods', label: '点餐', kind: ScanCodeType.ScanCode_Type_OrderFood },
  { key: 'Drug', label: '药品', kind: ScanCodeType.ScanCode_Type_Medicine },
  { key: 'Ads', label: '广告', kind: ScanCodeType.ScanCode_Type_Shared__AD },
  { key: 'Train', label: '列车', kind: ScanCodeType.ScanCode_Type_Train },
  { key: 'Bike', label: '共享单车', kind: ScanCodeType.ScanCode_Type_Shared_Bicycles },
];

/**
 * The first tab has no `kind` and so matches no number.
 */
const isKnown = (kind: number) => footprintTabs.some((tab) => tab.kind === kind);

/**
 * The values of `resource_type` that `goto` tells apart; with any other it opens nothing.
 */
const ResourceType = { meeting: 0, detail: 1 };

/** What can be done with a row of the footprint. */
export const FootprintActions = {
  getImage(row: ScanData, kind: number): string | undefined {
    const isOwnCar = kind === LICENCE && row.is_mine_authentication;
    if (isOwnCar) return `${ImageRoots.MINE_ICON}authentication_car.png`;
    return isKnown(kind) ? listPicture(kind, row) : undefined;
  },

  async goto({ code, resource_type }: ScanData, scannerType: number, isInFront: () => boolean) {
    // A plate opens nothing on a tap, whatever its resource type.
    if (!isKnown(scannerType) || scannerType === LICENCE) return;
    if (resource_type === ResourceType.meeting) {
      return NavigationService.gotoExploreGoodsList({ code, scannerType });
    }
    const library = objectKinds[scannerType]?.library;
    if (resource_type !== ResourceType.detail || !library) return;
    // After a failure the page asks again by itself.
    const entry = await library.byCode(code);
    // The user may have left during the wait, and must not be pulled to another page then. Without
    // an entry the page opens with just the code and the kind.
    if (isInFront())
      NavigationService.gotoScannerForGoods({ code, scannerType, ...entry?.details });
  },

  async commitComment(remark: string, { code }: ScanData) {
    const send = () => new ServiceUserRecordScanHistory().callSetRemarkByCode({ code, remark });
    if (await submitOnce(send, { failure: '修改失败请重试' })) toast('修改成功');
  },

  // The result goes back to the caller, which takes the row off the screen itself.
  deleteFootPrint({ scan_record_id }: ScanData) {
    const remove = () => new ServiceUserRecordScanHistory().callDeleteById({ scan_record_id });
    return submitOnce(remove, { failure: '删除失败！' });
  },

  /** As what the user has claimed a plate; nothing when they have not. */
  async getCarBrandInfo(plate: string) {
    const { data } = await new ServiceCarBrand().callGetClaimCarBrandList({});
    // An identity of 0 is a find too, so a caller has to compare with undefined and not test for
    // truth.
    return data.find(({ car_brand }) => car_brand === plate)?.identity;
  },
};
