/*
 * Shows a shared place as a square map picture, and a tap opens its details. The picture is
 * requested from the map service only if isOnMap accepts the place; otherwise the uri is empty and
 * the cell stays a plain square.
 */
import { Endpoints, SdkConfig } from '@/core/config';
import { machine } from '@/core/machine';
import { NavigationService } from '@/navigation/NavigationService';
import type { ElemLocation } from '@/service/im/imRecords';
import { isOnMap } from '@/widget/map/isOnMap';
import type { CellProps } from './cell';
import { SquareCell } from './SquareCell';

/** The address of a map with the place in its middle. */
function mapOf({ longitude, latitude }: ElemLocation): string {
  // The key depends on the system, with ak_android for whatever is not iOS. The centre is written
  // with the longitude first.
  const { ak_ios, ak_android } = SdkConfig.BaiduMap;
  const key = machine.os === 'ios' ? ak_ios : ak_android;
  const size = 'scale=2&width=250&height=250&zoom=15';
  return `${Endpoints.mapApi}/staticimage?ak=${key}&${size}&center=${longitude},${latitude}`;
}

export function ChatShowMessageLocation({ data, longPress }: CellProps) {
  const location = data.location as ElemLocation;
  return (
    <SquareCell
      label={`位置 ${location.desc.slice(0, 100)}`}
      uri={isOnMap(location) ? mapOf(location) : ''}
      onPress={() => NavigationService.gotoLocationDetails({ data })}
      onLongPress={() => longPress(data)}
    />
  );
}
