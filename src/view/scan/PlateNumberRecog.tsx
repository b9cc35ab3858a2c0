/*
 * Shows a camera view that reads plates and handles each result in onRead. A read without a number
 * raises an alert; otherwise the tag decides between handing the number to the opener and passing
 * it to openPlate.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { PlateRecogResultMode } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import type { ParamsForPlateNumberRecog } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { PlateNumberRecogView, type PlateRead } from '@/widget/camera/PlateNumberRecogView';
import { useHeader } from '@/widget/page/useHeader';
import { useSingleTap } from '@/widget/useSingleTap';
import { openPlate } from './scanDispatch';

const noCallback = () => console.error('ParamsForPlateNumberRecog callback 未赋值');

/** Reads a car's plate, for its opener or to open the car's page. */
export default function PlateNumberRecog({ route }: ScreenProps<ParamsForPlateNumberRecog>) {
  const { tag, callback = noCallback } = route.params;
  const navigation = useNavigation();
  const [enabled, setEnabled] = useState(true);
  // A read during a look-up would open a second page.
  const oneAtATime = useSingleTap();
  useHeader({ title: '车牌识别' });

  const onRead = ({ data: { number } }: PlateRead) =>
    oneAtATime(() => {
      if (!number) return showAlert('识别错误');
      if (tag !== PlateRecogResultMode.DirectReturn) {
        // Focus is passed as a function, so it is tested when openPlate calls it and not at the
        // moment of the read.
        return openPlate(number, number.toUpperCase().trim(), () => navigation.isFocused());
      }
      // Switches reading off before leaving, as the view may stay mounted while the screen goes.
      // The opener gets the number as it was read, neither trimmed nor in upper case.
      setEnabled(false);
      NavigationService.goBack();
      callback(number);
    });

  return (
    <PlateNumberRecogView style={{ flex: 1 }} enabled={enabled} onPlateIDMessageRead={onRead} />
  );
}
