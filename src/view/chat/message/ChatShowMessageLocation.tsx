import { Image, Pressable, StyleSheet } from 'react-native';
import { Endpoints, SdkConfig } from '@/core/config';
import { machine } from '@/core/machine';
import { NavigationService } from '@/navigation/NavigationService';
import type { ElemLocation } from '@/service/im/imRecords';
import { isOnMap } from '@/widget/map/isOnMap';
import { besideTail, type CellProps, squareSize } from './cell';

/** The address of a map with the place in its middle. */
function mapOf({ longitude, latitude }: ElemLocation): string {
  const { ak_ios, ak_android } = SdkConfig.BaiduMap;
  const key = machine.os === 'ios' ? ak_ios : ak_android;
  const size = 'scale=2&width=250&height=250&zoom=15';
  return `${Endpoints.mapApi}/staticimage?ak=${key}&${size}&center=${longitude},${latitude}`;
}

export function ChatShowMessageLocation({ data, longPress }: CellProps) {
  const location = data.location as ElemLocation;
  return (
    <Pressable
      role="button"
      accessibilityLabel={`位置 ${location.desc.slice(0, 100)}`}
      onPress={() => NavigationService.gotoLocationDetails({ data })}
      onLongPress={() => longPress(data)}
      style={({ pressed }) => [styles.square, pressed && styles.pressed]}
    >
      {isOnMap(location) ? <Image source={{ uri: mapOf(location) }} style={styles.map} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: {
    width: squareSize,
    height: squareSize,
    marginHorizontal: besideTail,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgb(240, 240, 240)',
  },
  pressed: { opacity: 0.8 },
  map: { width: '100%', height: '100%' },
});
