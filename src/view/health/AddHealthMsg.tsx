/*
 * Edits blood type, medicine allergy and other allergies of a health file. Each render turns the
 * form's values into `changes`, named as in the record. That object goes two ways: to `keep`, so
 * that the step before can hand the entries back if the user returns to it, and to
 * `saveCaseReport` when the form is confirmed. The other allergies are a list of ticked words here
 * and are converted from and to the record's own form.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ScanResultMode } from '@/core/enumerations';
import { EventNames } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { AddHealthMsgParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { CaseReportInfo } from '@/service/ServiceCaseReport';
import { CheckBox } from '@/widget/form/CheckBox';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { allergiesOf, allergyChoices, getFoodAllergy } from './allergies';
import { bloodState, orNone, saveCaseReport } from './caseReports';

/** Blood type and allergies: the last step of a new health file, or their change in one. */
export default function AddHealthMsg({ route }: ScreenProps<Partial<AddHealthMsgParam>>) {
  const { data: report = new CaseReportInfo(), from, keep } = route.params;
  useHeader({ title: '健康档案' });
  // The choices depend on the stored history, and the same list is used below to write the ticked
  // words back.
  const choices = allergyChoices(report.food_allergy_history);
  const form = useForm({
    blood: report.patient_blood_type,
    medicineAllergy: orNone(report.medicine_allergy_history),
    ticked: allergiesOf(report.food_allergy_history),
  });
  const { blood, medicineAllergy, ticked } = form.values;

  const changes = {
    patient_blood_type: blood,
    medicine_allergy_history: medicineAllergy,
    food_allergy_history: getFoodAllergy(choices, ticked),
  };
  // Without a dependency list this runs after every render, so the opener holds the latest entries
  // however the user leaves. `keep` must therefore not make this screen render again, or the two
  // would loop; the step before only writes to a ref. An opener that passes no `keep` is skipped.
  useEffect(() => keep?.(changes));

  const confirm = () =>
    saveCaseReport(report, changes, { back: from, event: EventNames.guardianPageRefresh });

  const scan = (
    <ImageButton
      label="扫描药品"
      source={{ uri: `${ImageRoots.MINE_ICON}scan.png` }}
      style={styles.scan}
      onPress={() =>
        NavigationService.gotoQRcode({
          tag: ScanResultMode.DirectReturn,
          // The scanned text replaces what was typed and is not added to it.
          callback: (text) => form.set({ medicineAllergy: text }),
        })
      }
    />
  );

  const tickBox = (word: string) => {
    const isOn = ticked.includes(word);
    // Builds a new list and leaves the old one untouched. With `['a', 'b']` ticked, toggling `a`
    // gives `['b']`, and toggling `c` gives `['a', 'b', 'c']`.
    const toggle = () =>
      form.set({ ticked: isOn ? ticked.filter((other) => other !== word) : [...ticked, word] });
    return (
      <CheckBox key={word} text={word} isChoice={isOn} onValueChange={toggle} style={styles.chip}>
        <ZText style={[styles.square, isOn && styles.ticked]}>{isOn ? '✓' : ''}</ZText>
      </CheckBox>
    );
  };

  return (
    <FormPage action="确定" onSubmit={confirm}>
      <Section>
        <FormLine title={'血液类型\u2003'}>
          <DropDown label="血液类型" options={bloodState} {...form.field('blood')} />
        </FormLine>
        <FormRow
          title={'药物过敏\u2003'}
          placeholder="最多50个字"
          maxLength={50}
          limitText="不能超过50个字"
          right={scan}
          {...form.text('medicineAllergy')}
        />
        <FormLine title={'其它过敏\u2003'}>
          <View style={styles.chips}>{choices.map(tickBox)}</View>
        </FormLine>
      </Section>
    </FormPage>
  );
}

/**
 * A chip takes at least a quarter of the row, so no more than four stand side by side, and a long
 * word may take a whole row. In the square, 18 less a border of 1 above and below leaves the line
 * height of 16.
 */
const styles = StyleSheet.create({
  scan: { width: 24, height: 24 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 3 },
  chip: { minWidth: '25%', maxWidth: '100%', minHeight: 44, paddingRight: 6, columnGap: 5 },
  square: {
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.muted,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
    color: Colors.surface,
  },
  ticked: { borderColor: Colors.brand, backgroundColor: Colors.brand },
});
