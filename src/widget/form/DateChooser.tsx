import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { BottomPopDialog } from '../dialog/BottomPopDialog';
import { ConfirmSheet, Sheet } from '../dialog/Sheet';
import { ImageButton } from '../ImageButton';
import { useFollowed } from '../useFollowed';
import { type DateBounds, DateWheel, nearestDay } from './DateWheel';

interface DateChooserProps extends DateBounds {
  /** The day on which the wheels open. */
  date: Date;
  onDateChange: (date: Date) => void;
}

interface SheetProps extends DateChooserProps {
  close: () => void;
}

/** Reports the chosen day once, when it is confirmed. */
function ConfirmedDate({ date, onDateChange, close, ...bounds }: SheetProps) {
  const [chosen, setChosen] = useState(() => nearestDay(date, bounds));
  const confirm = () => {
    close();
    onDateChange(chosen);
  };
  return (
    <ConfirmSheet onCancel={close} onConfirm={confirm}>
      <DateWheel {...bounds} date={chosen} onDateChange={setChosen} />
    </ConfirmSheet>
  );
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
  return (
    <View>
      <ImageButton
        label="选择日期"
        source={{ uri: `${ImageRoots.MINE_ICON}calendar.png` }}
        style={styles.calendar}
        onPress={() => setShowPop(true)}
      />
      {Util.isIOSPlatform() ? (
        <DatePickerModal {...props} show={showPop} closeModal={close} />
      ) : (
        <BottomPopDialog
          showModal={showPop}
          pressDarkArea={close}
          renderItem={<ConfirmedDate {...props} close={close} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ calendar: { width: 30, height: 30 } });
