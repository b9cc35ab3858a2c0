/*
 * Declares one client for each group of claim screens, all built from a few small helpers. `byId`,
 * `switched` and `whole` make request bodies, while `list` and `pictures` make entire calls
 * together with the shape of their answer. A client's calls go to the service named at its head,
 * unless a call names another as its last argument. Method names are repeated across clients, so
 * the service is what tells such calls apart.
 */
import { dataClient, post, postOnce } from '@/core/dataClient';
import { type Class, listOf } from '@/core/records';
import {
  ApplyCompanyItem,
  ApplyItem,
  CarCodeClaimInfo,
  ClaimAddressItem,
  ClaimCarCodeItem,
  ClaimCompanyItem,
  ClaimCustomItem,
  ClaimPetItem,
  ClaimPictures,
  CompanyAddressInfo,
  HomeAddressInfo,
  PetClaimInfo,
} from './records/claimRows';
import { RequestUpdateCarBrandInfo } from './ServiceCarBrand';
import { RequestUpdateAddressInfo } from './ServiceClaimAddress';
import { RequestClaimAddFamilylist, ResponseClaimFamilyListData } from './ServiceClaimFamily';

// The earlier clients of each kind of claim.

const byId = (id = '') => ({ id });
/**
 * Sends the wanted state along with the id, so repeating a call asks for the same state again.
 */
const switched = (id = '', deactivate = false) => ({ id, deactivate });

/**
 * Makes a body function for a record class: the caller's record is sent as it is. The default is
 * built anew on each call, so two calls without a record don't share one object.
 */
const whole =
  <Body extends object>(Record: Class<Body>) =>
  (record = new Record()) =>
    record;

/** The cursor is the present in words, then the last row's time as it came. */
const list = <Name extends string, Row extends object>(method: Name, Held: Class<Row>) =>
  post(method, (create_time: string | number = '') => ({ create_time })).giving(() => listOf(Held));

/**
 * The service has no default here, as the details come from a different service than the client's
 * own.
 */
const pictures = <Name extends string>(method: Name, service: string) =>
  post(method, byId, service).giving(() => new ClaimPictures());

/**
 * Homes and companies are added through the same server method, and only the record class differs.
 * Updates and details go to `serviceAddress` instead, so a change of the client's service name
 * leaves those two untouched.
 */
export class ClaimAddressApi extends dataClient('serviceClaimAddress', {
  callUpdateAddressInfo: postOnce(
    'UpdateAddressInfo',
    whole(RequestUpdateAddressInfo),
    'serviceAddress',
  ),
  callGetClaimAddressDetail: pictures('GetAddressDetail', 'serviceAddress'),
  callAddHomeInfo: postOnce('PoseAddClaimAddressInfo', whole(HomeAddressInfo)),
  callAddCompanyInfo: postOnce('PoseAddClaimAddressInfo', whole(CompanyAddressInfo)),
  callDeleteClaimItem: post('DeleteClaimAddress', byId),
  callClaimAddressList: list('GetClaimAddressList', ClaimAddressItem),
  callDeactivateClaimAddress: post('DeactivateClaimAddress', switched),
}) {}

/**
 * Home and code applications share one row class; companies have their own. Deleting takes the id
 * alone, whichever list the row came from.
 */
export class ApplyPageApi extends dataClient('serviceApplyPage', {
  callApplyHomeList: list('GetApplyHomeList', ApplyItem),
  callApplyCompanyList: list('GetApplyCompanyList', ApplyCompanyItem),
  callApplyCodeList: list('GetApplyCodeList', ApplyItem),
  callDeleteApplyItem: post('DeleteApplyItem', byId),
}) {}

/**
 * `callDeactivateClaimCarCode` sends no wanted state, unlike its namesakes for addresses and pets,
 * which use `switched`. A caller must therefore know the present state before calling.
 */
export class ClaimCarCodeApi extends dataClient('serviceClaimCarCode', {
  callDeleteClaimItem: post('DeleteClaimCarCode', byId),
  /** Turns the switch over. */
  callDeactivateClaimCarCode: post('DeactivateClaimCarCode', byId),
  callClaimCodeList: list('GetClaimCodeList', ClaimCarCodeItem),
  callAddCarCodeInfo: postOnce('PoseAddCarCodeInfo', whole(CarCodeClaimInfo)),
  callUpdateCarBrandInfo: post(
    'UpdateCarBrandInfo',
    whole(RequestUpdateCarBrandInfo),
    'serviceCarBrand',
  ),
  callGetClaimCarBrandDetail: pictures('GetClaimCarBrandDetail', 'serviceCarBrand'),
}) {}

/**
 * Gathers the lists of six kinds of claim under one service, with a single delete call for them
 * all. The row classes are those of the separate clients where these exist, so a change to a row
 * class reaches both.
 */
export class ClaimPageApi extends dataClient('serviceClaimPage', {
  callClaimAddressList: list('GetClaimAddressList', ClaimAddressItem),
  callClaimCodeList: list('GetClaimCodeList', ClaimCarCodeItem),
  callClaimFamilyList: list('GetClaimFamilyList', ResponseClaimFamilyListData),
  callClaimPetList: list('GetClaimPetList', ClaimPetItem),
  callClaimCustomList: list('GetClaimCustomList', ClaimCustomItem),
  callClaimCompanyList: list('GetClaimCompanyList', ClaimCompanyItem),
  callDeleteClaimItem: post('DeleteClaimItem', byId),
}) {}

/**
 * Adding and updating send the same record class but go to different services: a new pet to
 * `serviceClaimPet`, a changed one to `servicePet`.
 */
export class ClaimPetApi extends dataClient('serviceClaimPet', {
  callDeleteClaimItem: post('DeleteClaimPet', byId),
  callDeactivateClaimPet: post('DeactivateClaimPet', switched),
  callClaimPetList: list('GetClaimPetList', ClaimPetItem),
  callAddPetInfo: postOnce('PoseAddPetInfo', whole(PetClaimInfo)),
  callUpdatePetInfo: postOnce('UpdatePetInfo', whole(PetClaimInfo), 'servicePet'),
  callGetClaimPetDetail: pictures('GetPetInfo', 'servicePet'),
}) {}

/**
 * `callAddFamilyInfoOtherContact` takes its values by position and renames them for the server, so
 * `name` goes out as `other_contact_name`. Four of the five are strings: swapping two of them
 * compiles and sends wrong data. The id comes last, unlike in the other calls.
 */
export class ClaimFamilyApi extends dataClient('serviceClaimFamily', {
  callDeleteClaimItem: post('DeleteClaimFamily', byId),
  callClaimFamilyList: list('GetClaimFamilyList', ResponseClaimFamilyListData),
  callAddFamilyInfo: postOnce('PoseAddFamilyInfo', whole(RequestClaimAddFamilylist)),
  callAddFamilyInfoOtherContact: postOnce(
    'PoseAddFamilyInfoOtherContact',
    (name = '', phone = '', sex = 0, address = '', id = '') => ({
      other_contact_name: name,
      other_contact_phone: phone,
      other_contact_sex: sex,
      other_contact_address: address,
      id,
    }),
  ),
}) {}
