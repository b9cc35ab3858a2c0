/*
 * Lets a user pick province, city and district on three linked wheels and hands the names to
 * `onChoose`. The place lists are imported when the sheet's content mounts, and each wheel's rows
 * are filtered by the code of the place chosen on the wheel before it. The sheet's one piece of
 * state is a list of positions, from which the rows and the confirmed names are both worked out on
 * every render.
 */
import { useEffect, useState } from 'react';

import { toast } from '@/core/events';
import { BottomPopDialog } from '../dialog/BottomPopDialog';
import { ConfirmSheet } from '../dialog/Sheet';
import { Wheel, Wheels } from './Wheel';

interface Area {
  province: string;
  /** Where a province governs places without a city between, this is the district, too. */
  city: string;
  district: string;
}

interface AreaPickerProps {
  show: boolean;
  onClose: () => void;
  onChoose: (area: Area) => void;
}

type Names = Record<string, string>;

interface AreaList {
  province_list: Names;
  city_list: Names;
  county_list: Names;
}

/**
 * Stands in until the import is done, and for good if it fails: the wheels then have no rows and
 * confirming reports nothing.
 */
const nowhere: AreaList = { province_list: {}, city_list: {}, county_list: {} };

/** The list is long, and only whoever opens the sheet needs it. */
function useAreaList(): AreaList {
  const [areas, setAreas] = useState(nowhere);
  useEffect(() => {
    import('@vant/area-data').then(
      ({ areaList }) => setAreas(areaList),
      () => toast('地区加载失败，请稍后重试'),
    );
  }, []);
  return areas;
}

/** A place's code begins with the digits of the place that it lies in. */
const within = (places: Names, digits: string) =>
  Object.entries(places)
    .filter(([code]) => code.startsWith(digits))
    .map(([code, name]) => ({ code, name }));

/**
 * Lengths of the code prefixes: '440300' lies in the province whose code begins with '44', and its
 * districts begin with '4403'.
 */
const provinceDigits = 2;
const cityDigits = 4;
const isNoCity = (name: string) => name === '县' || name.includes('直辖');

/** Asks for province, city and district in a sheet. */
export function AreaPicker({ show, onClose, onChoose }: AreaPickerProps) {
  return (
    <BottomPopDialog
      showModal={show}
      pressDarkArea={onClose}
      renderItem={<AreaSheet onClose={onClose} onChoose={onChoose} />}
    />
  );
}

function AreaSheet({ onClose, onChoose }: Omit<AreaPickerProps, 'show'>) {
  const areas = useAreaList();
  // Positions in the filtered rows, not codes. One that is left out counts as 0, so choosing
  // province 2 stores [2] and puts city and district back to their first rows, as the old
  // positions would point into other lists.
  const [[province = 0, city = 0, district = 0], setChosen] = useState<number[]>([]);
  const provinces = within(areas.province_list, '');
  const cities = within(areas.city_list, provinces[province]?.code.slice(0, provinceDigits) ?? '');
  const districts = within(areas.county_list, cities[city]?.code.slice(0, cityDigits) ?? '');

  const confirm = () => {
    onClose();
    // A position without a row gives an empty name. Without a province the sheet has closed and
    // `onChoose` is not called. Under a city row named '县', the district's name is handed over as
    // the city too.
    const chosen = [provinces[province], cities[city], districts[district]];
    const [provinceName = '', cityName = '', districtName = ''] = chosen.map((one) => one?.name);
    if (!provinceName) return;
    onChoose({
      province: provinceName,
      city: isNoCity(cityName) ? districtName : cityName,
      district: districtName,
    });
  };

  const wheel = (
    label: string,
    places: { name: string }[],
    index: number,
    choose: (at: number) => number[],
  ) => (
    <Wheel
      label={label}
      rows={places.map(({ name }) => name)}
      index={index}
      onChange={(at) => setChosen(choose(at))}
    />
  );

  return (
    <ConfirmSheet onCancel={onClose} onConfirm={confirm}>
      <Wheels>
        {wheel('省份', provinces, province, (at) => [at])}
        {wheel('城市', cities, city, (at) => [province, at])}
        {wheel('区县', districts, district, (at) => [province, city, at])}
      </Wheels>
    </ConfirmSheet>
  );
}
