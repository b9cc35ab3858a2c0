/*
 * Builds a page of three tabs, each a ClaimList of one kind of claim with its own service call and
 * row entry. Scrolling hands ClaimList's cursor to that call, and pressing a row raises an alert
 * that names the kind. The tab lists pass neither an add nor a remove handler, so their headers
 * get no add button and their rows offer no deletion.
 */
import { showAlert } from '@/platform/alert';
import {
  ApplyPageApi,
  ClaimAddressApi,
  ClaimCarCodeApi,
  ClaimPetApi,
} from '@/service/ClaimKindApis';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { ClaimList } from './ClaimList';
import { addressEntry, companyApplicationEntry, petEntry, plateEntry } from './rows';

/**
 * The loader ignores the isFirst flag that ClaimList passes second, as its first page comes from
 * the same call as the later ones.
 */
const AddressApplyList = () => (
  <ClaimList
    title="申领"
    load={(time) => new ClaimAddressApi().callClaimAddressList(time)}
    entry={addressEntry}
    onPress={() => showAlert('', '申领地址的二维码')}
  />
);

const PlateApplyList = () => (
  <ClaimList
    title="申领"
    load={(time) => new ClaimCarCodeApi().callClaimCodeList(time)}
    entry={plateEntry}
    onPress={() => showAlert('', '申领车牌的二维码')}
  />
);

const PetApplyList = () => (
  <ClaimList
    title="申领"
    load={(time) => new ClaimPetApi().callClaimPetList(time)}
    entry={petEntry}
    onPress={() => showAlert('', '申领宠物的二维码')}
  />
);

/** No tab holds it. */
export const CompanyApplyList = () => (
  <ClaimList
    title="申领(公司)"
    load={(time) => new ApplyPageApi().callApplyCompanyList(time)}
    entry={companyApplicationEntry}
    remove={(id) => new ApplyPageApi().callDeleteApplyItem(id)}
  />
);

const tabs = [
  { key: 'ClaimHome', label: '地址', content: <AddressApplyList /> },
  { key: 'ClaimCompany', label: '车牌', content: <PlateApplyList /> },
  { key: 'ClaimLicensePlate', label: '宠物', content: <PetApplyList /> },
];

/** The claims for which a code can be asked. */
export default function Apply() {
  return <TopTabs tabs={tabs} tabsSetHeader />;
}
