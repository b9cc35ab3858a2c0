/*
 * Shows a dialog with a column of hours beside a column of minutes. Pressing an entry only changes
 * the held hour or minute and the heading made from them. The caller hears nothing until the
 * button is pressed, so closing the dialog in another way leaves its time alone.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/widget/Button';
import { ModalBase, type ModalProps } from '@/widget/dialog/ModalBase';
import { hours, minutes } from '@/widget/form/clockRows';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface HourMinutePickerProps extends ModalProps {
  /** Told the time as `08:30`. */
  onChoose: (time: string) => void;
}

/** Asks for a time of day. It begins at midnight and keeps what was last chosen in it. */
export function HourMinutePicker({ onChoose, ...modal }: HourMinutePickerProps) {
  const { width } = useWindowDimensions();
  // Both parts are kept as text, which preserves leading zeros: "08" and "30" make "08:30".
  // Numbers would give "8:30".
  const [hour, setHour] = useState('00');
  const [minute, setMinute] = useState('00');
  const time = `${hour}:${minute}`;
  return (
    <ModalBase
      {...modal}
      renderContent={({ dismiss }) => (
        <View style={[styles.box, { width: width * 0.6 }]}>
          <View style={styles.top}>
            <ZText style={TextStyles.heading}>{time}</ZText>
            <Button
              name="选择"
              size="small"
              onPress={() => {
                // The time is handed over before the dialog closes.
                onChoose(time);
                dismiss();
              }}
            />
          </View>
          <View style={styles.columns}>
            <Column unit="时" entries={hours} held={hour} onPress={setHour} />
            <Column unit="分" entries={minutes} held={minute} onPress={setMinute} />
          </View>
        </View>
      )}
    />
  );
}

interface ColumnProps {
  unit: string;
  /**
   * Each entry is also its row's React key, so none may occur twice in a column.
   */
  entries: string[];
  held: string;
  onPress: (entry: string) => void;
}

/**
 * Has no state of its own: `held` decides which entry is tinted and announced as checked. The unit
 * is added to the spoken label only, as in "08时", while the row shows "08".
 */
const Column = ({ unit, entries, held, onPress }: ColumnProps) => (
  <ScrollView role="radiogroup" style={styles.column}>
    {entries.map((entry) => (
      <Pressable
        key={entry}
        role="radio"
        aria-checked={entry === held}
        accessibilityLabel={entry + unit}
        style={[styles.entry, entry === held && styles.held]}
        onPress={() => onPress(entry)}
      >
        <ZText style={TextStyles.body}>{entry}</ZText>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * The box is 260 high and its top bar 54, which leaves 206 for the columns. At 44 an entry,
 * between four and five are visible and the rest are scrolled to.
 */
const styles = StyleSheet.create({
  box: { height: 260, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.surface },
  top: {
    height: 54,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
  entry: { height: 44, alignItems: 'center', justifyContent: 'center' },
  held: { backgroundColor: Colors.brandTint },
});
