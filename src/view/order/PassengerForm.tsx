/*
 * Edits the details of one passenger without keeping any state: it shows what it is given and
 * reports each edit as a partial record that names just the field touched. The owner has to merge
 * that into its passenger and pass the result back, or the edit does not show. Text fields pass
 * through unchanged, while sex and birthday are converted between the stored value and what their
 * widgets use.
 */
import { StyleSheet } from 'react-native';

import { ImageRoots } from '@/core/config';
import { formatDay } from '@/core/dateFormat';
import { Util } from '@/core/Util';
import type { FlightInfo } from '@/service/records/Order';
import { DateChooser } from '@/widget/form/DateChooser';
import { FormLine, FormRow, TitleWidth } from '@/widget/form/FormRow';
import { RadioTypePictureList } from '@/widget/form/RadioTypePictureList';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export type Passenger = Omit<FlightInfo, 'start_time'>;

/**
 * The order carries meaning: the stored sex is the position plus one, so 男 is 1 and 女 is 2.
 * Swapping the two would change what saved passengers mean.
 */
const sexes = ['男', '女'].map((title) => ({
  title,
  image: `${ImageRoots.MINE_ICON}unchoice.png`,
  image2: `${ImageRoots.MINE_ICON}choice.png`,
}));

interface PassengerFormProps {
  title?: string;
  passenger: Passenger;
  onChange: (changes: Partial<Passenger>) => void;
}

export function PassengerForm({ title, passenger, onChange }: PassengerFormProps) {
  // A sex of 2 selects position 1, and a press on position 0 reports 1. A sex of 0 gives -1, which
  // is no position in the list. Without a birthday the chooser starts from today, but the row
  // still reads 请选择 and nothing is reported until a date is chosen.
  const { birthday, sex } = passenger;
  const text = (field: 'name' | 'passport' | 'country') => ({
    value: passenger[field],
    // The field's name becomes the key, so typing in the country row reports { country: value }
    // and leaves the rest alone.
    onChangeText: (value: string) => onChange({ [field]: value }),
  });
  return (
    <TitleWidth value={80}>
      <Section title={title}>
        <FormRow title="乘机人姓名" placeholder="请如实填写乘机人姓名" {...text('name')} />
        <FormRow title="证件号码" placeholder="证件号码" {...text('passport')} />
        <FormLine title="性别">
          <RadioTypePictureList
            data={sexes}
            selectIndex={sex - 1}
            onPress={(index) => onChange({ sex: index + 1 })}
            style={styles.sexes}
            conTainStyle={styles.sex}
            textStyle={styles.value}
          />
        </FormLine>
        <FormRow title="国籍" placeholder="国籍" {...text('country')} />
        <FormLine
          title="出生日期: "
          right={
            <DateChooser
              date={birthday ? Util.getDate(birthday) : new Date()}
              maxDate={new Date()}
              onDateChange={(date) => onChange({ birthday: formatDay(date) })}
            />
          }
        >
          <ZText style={[styles.value, !birthday && styles.unset]}>{birthday || '请选择'}</ZText>
        </FormLine>
      </Section>
    </TitleWidth>
  );
}

const styles = StyleSheet.create({
  sexes: { flexDirection: 'row' },
  sex: { width: 76 },
  value: { ...TextStyles.body, fontSize: 16 },
  unset: { color: Colors.muted },
});
