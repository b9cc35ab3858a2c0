/*
 * Shows a user who else has left a footprint at the same scanned thing, telling of each person's
 * place only what that person chose to show. A scan is recorded or looked up first, hidden and
 * blacklisted ones are then dropped from those at the same thing, and the rest become cards with a
 * coarsened address and distance. The first page of GetMeetInfo has to be fetched before the other
 * calls that take a code, because those refuse a user without a scan there.
 */
import { locationStatusRage, ServiceMeet } from '@/service/ServiceMeet';
import { Refusal } from '../refusal';
import { serve } from '../serve';
import { thingOf } from '../world/codeKinds';
import { slicePage } from '../world/paging';
import { type Person, people } from '../world/people';
import { distance, type Spot } from '../world/places';
import { blacklists } from '../world/relations';
import { type Scan, type ScanPlace, scans } from '../world/scans';
import { publicCard } from '../world/strangers';
import { things } from '../world/things';

type Range = { parts: (keyof ScanPlace)[]; grid: number };

const district: Range = { parts: ['city', 'district'], grid: 0.01 };

/** What others learn of a place. Distances go by a grid, in degrees, or they would give it away. */
const ranges: Record<number, Range | undefined> = {
  [locationStatusRage.default]: district,
  [locationStatusRage.province]: { parts: ['province'], grid: 1 },
  [locationStatusRage.city]: { parts: ['city'], grid: 0.2 },
  [locationStatusRage.district]: district,
  [locationStatusRage.street]: { parts: ['city', 'district', 'street'], grid: 0.002 },
};

/**
 * Both ends are snapped to the grid before measuring, so that small steps by the viewer cannot
 * narrow down where the other stands. With a grid of 0.01 a latitude of 31.2345 counts as 31.23.
 * The distance keeps one decimal: 1234 becomes 12 and then 1.2.
 */
function whereabouts(place: ScanPlace, seenFrom: Spot, range: Range | undefined) {
  // A status missing from the table gives neither address nor distance, so an unforeseen value
  // hides the place.
  if (!range) return {};
  const snap = (degrees: number) => Math.round(degrees / range.grid) * range.grid;
  const location = { lat: snap(place.latitude), lng: snap(place.longitude) };
  const from = { latitude: snap(seenFrom.latitude), longitude: snap(seenFrom.longitude) };
  return {
    current_address: range.parts.map((part) => place[part]).join(''),
    current_distance: Math.round(distance(from, { location }) / 100) / 10,
  };
}

function cardOf(scan: Scan, seenFrom: Spot) {
  const person = people.find(scan.personId);
  const range = ranges[person.profile.meet_show_status];
  return { meet_id: scan.id, ...publicCard(person), ...whereabouts(scan.place, seenFrom, range) };
}

function ownScan(user: Person, code: string): Scan {
  const scan = scans.find(user.id, things.byCode(code));
  if (!scan) throw new Refusal('您还没有在这里留下足迹');
  return scan;
}

const metBy = (own: Scan) =>
  scans
    .at(own.thing)
    .filter((scan) => scan !== own && !scan.isHidden)
    .filter((scan) => !blacklists.has(scan.personId, own.personId));

export default serve(ServiceMeet, {
  GetMeetInfo({ user, request: { code, skip_number, page_size, ...place } }) {
    // Only the first page records a scan; later ones look it up, so paging leaves no further
    // footprints. The list shifts by one for the own entry: skip_number 10 skips 9 of the others.
    const own = skip_number > 0 ? ownScan(user, code) : scans.record(user.id, thingOf(code), place);
    // The user's own entry is the first of the list.
    const page = slicePage(metBy(own), { skip_number: skip_number - 1, page_size });
    return {
      user_meet_id: own.id,
      surround_user_meet_id: page.map(({ id }) => id),
      title: own.thing.title,
      common_object_id: own.thing.id,
      detail_object_id: own.thing.detailId,
      is_closed: own.isHidden,
    };
  },

  GetUserMeetSimplePersonalInfo({ user, request: { current_meet_id, meet_ids, scan_text } }) {
    const own = ownScan(user, scan_text);
    if (own.id !== current_meet_id) throw new Refusal('您还没有在这里留下足迹');
    // Without ids the user gets their own card. Otherwise ids are sought among the visible scans
    // only, and a hidden one is left out silently.
    const wanted = meet_ids.length ? metBy(own).filter(({ id }) => meet_ids.includes(id)) : [own];
    return wanted.map((scan) => cardOf(scan, own.place));
  },

  ChangeViewStatus({ user, request }) {
    ownScan(user, request.code_id).isHidden = request.is_closed;
  },

  SetAddressShowStatus({ user, request: { show_status } }) {
    const isKnown = Object.values<number>(locationStatusRage).includes(show_status);
    if (!isKnown) throw new Refusal('请选择足迹显示范围');
    user.profile.meet_show_status = show_status;
  },
});
