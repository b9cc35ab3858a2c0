/*
 * Describes goods, books and medicine as data, so that the form's code needs no branch for each.
 * An entry is found by its `ScanCodeType`; through it `_autoFillInto` takes name, price, texts and
 * pictures out of the known details, and `contentOf` later gathers them under the request's names
 * for `send`. The `satisfies` clauses let the compiler check each `sent` against the request type,
 * while `from` and `unshown` are plain strings that it does not check.
 */
import { ScanCodeType } from '@/core/enumerations';
import type { BaseResponse } from '@/core/records';
import type { ScannedDetails } from '@/navigation/params';
import { type RequestUpsertBookInfo, ServiceCommonBooks } from '@/service/ServiceCommonBooks';
import { type RequestUpsertGoodInfo, ServiceCommonGoods } from '@/service/ServiceCommonGoods';
import {
  type RequestUpsertMedicineInfo,
  ServiceCommonMedicine,
} from '@/service/ServiceCommonMedicine';

/** A text of a sheet. `sent` is its name in the request, and in the known record unless `from` says. */
interface Field<Request = Record<string, string>> {
  /**
   * Also the key in the form's `texts` and in a saved draft: once renamed, a draft saved under the
   * old name no longer fills this field.
   */
  sent: keyof Request & string;
  /**
   * Used for a known record alone, since a draft is already keyed by `sent`. Known goods with
   * `enterprise_name` thus fill `company_name`, and a draft of them holds `company_name`.
   */
  from?: string;
  label: string;
  /** Left out: "请输入" and the label. */
  placeholder?: string;
  isLong?: boolean;
}

/**
 * The default accepts any field name, which lets `LibraryKind` hold the sheets of unlike requests.
 * The strict check is made where a table is written, with the request type as argument.
 */
export interface Sheet<Request = Record<string, string>> {
  line: string;
  fields: Field<Request>[];
}

/** The texts of one kind's sheets, by their names in its request. */
export type Texts = Record<string, string>;

/**
 * What `toLibrary` hands to `send`, not the form class of the same name. The name stands apart
 * from `rest` because each request has its own word for it.
 */
interface Contribution {
  code: string;
  name: string;
  /** The texts, the price and the pictures: these have the request's own names. */
  rest: { price: number; image_ids: string[]; cover_image?: string };
}

/** A kind of thing with a name, a price, pictures, and sheets for all else. */
export interface LibraryKind {
  /**
   * A text of the known record that is neither on a sheet nor in `unshown` is dropped by the
   * pre-fill, and so is missing from the request.
   */
  sheets: Sheet[];
  /** In the request but on no sheet: they go back as they came. */
  unshown: string[];
  /**
   * The refusal given when the form is sent with an empty name.
   */
  whenNameless: string;
  /**
   * Undefined when the details hold nothing of this kind: name, price, texts and pictures then
   * keep the defaults of an empty form.
   */
  known(details: ScannedDetails): { goods_name: string; price: number } | undefined;
  /**
   * File ids, asked for only after `known` has answered. Undefined counts as no pictures.
   */
  knownPictures(details: ScannedDetails): string[] | undefined;
  send(contribution: Contribution): Promise<BaseResponse>;
}

/**
 * The known record and the request name the company differently, hence the two `from`. A known
 * `place` or `unit` is sent back although no sheet shows it.
 */
