import { ImageRoots } from '@/core/config';
import { DataSourceType, ScanCodeType } from '@/core/enumerations';
import type { ScannedDetails } from '@/navigation/params';
import { DefaultImages, ImageUrl } from '@/service/ImageUrl';
import { type ResponseCommonBooksDetail, ServiceCommonBooks } from '@/service/ServiceCommonBooks';
import { type ResponseCommonGoodsDetail, ServiceCommonGoods } from '@/service/ServiceCommonGoods';
import {
  type ResponseGetCommonMedicine,
  ServiceCommonMedicine,
} from '@/service/ServiceCommonMedicine';

/** Goods, a book or a medicine as the library answers it, in the same words for all three. */
export interface LibraryEntry {
  /** The record's. */
  id: string;
  /** Empty when the library does not know the thing. */
  name: string;
  price: number;
  pictureId: string;
  /** The record under its kind's key, and its source: as the screens' parameters carry them. */
  details: ScannedDetails & { dataSourceType: number };
}

/** Answers nothing when the call has failed. */
type LookUp = (key: string) => Promise<LibraryEntry | undefined>;

export interface Library {
  byCode: LookUp;
  byId: LookUp;
  /** The addresses of the library's own pictures, and of those that users have added. */
  commonImage: (id: string) => string;
  userImage: (id: string) => string;
  defaultImage: string;
}

interface ObjectKind {
  label: string;
  icon?: string;
  /** For the kinds that have records with a name, a price and pictures. */
  library?: Library;
}

const entryOf = (
  {
    success,
    code,
    data,
  }: ResponseCommonGoodsDetail | ResponseCommonBooksDetail | ResponseGetCommonMedicine,
  id: string,
  pictureId: string,
  record: ScannedDetails,
): LibraryEntry | undefined => {
  const details = { ...record, dataSourceType: code };
  return success ? { id, name: data.goods_name, price: data.price, pictureId, details } : undefined;
};

const goods = (reply: ResponseCommonGoodsDetail) =>
  entryOf(reply, reply.data.id, reply.data.cover_image, { goodsDetail: reply.data });

const book = (reply: ResponseCommonBooksDetail) =>
  entryOf(reply, reply.data.id, reply.data.image, { BooksDetail: reply.data });

const medicine = (reply: ResponseGetCommonMedicine) =>
  entryOf(reply, reply.data.medicine_id, reply.data.image_id, { MedicineDetail: reply.data });

const icon = (name: string) => ImageRoots.EXPLORE_ICON + name;

/** The kinds of scanned things, by `ScanCodeType`. */
export const objectKinds: Record<number, ObjectKind | undefined> = {
  [ScanCodeType.ScanCode_Type_Goods]: {
    label: '商品',
    icon: icon('exploreGoodsName.png'),
    library: {
      byCode: (code) => new ServiceCommonGoods().callGetCommonGoodsInfoByCode({ code }).then(goods),
      byId: (id) => new ServiceCommonGoods().callGetCommonGoodsInfoById({ id }).then(goods),
      commonImage: ImageUrl.getCommonGoodsImage,
      userImage: ImageUrl.getUserUpdateGoodsImage,
      defaultImage: `${ImageRoots.MINE_ICON}defaultGoods.png`,
    },
  },
  [ScanCodeType.ScanCode_Type_Books]: {
    label: '书籍',
    icon: icon('book.png'),
    library: {
      byCode: (code) => new ServiceCommonBooks().callGetCommonBooksInfoByCode({ code }).then(book),
      byId: (id) => new ServiceCommonBooks().callGetCommonBooksInfoById({ id }).then(book),
      commonImage: ImageUrl.getCommonBooksImage,
      userImage: ImageUrl.getUserUpdateBooksImage,
      defaultImage: `${ImageRoots.MINE_ICON}defaultBooks.png`,
    },
  },
  [ScanCodeType.ScanCode_Type_Medicine]: {
    label: '药品',
    icon: icon('medicine.png'),
    library: {
      byCode: (code) =>
        new ServiceCommonMedicine().callGetCommonMedicineInfoByCode({ code }).then(medicine),
      byId: (id) =>
        new ServiceCommonMedicine().callGetCommonMedicineInfoById({ id }).then(medicine),
      commonImage: ImageUrl.getCommonMedicineImage,
      userImage: ImageUrl.getUserUpdateMedicineImage,
      defaultImage: `${ImageRoots.MINE_ICON}defaultMedicine.png`,
    },
  },
  [ScanCodeType.ScanCode_Type_Car_Brand]: { label: '车牌', icon: icon('carBrand.png') },
  [ScanCodeType.ScanCode_Type_Shared_Bicycles]: {
    label: '共享单车',
    icon: icon('shareBicycle.png'),
  },
  [ScanCodeType.ScanCode_Type_Train]: { label: '列车', icon: icon('train.png') },
  [ScanCodeType.ScanCode_Type_OrderFood]: { label: '点餐码', icon: icon('orderFood.png') },
  [ScanCodeType.ScanCode_Type_Shared__AD]: { label: '广告' },
  [ScanCodeType.ScanCode_Type_Website]: { label: '网址', icon: icon('website.png') },
  [ScanCodeType.ScanCode_Type_Wechat_Public]: { label: '公众号', icon: icon('WechatPublic.png') },
};

/** The address of a thing's picture: at the library, or with the users' when they told of it. */
export function objectPicture(
  kind: number,
  id: string,
  dataSourceType: number = DataSourceType.DataSourceType_From_Common,
): string {
  const library = objectKinds[kind]?.library;
  if (!library) return DefaultImages.defaultImgBtn;
  const isCommon = dataSourceType === DataSourceType.DataSourceType_From_Common;
  return (isCommon ? library.commonImage : library.userImage)(id);
}
