/*
 * Lays out a health form from the shared form widgets: sex, height, birth month, blood type,
 * weight, history and an emergency phone number. The page gets no submit action and the text rows
 * no value or change handler. The only state here is the choice inside each drop-down, which its
 * parent cannot read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { twoDigits } from '@/core/dateFormat';
import { showAlert } from '@/platform/alert';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { RadioButtonGroup } from '@/widget/form/RadioButtonGroup';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const years = ['2018', '2017', '2016', '2015'];
/**
 * The index starts at 0, so one is added: 0 becomes month 1 and 11 becomes month 12.
 */
const months = Array.from({ length: 12 }, (_, at) => twoDigits(at + 1));

/**
 * Serves both as the suffix of a text row, such as cm or kg, and as the word after a drop-down.
 */
const unit = (text: string) => <ZText style={TextStyles.body}>{text}</ZText>;

/** A sketch of a form about the user's health. It keeps and sends nothing. */
export default function PersonalHealth() {
  return (
    <FormPage>
      <Section>
        <FormLine title="性别">
          <RadioButtonGroup
            radioButtonTexts={['男', '女']}
            radioChoiceImage={`${ImageRoots.BARGAIN_ICON}selected.png`}
            radioUnChoiceImage={`${ImageRoots.BARGAIN_ICON}normal.png`}
            containerViewStyle={styles.line}
            tagViewStyle={styles.choice}
            imageStyle={styles.mark}
          />
        </FormLine>
        <FormRow title="身高" placeholder="输入身高" maxLength={3} right={unit('cm')} />
        <FormLine title="出生年月">
          <View style={styles.line}>
            <Pick name="年" options={years} />
            <Pick name="月" options={months} />
          </View>
        </FormLine>
        <FormRow title="血型" placeholder="输入血型" maxLength={2} />
        <FormRow title="体重" placeholder="输入体重" maxLength={3} right={unit('kg')} />
        <Row title="病史" />
        <Told title="最近服用药物" picture={`${ImageRoots.MINE_ICON}scan.png`} />
        <Told title="添加病例" picture={`${ImageRoots.EXPLORE_ICON}cameraIcon.png`} />
        <FormRow title="紧急联系人" placeholder="输入手机号" maxLength={11} />
      </Section>
    </FormPage>
  );
}

/**
 * The state is a position in the options, not the text. Starting at 0 it shows 2018 for the year
 * and the first month for the month. Each use has its own state, so changing the year leaves the
 * month alone.
 */
function Pick({ name, options }: { name: string; options: string[] }) {
  const [value, setValue] = useState(0);
  return (
    <>
      <View style={styles.pick}>
        <DropDown label={name} options={options} value={value} onChange={setValue} />
      </View>
      {unit(name)}
    </>
  );
}

/**
 * A press opens an alert that repeats the title; the picture stands where other rows have their
 * arrow.
 */
const Told = ({ title, picture }: { title: string; picture: string }) => (
  <Row title={title} arrow={picture} onPress={() => showAlert(title)} />
);

/**
 * Both drop-downs grow equally and share the width that their unit words leave.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  choice: { flexDirection: 'row', alignItems: 'center', marginRight: 12, columnGap: 2 },
  mark: { width: 40, height: 40, marginVertical: 5 },
  pick: { flex: 1 },
});