const goods: LibraryKind = {
  sheets: [
    {
      line: '商品详细信息',
      fields: [
        { sent: 'size', label: '产品规格' },
        { sent: 'net_weight', label: '净含量' },
        { sent: 'quality_guarantee_period', label: '保质期' },
        { sent: 'health_standard', label: '卫生标准', placeholder: '请输入卫生标准号' },
        { sent: 'execute_standard', label: '执行标准', placeholder: '请输入执行标准号' },
        { sent: 'extend_info', label: '扩展信息', isLong: true },
      ],
    },
    {
      line: '商家信息',
      fields: [
        {
          sent: 'company_name',
          from: 'enterprise_name',
          label: '企业名称',
          placeholder: '请输入名称',
        },
        {
          sent: 'company_address',
          from: 'enterprise_address',
          label: '企业地址',
          placeholder: '请输入地址',
        },
        { sent: 'enterprise_zip_code', label: '企业邮编', placeholder: '请输入邮编' },
        { sent: 'enterprise_phone', label: '热线电话' },
        { sent: 'production_address', label: '生产单位' },
        { sent: 'hygiene_license', label: '许可证' },
      ],
    },
  ] satisfies Sheet<RequestUpsertGoodInfo>[],
  unshown: ['place', 'unit'],
  whenNameless: '请输入商品名称',
  known: ({ goodsDetail }) => goodsDetail,
  // The known goods alone call their pictures `goods_image_ids`; in the request they are
  // `image_ids`, as with the other kinds.
  knownPictures: ({ goodsDetail }) => goodsDetail?.goods_image_ids,
  // `rest` is spread first, so the code and the name win over a text that happened to have the
  // same key.
  send: ({ code, name, rest }) =>
    new ServiceCommonGoods().callUpsertGoodInfo({ ...rest, bar_code: code, goods_name: name }),
};

/**
 * Without any `from`: each text is looked up in the known record by the very name it has in the
 * request.
 */
const books: LibraryKind = {
  sheets: [
    {
      line: '书本信息',
      fields: [
        { sent: 'translate', label: '翻译' },
        { sent: 'publication_time', label: '出版时间' },
        { sent: 'book_abstract', label: '内容简介', isLong: true },
      ],
    },
    {
      line: '作者信息',
      fields: [
        { sent: 'author', label: '作者' },
        { sent: 'country', label: '国籍' },
        { sent: 'author_abstract', label: '作者简介', isLong: true },
      ],
    },
    {
      line: '出版社',
      fields: [
        { sent: 'publisher', label: '出版社' },
        { sent: 'publisher_address', label: '地址' },
        { sent: 'publisher_phone', label: '联系热线' },
      ],
    },
  ] satisfies Sheet<RequestUpsertBookInfo>[],
  unshown: [],
  whenNameless: '请输入书籍名称',
  known: ({ BooksDetail }) => BooksDetail,
  knownPictures: ({ BooksDetail }) => BooksDetail?.image_ids,
  send: ({ code, name, rest }) =>
    new ServiceCommonBooks().callUpsertBookInfo({ ...rest, code, book_name: name }),
};

/**
 * `element` goes back only if the known record holds it as a string; otherwise the request has no
 * such key.
 */
const medicine: LibraryKind = {
  sheets: [
    {
      line: '药品信息',
      fields: [
        { sent: 'specification', label: '规格' },
        { sent: 'orientation_symptom', label: '适应症状', isLong: true },
        { sent: 'usage', label: '用法用量', isLong: true },
        { sent: 'taboo', label: '禁忌', isLong: true },
        { sent: 'storage', label: '贮藏', placeholder: '请输入贮藏方法' },
        { sent: 'notice', label: '注意事项', isLong: true },
        { sent: 'untoward_effect', label: '不良反应', isLong: true },
        { sent: 'license_number', label: '批准文号' },
        { sent: 'category_name', label: '药品分类' },
      ],
    },
    {
      line: '生产信息',
      fields: [
        { sent: 'company_name', label: '生产厂家' },
        { sent: 'company_phone', label: '联系热线' },
        { sent: 'company_address', label: '地址' },
      ],
    },
  ] satisfies Sheet<RequestUpsertMedicineInfo>[],
  unshown: ['element'],
  whenNameless: '请输入药品名称',
  known: ({ MedicineDetail }) => MedicineDetail,
  knownPictures: ({ MedicineDetail }) => MedicineDetail?.image_ids,
  // Unlike the other two, this request also states the type of its code, which is fixed here and
  // not taken from the form.
  send: ({ code, name, rest }) =>
    new ServiceCommonMedicine().callUpsertMedicineInfo({
      ...rest,
      code,
      code_type: ScanCodeType.ScanCode_Type_Medicine,
      medicine_name: name,
    }),
};

/** By `ScanCodeType`. These tables drive the sheets, the pre-fill, the draft and the request. */
export const libraryKinds: Record<number, LibraryKind | undefined> = {
  [ScanCodeType.ScanCode_Type_Goods]: goods,
  [ScanCodeType.ScanCode_Type_Books]: books,
  [ScanCodeType.ScanCode_Type_Medicine]: medicine,
};
