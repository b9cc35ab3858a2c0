/*
 * Records what a person scans and lists, annotates and deletes those scans. The scans themselves
 * live in the shared world, while remarks, resource types and linked friends are kept beside them
 * here. Handlers write these through note, and recordOf joins scan and notes into a row for both
 * lists.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { DataSourceType, ScanCodeType } from '@/core/enumerations';
import { ServiceUserRecordScanHistory } from '@/service/ServiceUserRecordScanHistory';
import { addControls } from '../control';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { claimedCars } from '../world/cars';
import { thingOf } from '../world/codeKinds';
import { slicePage } from '../world/paging';
import type { Person } from '../world/people';
import { relations } from '../world/relations';
import { type Scan, scans } from '../world/scans';
import { things } from '../world/things';

const { ScanCode_Type_Car_Brand } = ScanCodeType;

/** What a person has noted on a scan. It goes with the scan. */
interface Notes {
  remark?: string;
  /** The friend whose car it is. */
  friendId?: string;
  resourceType?: number;
}

/**
 * Keyed by the scan object itself, so deleting a scan needs no clean-up here: once nothing else
 * holds it, its notes can go too.
 */
const notes = new WeakMap<Scan, Notes>();
/**
 * Merges instead of replacing: after { resourceType: 2 }, noting { remark: 'x' } keeps both. The
 * later value of the same field wins.
 */
const note = (scan: Scan, more: Notes) => void notes.set(scan, { ...notes.get(scan), ...more });

function ownScan(user: Person, code: string): Scan {
  const scan = scans.find(user.id, things.byCode(code));
  if (!scan) throw new Refusal('足迹不存在');
  return scan;
}

function recordOf(scan: Scan) {
  const { thing } = scan;
  const { remark, resourceType } = notes.get(scan) ?? {};
  const isCar = thing.kind === ScanCode_Type_Car_Brand;
  // The plate is the code of a car, so other kinds of things are not looked up.
  const car = isCar ? claimedCars.byPlate(thing.code) : undefined;
  // A car titled '沪A12345' with the remark '老王' is named '沪A12345 老王', while another thing shows
  // the remark alone. Without a remark the title stands. The car counts as the person's own only
  // if its owner made the scan and it is certified.
  return {
    scan_record_id: scan.id,
    image_id: thing.picture,
    is_self: thing.source === DataSourceType.DataSourceType_From_UserUpdate,
    // A car stays known by its plate.
    name: isCar && remark ? `${thing.title} ${remark}` : remark || thing.title,
    code: thing.code,
    resource_type: resourceType,
    create_time: getFormatDateStr(scan.time),
    common_object_type: thing.kind,
    scan_address: scan.place.address,
    is_mine_authentication: car?.ownerId === scan.personId && car.isCertified,
  };
}

export default serve(ServiceUserRecordScanHistory, {
  SelectTimeDesc: ({ user, request }) => slicePage(scans.of(user.id), request).map(recordOf),

  SelectTimeDescByCommonType({ user, request }) {
    // Filtering comes before paging, so skipped and taken rows are counted within the kind.
    const ofKind = scans.of(user.id).filter(({ thing }) => thing.kind === request.common_type);
    return slicePage(ofKind, request).map(recordOf);
  },

  /** One that is gone already, as by another tab, counts as deleted. */
  DeleteById({ user, request }) {
    const scan = scans.byId(request.scan_record_id);
    // Somebody else's scan gets the same answer as one that does not exist.
    if (scan && scan.personId !== user.id) throw new Refusal('足迹不存在');
    scans.remove(request.scan_record_id);
  },

  InsertUserRecordScanAndLocation({ user, request }) {
    const { code, resource_type, latitude, longitude, province, city, street, address } = request;
    const place = { latitude, longitude, province, city, district: '', street, address };
    // Only the resource type is written, so a remark already noted on the same scan object stays.
    note(scans.record(user.id, thingOf(code), place), { resourceType: resource_type });
  },

  SetRemarkByCode({ user, request: { code, remark } }) {
    // The length is taken before trimming, so outer spaces count: 15 characters pass, 16 do not. A
    // remark of spaces is stored empty, which brings the title back in lists.
    if (remark.length > 15) throw new Refusal('最多15字');
    note(ownScan(user, code), { remark: remark.trim() });
  },

  SetCarBrandFriendRelation({ user, request: { common_car_brand, friend_id } }) {
    const scan = ownScan(user, common_car_brand);
    if (scan.thing.kind !== ScanCode_Type_Car_Brand) throw new Refusal('请输入正确的车牌号');
    if (!relations.areFriends(user.id, friend_id)) throw new Refusal('对方不是您的好友');
    note(scan, { friendId: friend_id });
  },
});

addControls({
  /** What has been noted on a scan, which `scan` answers the id of. */
  scanNotes({ id }: { id: string }) {
    const scan = scans.byId(id);
    return (scan && notes.get(scan)) ?? {};
  },
});
