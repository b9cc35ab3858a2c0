import { dataClient, post } from '@/core/dataClient';

export interface Associate {
  associates_name: string;
  associates_account: string;
  /** 0: may manage the claim. */
  associates_jurisdiction: number;
}

export interface ActivityPost {
  active_title: string;
  active_phone: string;
  /** 0 men, 1 women, 2 anybody. */
  active_sex: number;
  active_explain: string;
  /** A picture's address. */
  active_img: string;
}

/** What an owner has attached to a claim. */
export class ClaimLabelInfo {
  associates: Associate | null = null;
  active_info: ActivityPost | null = null;
  /** The addresses of the proof under review, and of the certified one. */
  authentication: { authentication_img: string; authentication_ong_img: string } | null = null;
  /** 0 not certified, 1 under review, 2 certified. */
  is_authentication = 0;
}

const labels = () => new ClaimLabelInfo();

const byId = (id = '') => ({ id });

const timeSpan = (id = '', start_time = '', end_time = '') => ({ id, start_time, end_time });

const proof = (
  id = '',
  is_authentication = 0,
  authentication_type = 0,
  authentication_img = '',
) => ({ id, is_authentication, authentication_type, authentication_img });

const associate = (
  id = '',
  associates_name = '',
  associates_account = '',
  associates_jurisdiction = 0,
) => ({ id, associates_name, associates_account, associates_jurisdiction });

const activity = (
  id = '',
  active_title = '',
  active_phone = '',
  active_sex = 0,
  active_explain = '',
  active_img: string[] = [],
) => ({ id, active_title, active_phone, active_sex, active_explain, active_img });

/** Serves pets, too. A claim has one label of each kind: another takes its place. */
export class ClaimAddressLabelApi extends dataClient('serviceAddClaimInfoLabel', {
  callAddressAddInfoLabelTime: post('PoseAddClaimAddressInfoLabelTime', timeSpan),
  callAddressAddInfoLabelAuthentication: post('PoseAddClaimAddressInfoLabelAuthentication', proof),
  callAddressAddInfoLabelAssociates: post('PoseAddClaimAddressInfoLabelAssociates', associate),
  callAddressAddInfoLabelActive: post('PoseAddClaimAddressInfoLabelActive', activity),
  callAddressAddInfoLabel: post('GetAddClaimAddressInfoLabel', byId).giving(labels),
  callAddressDeleteAssociatesLabel: post('DeleteClaimAddressAssociatesLabel', byId),
  callAddressDeleteInfoLabel: post('DeleteClaimAddressInfoLabel', byId),
  callAddressEditAssociatesLabel: post('EditClaimAddressAssociatesLabel', byId),
  callAddressEditInfoLabel: post('EditClaimAddressInfoLabel', byId),
}) {}

export class ClaimCompanyLabelApi extends dataClient('serviceAddClaimInfoLabel', {
  callCompanyAddInfoLabelTime: post('PoseAddClaimCompanyInfoLabelTime', timeSpan),
  callCompanyAddInfoLabelAuthentication: post('PoseAddClaimCompanyInfoLabelAuthentication', proof),
  callCompanyAddInfoLabelAssociates: post('PoseAddClaimCompanyInfoLabelAssociates', associate),
  callCompanyAddInfoLabelActive: post('PoseAddClaimCompanyInfoLabelActive', activity),
  callCompanyAddInfoLabel: post('GetAddClaimCompanyInfoLabel', byId).giving(labels),
  callCompanyDeleteAssociatesLabel: post('DeleteClaimCompanyAssociatesLabel', byId),
  callCompanyDeleteInfoLabel: post('DeleteClaimCompanyInfoLabel', byId),
  callCompanyEditAssociatesLabel: post('EditClaimCompanyAssociatesLabel', byId),
  callCompanyEditInfoLabel: post('EditClaimCompanyInfoLabel', byId),
}) {}
