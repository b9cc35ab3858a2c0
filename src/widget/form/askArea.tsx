/*
 * Loads the list of Chinese areas on demand and lets the user pick province, city and district on
 * three wheels in a sheet. The state is one row position per wheel, and the rows of each wheel
 * follow from the positions to its left. Names become positions when the sheet opens, and
 * positions become names again on confirming.
 */
import { useState } from 'react';

import { toast } from '@/core/events';
import { askInSheet } from '../dialog/askInSheet';
import { ConfirmSheet } from '../dialog/Sheet';
import { Wheel, Wheels } from './Wheel';

export interface Area {
  province: string;
  /** Where a province governs places without a city between, this is the district, too. */
  city: string;
  district: string;
}

type Names = Record<string, string>;

interface AreaList {
  province_list: Names;
  city_list: Names;
  county_list: Names;
}

let isLoading = false;

/** Asks for province, city and district. The wheels open on the area given, else on Beijing. */
export async function askArea(start?: Partial<Area>): Promise<Area | undefined> {
  // A second call during loading ends at once with undefined, just like a cancelled sheet, so a
  // double tap doesn't open two.
  if (isLoading) return undefined;
  isLoading = true;
  // The list is long, and only whoever opens the sheet needs it.
  const areas = await import('@vant/area-data').then(
    ({ areaList }) => areaList,
    () => toast('地区加载失败，请稍后重试'),
  );
  // Reached after a failed load, too, because the second handler takes the rejection. If it stayed
  // true, later calls would all end above.
  isLoading = false;
  if (!areas) return undefined;
  return askInSheet<Area>((answer) => <AreaSheet {...{ areas, start, answer }} />);
}

/** A place's code begins with the digits of the place that it lies in. */
const within = (places: Names, digits = '') =>
  Object.entries(places)
    .filter(([code]) => code.startsWith(digits))
    .map(([code, name]) => ({ code, name }));

/**
 * A position not yet known counts as 0. Province code 330000 gives the digits 33 for its cities,
 * and city code 330100 gives 3301 for its districts.
 */
function wheelsOf(areas: AreaList, [province = 0, city = 0]: number[]) {
  const provinces = within(areas.province_list);
  const cities = within(areas.city_list, provinces[province]?.code.slice(0, 2));
  const districts = within(areas.county_list, cities[city]?.code.slice(0, 4));
  return [provinces, cities, districts].map((places) => places.map(({ name }) => name));
}

/**
 * Such entries only group districts that have no city above them.
 */
const isNoCity = (name: string) => name === '县' || name.includes('直辖');

/**
 * Goes from left to right, since the names of a level can be listed only once the positions before
 * it are found.
 */
function positionsOf(areas: AreaList, { province, city, district }: Partial<Area> = {}) {
  const positions: number[] = [];
  for (const [level, name] of [province, city, district].entries()) {
    const names = wheelsOf(areas, positions)[level] ?? [];
    // A shortened name matches as well: 浙江 finds 浙江省.
    const at = names.findIndex((one) => name && one.startsWith(name));
    // A city that isn't listed may be a district's name put there by `confirm`, so the grouping
    // entry is tried. Whatever is still not found opens on the first row.
    positions.push(Math.max(0, at < 0 && name ? names.findIndex(isNoCity) : at));
  }
  return positions;
}

interface AreaSheetProps {
  areas: AreaList;
  start?: Partial<Area>;
  answer: (area?: Area) => void;
}

function AreaSheet({ areas, start, answer }: AreaSheetProps) {
  const [positions, setPositions] = useState(() => positionsOf(areas, start));
  const wheels = wheelsOf(areas, positions);

  const confirm = () => {
    const [province = '', city = '', district = ''] = wheels.map(
      (names, level) => names[positions[level] ?? 0],
    );
    // With the city wheel on 县 and the district 城口县, both fields become 城口县.
    answer({ province, city: isNoCity(city) ? district : city, district });
  };

  return (
    <ConfirmSheet onCancel={() => answer()} onConfirm={confirm}>
      <Wheels>
        {['省份', '城市', '区县'].map((label, level) => (
          <Wheel
            key={label}
            label={label}
            rows={wheels[level] ?? []}
            index={positions[level] ?? 0}
            onChange={(at) =>
              setPositions(Object.assign(positions.slice(0, level), { [level]: at }))
            }
          />
        ))}
      </Wheels>
    </ConfirmSheet>
  );
}
