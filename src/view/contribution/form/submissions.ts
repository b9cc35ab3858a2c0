/*
 * Decides for each `ScanCodeType` when its form may be sent and turns the form into the request of
 * the right service. Kinds with a library share one path, `toLibrary`, which waits for the
 * pictures first; the others have an entry of their own in `shortForms`. `loadKnown` also asks
 * `submissionOf`, to learn whether a kind has a form at all.
 */
import { ScanCodeType } from '@/core/enumerations';
import { ServiceOrderMealCode } from '@/service/ServiceOrderMealCode';
import { ServiceShareBicycle } from '@/service/ServiceShareBicycle';
import { ServiceTrainCode } from '@/service/ServiceTrainCode';
import { ServiceWebsite } from '@/service/ServiceWebsite';
import { ServiceWechatPublic } from '@/service/ServiceWechatPublic';
import { failedStep, type Outcome } from '@/widget/form/submitOnce';
import { type Contribution, contentOf, finishUploads } from './contribution';
import { type LibraryKind, libraryKinds } from './libraryKinds';

/**
 * Both a choice shown to the user and the marker that `keyWordsOf` replaces.
 */
export const other = '其他';

interface Submission {
  /** What keeps the form from being sent. */
  refusal?: (form: Contribution) => string | false;
  /** The button wakes only once this holds. */
  isBegun?: (form: Contribution) => boolean;
  send: (code: string, form: Contribution) => Promise<Outcome>;
}

/**
 * Puts the user's own word in the place of `other`: "美食" and "其他" with the custom word "咖啡" give
 * "美食" and "咖啡". If the custom word is empty, the filter drops it and "美食" goes alone.
 */
const keyWordsOf = ({ selectedWebKeywords, customKeyword }: Contribution) =>
  selectedWebKeywords.map((word) => (word === other ? customKeyword : word)).filter(Boolean);

const shortForms: Record<number, Submission | undefined> = {
  [ScanCodeType.ScanCode_Type_Train]: {
    refusal: ({ train_number }) => !train_number && '请输入车次信息',
    isBegun: ({ train_number }) => train_number !== '',
    send: (code, { train_number, compartment_number, seat_number }) =>
      new ServiceTrainCode().callUpsertTrainCode({
        code,
        train_number,
        compartment_number,
        seat_number,
      }),
  },
  [ScanCodeType.ScanCode_Type_Shared_Bicycles]: {
    // With neither `refusal` nor `isBegun`, an empty brand is not held back here.
    send: (code, { brand }) =>
      new ServiceShareBicycle().callUpsertCustomShareBicycleData({ code, brand }),
  },
  [ScanCodeType.ScanCode_Type_Wechat_Public]: {
    isBegun: ({ accountName }) => accountName !== '',
    send: (code, { accountName: name }) =>
      new ServiceWechatPublic().callUpsertWechatPublicInfo({ code, name }),
  },
  [ScanCodeType.ScanCode_Type_Website]: {
    send: (code, form) =>
      new ServiceWebsite().callUpsertWebsiteInfo({
        code,
        name: form.name,
        website_type: form.website_type,
        key_words: keyWordsOf(form),
      }),
  },
  [ScanCodeType.ScanCode_Type_OrderFood]: {
    refusal: ({ shop_name }) => !shop_name && '请输入店铺名称',
    // An address alone wakes the button, but `refusal` still asks for the shop's name.
    isBegun: ({ shop_name, shop_address }) => shop_name !== '' || shop_address !== '',
    send: (code, form) =>
      new ServiceOrderMealCode().callUpsertStoreInfo({
        code,
        source_html: form.source_html,
        poi_id: form.poi_id,
        shop_name: form.shop_name,
        shop_address: form.shop_address,
        has_wifi: form.has_wifi,
        has_bath_room: form.has_bath_room,
        has_phone_order: form.has_phone_order,
      }),
  },
};

/**
 * Fits a library kind to the same interface as the short forms, so that callers need not tell them
 * apart.
 */
const toLibrary = (kind: LibraryKind): Submission => ({
  refusal: ({ name }) => !name && kind.whenNameless,
  async send(code, form) {
    // The user has not seen this one fail, and would take it to be published.
    if (!(await finishUploads(form))) return failedStep('图片上传失败');
    // Must come after the wait: `contentOf` leaves out pictures without a `fileId`, so an earlier
    // reading would miss those still uploading.
    const { name, ...rest } = contentOf(form);
    // The first picture becomes the cover; without pictures `cover_image` is undefined.
    return kind.send({ code, name, rest: { ...rest, cover_image: rest.image_ids[0] } });
  },
});

/** How the form of a `ScanCodeType` is sent; nothing for a kind without a form. */
export function submissionOf(type: number): Submission | undefined {
  const kind = libraryKinds[type];
  return kind ? toLibrary(kind) : shortForms[type];
}
