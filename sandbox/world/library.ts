import { DataSourceType, ScanCodeType } from '@/core/enumerations';
import type { Class } from '@/core/records';
import { ResponseCommonBooksDetailData } from '@/service/ServiceCommonBooks';
import { ResponseCommonGoodsDetailData } from '@/service/ServiceCommonGoods';
import { ResponseGetCommonMedicineData } from '@/service/ServiceCommonMedicine';
import { StoreData } from '@/service/ServiceOrderMealCode';
import { ShareBicycleData } from '@/service/ServiceShareBicycle';
import { ResponseTrainCodeDetailData } from '@/service/ServiceTrainCode';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { Answer } from '../serve';
import { ownKindOf, thingOf } from './codeKinds';
import { type Thing, things } from './things';

const { DataSourceType_NoData, DataSourceType_From_UserUpdate, DataSourceType_From_Common } =
  DataSourceType;

interface ShelfRules<Data> {
  /** The fields in which a record names its thing. */
  keys?: (thing: Thing) => Partial<Data>;
  title: (data: Data) => string;
  picture?: (data: Data) => string;
}

/** What is known of the things of one `ScanCodeType`. */
class Shelf<Data extends object> {
  private readonly records = new Map<Thing, Data>();

  constructor(
    readonly kind: number,
    private readonly Record: Class<Data>,
    private readonly rules: ShelfRules<Data>,
  ) {}

  /** An empty record for a thing that nobody knows. */
  of(thing: Thing | undefined): Data {
    const keys = thing && this.rules.keys?.(thing);
    return Object.assign(new this.Record(), thing && this.records.get(thing), keys);
  }

  /** The record as the look-ups answer it: with its `DataSourceType` as the reply's code. */
  answer(thing: Thing | undefined): Answer<Data> {
    const source = thing && this.records.has(thing) ? thing.source : DataSourceType_NoData;
    return new Answer(this.of(thing), source);
  }

  /** Keeps what somebody tells of a code. A code that nobody knew becomes one of this kind. */
  put(code: string, fields: Partial<Data>, source: number = DataSourceType_From_UserUpdate): Thing {
    const thing = thingOf(code);
    if (ownKindOf(code) !== undefined || (thing.title && thing.kind !== this.kind)) {
      throw new Refusal('该条码属于其他类型');
    }
    const data = Object.assign(this.of(thing), fields);
    this.records.set(thing, data);
    const { title, picture } = this.rules;
    const { kind } = this;
    return Object.assign(thing, {
      kind,
      source,
      title: title(data),
      picture: picture?.(data) ?? '',
    });
  }
}

class Car {
  car_brand = '';
  car_name = '';
  models = '';
  car_color = '';
  place = '';
}

class Named {
  name = '';
}

class Website extends Named {
  website_type = '';
  key_words: string[] = [];
}

const byName = { title: ({ name }: Named) => name };

/** What is known of scanned things: from the library's own stock, from outside, and from users. */
export const library = {
  goods: new Shelf(ScanCodeType.ScanCode_Type_Goods, ResponseCommonGoodsDetailData, {
    keys: ({ detailId, code }) => ({ id: detailId, code }),
    title: (goods) => goods.goods_name,
    picture: (goods) => goods.cover_image,
  }),
  books: new Shelf(ScanCodeType.ScanCode_Type_Books, ResponseCommonBooksDetailData, {
    keys: ({ detailId, code }) => ({ id: detailId, code }),
    title: (book) => book.goods_name,
    picture: (book) => book.image,
  }),
  medicines: new Shelf(ScanCodeType.ScanCode_Type_Medicine, ResponseGetCommonMedicineData, {
    keys: ({ detailId, code }) => ({ medicine_id: detailId, code_id: code }),
    title: (medicine) => medicine.goods_name,
    picture: (medicine) => medicine.image_id,
  }),
  cars: new Shelf(ScanCodeType.ScanCode_Type_Car_Brand, Car, {
    keys: ({ code }) => ({ car_brand: code }),
    title: (car) => car.car_brand,
  }),
  bicycles: new Shelf(ScanCodeType.ScanCode_Type_Shared_Bicycles, ShareBicycleData, {
    keys: ({ detailId, code }) => ({ share_bicycle_id: detailId, number: code.split('/').pop() }),
    title: (bicycle) => bicycle.brand,
  }),
  trains: new Shelf(ScanCodeType.ScanCode_Type_Train, ResponseTrainCodeDetailData, {
    keys: ({ detailId, code }) => ({ id: detailId, code }),
    title: (train) => train.trainNumber,
  }),
  meals: new Shelf(ScanCodeType.ScanCode_Type_OrderFood, StoreData, byName),
  advertisements: new Shelf(ScanCodeType.ScanCode_Type_Shared__AD, Named, byName),
  officialAccounts: new Shelf(ScanCodeType.ScanCode_Type_Wechat_Public, Named, byName),
  websites: new Shelf(ScanCodeType.ScanCode_Type_Website, Website, byName),
};

interface Stock {
  shelf: keyof typeof library;
  code: string;
}

addControls({
  /** Puts a thing into the library's own stock: `{ shelf: 'goods', code, goods_name, … }`. */
  stock: ({ shelf, code, ...fields }: Stock) =>
    library[shelf].put(code, fields, DataSourceType_From_Common),
  /** What the library knows of a code. */
  known: ({ shelf, code }: Stock) => library[shelf].of(things.byCode(code)),
});
