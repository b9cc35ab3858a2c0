/*
 * Ties `LogisticsSetting`, which is steered through a ref, to a `Shipping` value that the owner
 * holds. Effects push the place and the open state down through the handle, and the block's
 * callbacks come back as partial changes merged into the value.
 */
import { useEffect, useRef } from 'react';
import { useLatest } from '../useLatest';
import { askArea } from './askArea';
import { type LogisticsHandle, LogisticsSetting } from './LogisticsSetting';

export interface Shipping {
  isNeeded: boolean;
  isFree: boolean;
  /** Province, city and county that it is sent from. */
  place: string[];
}

interface ShippingRowsProps {
  value: Shipping;
  onChange: (shipping: Shipping) => void;
  notCanClose?: boolean;
}

/** `LogisticsSetting` as one field of a form, with its area picker. */
export function ShippingRows({ value, onChange, notCanClose }: ShippingRowsProps) {
  const block = useRef<LogisticsHandle>(null);
  const latest = useLatest({ value, onChange });
  // Reads the value when called, since the area picker may stay open while other parts change.
  const change = (part: Partial<Shipping>) =>
    latest.current.onChange({ ...latest.current.value, ...part });

  // Empty names drop out and leave no stray commas. Being a string, it reruns the effect only when
  // the names differ, not for every new array.
  const place = value.place.filter(Boolean).join(',');
  useEffect(() => block.current?.setPlaceDelivery(place), [place]);
  const isOpen = value.isNeeded || !!notCanClose;
  useEffect(() => block.current?.setIsNeedLogistics(isOpen), [isOpen]);

  const pickPlace = async () => {
    const [province, city, district] = value.place;
    const area = await askArea({ province, city, district });
    if (area) change({ place: [area.province, area.city, area.district] });
  };

  return (
    <LogisticsSetting
      ref={block}
      notCanClose={notCanClose}
      startsFree={value.isFree}
      needLogistics={(isNeeded) => change({ isNeeded })}
      isFreePackage={(isFree) => change({ isFree })}
      showAreaPicker={pickPlace}
    />
  );
}
