import { type Area, askArea } from './askArea';
import { ChoiceRow, type FormLineProps } from './FormRow';

interface RegionRowProps extends FormLineProps {
  value: Area;
  onChange: (area: Area) => void;
  placeholder?: string;
  /** Stands between the three names. */
  separator?: string;
}

/** A row of a form for province, city and district. */
export function RegionRow({ value, onChange, separator = ',', ...row }: RegionRowProps) {
  const { province, city, district } = value;
  const pick = async () => {
    const area = await askArea(value);
    if (area) onChange(area);
  };
  return (
    <ChoiceRow
      title="所在地区"
      placeholder="选择您所在的省/市/区"
      {...row}
      value={province && [province, city, district].join(separator)}
      onPress={pick}
    />
  );
}
