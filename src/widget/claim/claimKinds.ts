/*
 * Brings addresses, cars, pets and family members into one common shape, so that a list can show,
 * delete and add claims without knowing their records. `claimed` fetches the raw rows page by
 * page, a `listed…` function turns each row into a `ListedClaim`, and `claimKinds` ties both to
 * the kind's title, colour, deletion and form. A failed load travels through as `undefined`, apart
 * from an empty list. Nothing is cached here: each `load` asks the server anew.
 */
import type { ImageSourcePropType } from 'react-native';
import { ScanCodeType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { ClaimDetailsPageParam, ReceiveAddress } from '@/navigation/params';
import { type ResponseCarBrandDetailData, ServiceCarBrand } from '@/service/ServiceCarBrand';
import { type FamilyCaseReportInfo, ServiceCaseReport } from '@/service/ServiceCaseReport';
import {
  ClaimAddressType,
  type ResponseGetClaimAddressDetailData,
  ServiceClaimAddress,
} from '@/service/ServiceClaimAddress';
import { type ResponseClaimPetListDataV1, ServiceClaimPet } from '@/service/ServiceClaimPet';
import type { Outcome } from '../form/submitOnce';
import { everyPage } from '../list/everyPage';
import { ExploreImages as pictures } from '../picture/ExploreImages';

/**
 * A tuple, so the order counts: picture first, then its caption.
 */
type Mark = [picture: ImageSourcePropType, text: string];

/** A claim of any kind, as the lists show it. */
export interface ListedClaim {
  id: string;
  /** Its record, under the name by which the details page knows it. */
  record: Omit<ClaimDetailsPageParam, 'claimType'>;
  /** Its line on the territory page, and whether that can head its card. */
  line: [main: string, second: string];
  canHead: boolean;
  picture: ImageSourcePropType;
  title: string;
  detail?: string;
  marks: Mark[];
  /** Where the chooser shows others. */
  chooserMarks?: Mark[];
  /** Where a parcel can be sent to it. */
  receiver?: ReceiveAddress;
}

export interface ClaimKind {
  /** `ScanCodeType` */
  type: number;
  title: string;
  color: string;
  /** Nothing when they could not be loaded. */
  load: () => Promise<ListedClaim[] | undefined>;
  /**
   * Takes the `id` of a `ListedClaim`, which each `listed…` function copies unchanged from the
   * server's record.
   */
  remove?: (id: string) => Promise<Outcome>;
  openForm?: () => void;
}

/** By `HomeIdentity`. */
const homeIdentities = ['户主', '租户'];

/**
 * Prepares both looks of an address, then spreads the one that fits into the result.
 */
function listedAddress(addressInfo: ResponseGetClaimAddressDetailData): ListedClaim {
  const { id, province, city, county, address } = addressInfo;
  // The number is the position in the list: 1 gives '租户'. A number outside the list, such as 2,
  // gives an empty text instead of `undefined`.
  const identity = homeIdentities[addressInfo.home_identity] ?? '';
  // An empty part still leaves its comma: 'A', '', 'C', 'D' become 'A,,C,D'.
  const place = [province, city, county, address].join(',');
  // `satisfies` makes the compiler read each pair as a `Mark` tuple; without it they would be
  // inferred as plain arrays and not fit `ListedClaim`.
  const home = {
    picture: pictures.claimaddress,
    title: place,
    marks: [
      [pictures.claimhouseOwner, identity],
      [pictures.claimhouseForRent, '出租'],
      [pictures.claimbusying, '免扰'],
      [pictures.claimactivity, '活动'],
    ] satisfies Mark[],
  };
  // A company is headed by its name, so the place moves to `detail`. A home has the place as its
  // title and no `detail` at all.
  const company = {
    picture: pictures.claimCompany,
    title: addressInfo.company_name,
    detail: place,
    marks: [
      [pictures.claimTax, '增值税'],
      [pictures.claimAuthentication, '认证'],
      [pictures.claimBusinessHour, '营业时间'],
      [pictures.claimRecruiting, '招聘'],
      [pictures.claimAdvertisement, '广告'],
    ] satisfies Mark[],
  };
  // The spread supplies `picture`, `title`, `marks` and, for a company, `detail`. Any type other
  // than company is shown as a home. `line` and `canHead` look only at the last part of the
  // address, while `receiver` keeps the four parts separate.
  return {
    id,
    record: { addressInfo },
    line: [address, identity],
    canHead: !!address,
    ...(addressInfo.address_type === ClaimAddressType.company ? company : home),
    receiver: {
      receiveName: addressInfo.nick_name,
      phone: addressInfo.phone,
      receiveProvince: province,
      receiveCity: city,
      receiveCounty: county,
      detailAddress: address,
    },
  };
}

/**
 * Sets no `receiver`, so a car offers no place to send a parcel to. The same `detail` text serves
 * the territory page and the list.
 */
function listedCar(carInfo: ResponseCarBrandDetailData): ListedClaim {
  const { id, car_brand } = carInfo;
  const detail = `${carInfo.models} ${carInfo.car_color}`;
  return {
    id,
    record: { carInfo },
    line: [car_brand, detail],
    canHead: !!id,
    picture: pictures.claimcarBrand,
    title: car_brand,
    detail,
    marks: [
      [pictures.claimbusying, '免扰'],
      [pictures.claimauthentication, '认证'],
    ],
  };
}

/**
 * The marks that pets and family members share. The `Mark` annotation keeps each a tuple when it
 * is put into their arrays.
 */
const photo: Mark = [pictures.claimphoto, '照片'];
const contacts: Mark = [pictures.claimcontactMan, '联系人'];
const archive: Mark = [pictures.claimarchive, '健康档案'];

/**
 * The colour appears in `detail` but not in the shorter `line`: a brown poodle of 3 years has
 * 'poodle 3岁' in `line` and 'poodle brown 3岁' in `detail`.
 */
function listedPet(petInfo: ResponseClaimPetListDataV1): ListedClaim {
  const { id, pet_name, pet_varieties, pet_color, pet_age } = petInfo;
  return {
    id,
    record: { petInfo },
    line: [pet_name, `${pet_varieties} ${pet_age}岁`],
    canHead: !!pet_name,
    picture: pictures.claimpet,
    title: pet_name,
    detail: `${pet_varieties} ${pet_color} ${pet_age}岁`,
    marks: [photo, contacts, archive, [pictures.claimsurgery, '绝育']],
  };
}

/**
 * A member's address is one text, so it goes whole into `detailAddress` and the three region
 * fields stay empty. This is the one kind with `chooserMarks`, which add the contacts mark to the
 * two of the list.
 */
function listedMember(familyInfo: FamilyCaseReportInfo): ListedClaim {
  const { id, name, phone_number } = familyInfo;
  return {
    id,
    record: { familyInfo },
    line: [name, phone_number],
    canHead: !!name,
    picture: pictures.claimfamily,
    title: name,
    detail: phone_number,
    marks: [photo, archive],
    chooserMarks: [photo, contacts, archive],
    receiver: {
      receiveName: name,
      phone: phone_number,
      receiveProvince: '',
      receiveCity: '',
      receiveCounty: '',
      detailAddress: familyInfo.address,
    },
  };
}

/**
 * Makes the position for the next request from the last row held, not from the smallest time, so
 * the rows must stay in the order in which they came. Rows with times 50 and 40 give 40; with no
 * rows yet it gives 0.
 */
const after = (held: { create_time: number }[]) => ({ create_time: held.at(-1)?.create_time ?? 0 });

/** All that the user has claimed, as the server keeps it. */
export const claimed = {
  // `held` is what earlier pages have brought; the callback runs once for each page and derives
  // its request from that alone.
  address: () =>
    everyPage<ResponseGetClaimAddressDetailData>((held) =>
      new ServiceClaimAddress().callGetAddressDetail(after(held)),
    ),
  car: () =>
    everyPage<ResponseCarBrandDetailData>((held) =>
      new ServiceCarBrand().callGetClaimCarBrandList(after(held)),
    ),
  pet: () =>
    everyPage<ResponseClaimPetListDataV1>((held) =>
      new ServiceClaimPet().callGetClaimPetList(after(held)),
    ),
  // This list goes on by count instead of time: with 20 rows held, the next request skips 20.
  family: () =>
    everyPage<FamilyCaseReportInfo>((held) =>
      new ServiceCaseReport().callGetFamilyCaseReportList({ skip_count: held.length }),
    ),
};

/** What can be claimed, in the order of the lists. */
export const claimKinds = {
  address: {
    type: ScanCodeType.ScanCode_Type_Address,
    title: '地址',
    color: '#FF5353',
    // The `?.` hands on the `undefined` of a failed load; an empty list still becomes an empty
    // list, so callers can tell the two apart.
    load: async () => (await claimed.address())?.map(listedAddress),
    // The parameter is named after the request's field, which lets the shorthand build the
    // request. Pets do likewise with `pet_id`; cars and family send plain `id`.
    remove: (address_id) => new ServiceClaimAddress().callDeleteClaimAddress({ address_id }),
    openForm: () => NavigationService.gotoClaimInfoHome(),
  },
  car: {
    type: ScanCodeType.ScanCode_Type_Car_Brand,
    title: '车牌',
    color: '#5E8AFF',
    load: async () => (await claimed.car())?.map(listedCar),
    remove: (id) => new ServiceCarBrand().callDeleteCarBrand({ id }),
    openForm: () => NavigationService.gotoClaimInfoCarCode({}),
  },
  pet: {
    type: ScanCodeType.ScanCode_Type_Pet,
    title: '宠物',
    color: '#FF8029',
    load: async () => (await claimed.pet())?.map(listedPet),
    remove: (pet_id) => new ServiceClaimPet().callDeleteClaimPet({ pet_id }),
    openForm: () => NavigationService.gotoClaimInfoPet(),
  },
  family: {
    type: ScanCodeType.ScanCode_Type_Family,
    title: '家人',
    color: '#4EE7C5',
    load: async () => (await claimed.family())?.map(listedMember),
    remove: (id) => new ServiceCaseReport().callDeleteCaseReport({ id }),
    openForm: () => NavigationService.gotoClaimInfoFamily(),
  },
} satisfies Record<string, ClaimKind>;

export const allKinds: ClaimKind[] = Object.values(claimKinds);

export const kindOf = (type = 0): ClaimKind =>
  allKinds.find((kind) => kind.type === type) ?? {
    type,
    title: '其他',
    color: 'black',
    // Resolves to an empty list rather than `undefined`, which would mean a failed load.
    load: async () => [],
  };

/** By `PetSex`. */
export const petSexes = ['公', '母'];

/** By `PetBreedState`. */
export const breedStates = ['配种期', '绝育'];
