/*
 * Shows a scanned car from the route parameters, without a request of its own. Plate and
 * description are independent: either may be missing, and the text then says why there is no
 * description.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CarDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { PlateBadge } from './PlateBadge';

export default function CarDetails({ route }: ScreenProps<Partial<CarDetailsParam>>) {
  const { carDetails: car, carBrandNumber } = route.params;
  // Any one of the three fields is enough. With all of them empty the car counts as not yet
  // described, which reads differently from a car that could not be fetched at all.
  const isDescribed = car && (car.car_name || car.models || car.car_color);
  useHeader({ title: '车辆详情' });
  return (
    <ScrollView style={styles.page}>
      <View style={styles.box}>
        {carBrandNumber ? <PlateBadge plate={carBrandNumber} size={26} /> : null}
        {isDescribed ? (
          <>
            <ZText style={styles.make}>{`${car.car_name}  ${car.models}`}</ZText>
            <ZText style={styles.color}>{car.car_color}</ZText>
          </>
        ) : (
          <ZText style={styles.color}>{car ? '还没有人填写车辆信息' : '未能获取车辆信息'}</ZText>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.surface },
  box: {
    margin: 15,
    padding: 28,
    rowGap: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.line,
  },
  make: { ...TextStyles.heading, textAlign: 'center' },
  color: { ...TextStyles.body, textAlign: 'center', color: Colors.muted },
});
