import { useRef, useState } from 'react';
import { View } from 'react-native';

import { findPlaces } from '@/service/session/findPlaces';
import { Button } from '@/widget/Button';
import { SuggestionRow } from '@/widget/form/SuggestionRow';

interface BranchShopPickerProps {
  /** The shops at first, one row each, and their places. */
  shopPOIName?: string[];
  POIId?: string[];
  isShowAddMore?: boolean;
  /** By row; empty for a row whose text is no place that was chosen. */
  onPOIChange: (ids: string[]) => void;
  onShopName?: (names: string[]) => void;
}

/** A shop and any number of its branches, each found by its name around the user. */
export function BranchShopPicker(props: BranchShopPickerProps) {
  const { shopPOIName = [''], POIId = [], isShowAddMore = true, onPOIChange, onShopName } = props;
  const [rows, setRows] = useState(() =>
    shopPOIName.map((name, key) => ({ key, name, uid: POIId[key] ?? '' })),
  );
  const nextKey = useRef(rows.length);

  const hold = (next: typeof rows) => {
    setRows(next);
    const isEmpty = next.length === 1 && !next[0]?.name;
    onPOIChange(isEmpty ? [] : next.map(({ uid }) => uid));
    onShopName?.(next.map(({ name }) => name));
  };

  const change = (key: number, name: string, uid = '') =>
    hold(
      name || rows.length === 1
        ? rows.map((row) => (row.key === key ? { key, name, uid } : row))
        : rows.filter((row) => row.key !== key),
    );

  return (
    <View>
      {rows.map(({ key, name }, at) => (
        <SuggestionRow
          key={key}
          title={at === 0 ? '店铺' : '分店'}
          placeholder="请输入店铺名称"
          value={name}
          onChangeText={(text) => change(key, text)}
          search={findPlaces}
          textOf={(place) => place.name}
          detailOf={(place) => place.address}
          onChoose={(place) => change(key, place.name, place.uid)}
        />
      ))}
      {isShowAddMore && rows.at(-1)?.uid ? (
        <Button
          kind="link"
          name={'+\u2002添加更多分店'}
          onPress={() => hold([...rows, { key: nextKey.current++, name: '', uid: '' }])}
        />
      ) : null}
    </View>
  );
}
