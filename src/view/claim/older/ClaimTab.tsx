/*
 * Builds the tabs of the user's address, plate and pet claims by giving ClaimList each kind's
 * calls, row entry and pages to open. Rows flow from a service call into ClaimList, and a press
 * hands the row itself to the label page as its data. Two kinds need more than a plain call:
 * addresses take their first page from another service, and plates read their state before it is
 * switched. The family, company and custom lists are built the same way and exported.
 */
import { useNavigation } from '@react-navigation/native';
import { ScanCodeType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { ClaimApi } from '@/service/ClaimApi';
import {
  ClaimAddressApi,
  ClaimCarCodeApi,
  ClaimFamilyApi,
  ClaimPageApi,
  ClaimPetApi,
} from '@/service/ClaimKindApis';
import type { ClaimCarCodeItem, ClaimRow } from '@/service/records/claimRows';
import { claimKinds } from '@/widget/claim/claimKinds';
import { everyPage } from '@/widget/list/everyPage';
import { TopTabs } from '@/widget/tabs/TopTabs';
import { ClaimList, now } from './ClaimList';
import { addressEntry, companyEntry, customEntry, familyEntry, petEntry, plateEntry } from './rows';

/** The server only turns a plate's switch over, so it is read first. */
async function deactivatePlate(id: string, isOff: boolean) {
  const api = new ClaimCarCodeApi();
  // Walks the pages as the list does, from the current time on to the create_time of the last
  // plate held. The least page length of 1 lets even a page with a single plate count as full.
  const plates = await everyPage<ClaimCarCodeItem & ClaimRow>(async (held) => {
    const data = await api.callClaimCodeList(held.at(-1)?.create_time ?? now());
    return { success: true, data };
  }, 1);
  // A plate that isn't found, or has no deactivate field, counts as switched on.
  const wasOff = !!plates?.find((plate) => plate.id === id)?.deactivate;
  // The call goes out only where the two states differ. A plate that is on and shall be off is
  // turned over; one that is already off is left alone, since the call would switch it on again.
  if (wasOff !== isOff) await api.callDeactivateClaimCarCode(id);
}

function ClaimTabAddressList() {
  const navigation = useNavigation();

  /** The first page holds claims of every kind, and is also shown as it came. */
  async function load(time: string | number, isFirst: boolean) {
    // Later pages hold addresses only and go by the time of the last row, which on the second page
    // comes from the mixed first one.
    if (!isFirst) return new ClaimAddressApi().callClaimAddressList(time);
    const claims = await new ClaimApi().callGetClaimList(0, ScanCodeType.ScanCode_Type_App_All);
    // It is also read again behind other screens.
    if (navigation.isFocused()) showAlert('', JSON.stringify(claims));
    // Returned whether or not the alert was raised, so the rows are the same in front and behind
    // other screens.
    return claims;
  }

  return (
    <ClaimList
      title="认领"
      add={claimKinds.address.openForm}
      load={load}
      entry={addressEntry}
      onPress={(data) => NavigationService.gotoClaimInfoAddressLabel({ data })}
      remove="unfinished"
      deactivate={(id, isOff) => new ClaimAddressApi().callDeactivateClaimAddress(id, isOff)}
    />
  );
}

/**
 * Its deactivate handler is deactivatePlate, as the plate service has no call that takes the
 * wanted state.
 */
const ClaimTabPlateList = () => (
  <ClaimList
    title="认领(车牌)"
    add={claimKinds.car.openForm}
    load={(time) => new ClaimCarCodeApi().callClaimCodeList(time)}
    entry={plateEntry}
    onPress={(data) => NavigationService.gotoClaimInfoCarCodeLabel({ data })}
    remove={(id) => new ClaimCarCodeApi().callDeleteClaimItem(id)}
    deactivate={deactivatePlate}
  />
);

const ClaimTabPetList = () => (
  <ClaimList
    title="认领(宠物)"
    add={claimKinds.pet.openForm}
    load={(time) => new ClaimPetApi().callClaimPetList(time)}
    entry={petEntry}
    onPress={(data) => NavigationService.gotoClaimInfoPetLabel({ data })}
    remove={(id) => new ClaimPetApi().callDeleteClaimItem(id)}
    deactivate={(id, isOff) => new ClaimPetApi().callDeactivateClaimPet(id, isOff)}
  />
);

// No tab holds the next three.

export const ClaimTabFamilyList = () => (
  <ClaimList
    load={(time) => new ClaimFamilyApi().callClaimFamilyList(time)}
    entry={familyEntry}
    remove={(id) => new ClaimFamilyApi().callDeleteClaimItem(id)}
  />
);

/**
 * Both the add button and a press on a row open the address form; the pressed row isn't used to
 * fill it by anything here.
 */
export const ClaimTabCompanyList = () => (
  <ClaimList
    title="认领列表(公司)"
    add={claimKinds.address.openForm}
    load={(time) => new ClaimPageApi().callClaimCompanyList(time)}
    entry={companyEntry}
    onPress={claimKinds.address.openForm}
    remove={(id) => new ClaimPageApi().callDeleteClaimItem(id)}
  />
);

/**
 * The row press is wrapped in an arrow so that the pressed row doesn't reach gotoCustomScene as an
 * argument.
 */
export const ClaimTabCustomList = () => (
  <ClaimList
    title="认领(自定义)"
    add={NavigationService.gotoCustomScene}
    load={(time) => new ClaimPageApi().callClaimCustomList(time)}
    entry={customEntry}
    onPress={() => NavigationService.gotoCustomScene()}
    remove={(id) => new ClaimPageApi().callDeleteClaimItem(id)}
  />
);

/**
 * The elements are made once for the module, so a new render of ClaimTab passes the same tabs and
 * contents on.
 */
const tabs = [
  { key: 'ClaimHome', label: '地址', content: <ClaimTabAddressList /> },
  { key: 'ClaimLicensePlate', label: '车牌', content: <ClaimTabPlateList /> },
  { key: 'ClaimPet', label: '宠物', content: <ClaimTabPetList /> },
];

/** The user's claims by the earlier services, a tab for each kind. */
export default function ClaimTab() {
  return <TopTabs tabs={tabs} tabsSetHeader />;
}
