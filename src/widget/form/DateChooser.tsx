import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { BottomPopDialog } from '../dialog/BottomPopDialog';
import { Sheet } from '../dialog/Sheet';
import { ImageButton } from '../ImageButton';
import { useFollowed } from '../useFollowed';
import { askDate } from './askDate';
import { type DateBounds, DateWheel, nearestDay } from './DateWheel';

interface DateChooserProps extends DateBounds {
  /** The day on which the wheels open. */
  date: Date;
  onDateChange: (date: Date) => void;
}

interface DatePickerModalProps extends DateChooserProps {
  show: boolean;
  closeModal: (show: false) => void;
}

/** Reports every turn of the wheels at once; a tap beside them closes. */
export function DatePickerModal({
  show,
  closeModal,
  date,
  onDateChange,
  ...bounds
}: DatePickerModalProps) {
  const [chosen, setChosen] = useFollowed(date);
  const change = (next: Date) => {
    setChosen(next);
    onDateChange(next);
  };
  return (
    <BottomPopDialog
      showModal={show}
      pressDarkArea={() => closeModal(false)}
      renderItem={
        <Sheet>
          <DateWheel {...bounds} date={nearestDay(chosen, bounds)} onDateChange={change} />
        </Sheet>
      }
    />
  );
}

/** A calendar that opens the choice of a day, in the way of the phone it runs on. */
export function DateChooser(props: DateChooserProps) {
  const [showPop, setShowPop] = useState(false);
  const close = () => setShowPop(false);
  const open = async () => {
    if (Util.isIOSPlatform()) return setShowPop(true);
    const date = await askDate(props);
    if (date) props.onDateChange(date);
  };
  return (
    <View>
      <ImageButton
        label="选择日期"
        source={{ uri: `${ImageRoots.MINE_ICON}calendar.png` }}
        style={styles.calendar}
        onPress={open}
      />
      <DatePickerModal {...props} show={showPop} closeModal={close} />
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { width: 30, height: 30 } });
