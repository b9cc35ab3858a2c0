/*
 * Shows the form of a thematic activity, with buttons that lead to separate screens for its
 * pictures and its text. The start time is the one input held in state here. It is filled from a
 * date dialog and shown in the `ChoiceRow`. The footer button moves on to the choice of the
 * release way without handing the input over.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDay } from '@/core/dateFormat';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { askDate } from '@/widget/form/askDate';
import { FormPage } from '@/widget/form/FormPage';
import { ChoiceRow, FormLine, FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { StepButtons } from './steps';

/**
 * Reached from `ChooseReleasePlace`, whose submit button opens this screen.
 */
export default function AddingThematicActivities() {
  useHeader({ title: '添加专题活动' });
  // The day as formatted text and not a `Date`. While it is empty, nothing has been chosen.
  const [startTime, setStartTime] = useState('');
  const pickStart = async () => {
    const date = await askDate({ maxDate: new Date() });
    // If the dialog ends without a date, the day chosen earlier stays.
    if (date) setStartTime(formatDay(date));
  };
  // Shared by both buttons. `as const` keeps `outline` and `small` as literal types, where a plain
  // object would widen them to `string`.
  const look = { kind: 'outline', size: 'small', style: styles.button } as const;
  return (
    <FormPage
      footer={<StepButtons name="下一步" onPress={NavigationService.gotoChooseReleaseWay} />}
    >
      <Section>
        <FormRow
          title="专题标题: "
          placeholder="请输入专题标题"
          hint="广告名称只是作为辨别多个广告条目只用，并不显示在广告中"
        />
        <ChoiceRow
          title="开始时间: "
          placeholder="请选择开始时间"
          value={startTime}
          onPress={pickStart}
        />
        <FormRow title="专题描述: " placeholder="请输入专题描述" />
        <FormLine
          title="图片上传: "
          hint="只能上传jpg/png格式文件，文件不能超过50kb，数量不能超过八张"
        >
          <Button
            {...look}
            name="选择图片上传"
            onPress={NavigationService.gotoThematicUploadImage}
          />
        </FormLine>
        <FormLine title="文案编辑: ">
          <Button {...look} name="编辑文案" onPress={NavigationService.gotoCopyWritingEdit} />
        </FormLine>
        <FormRow title="相关产品(选填): " placeholder="请输入专题描述" />
      </Section>
    </FormPage>
  );
}

/**
 * Keeps a button as wide as its text, since a column would stretch it by default.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
