/*
 * Asks for the way of joining, the number of people and the way of signing up, all kept in one
 * `useForm` state. The footer button returns to the list of activities and passes none of these
 * values on.
 */
import { NavigationService } from '@/navigation/NavigationService';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { DropDown } from '@/widget/form/DropDown';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { StepButtons } from './steps';

/** How people take part in an activity. */
export default function ParticipationMode() {
  useHeader({ title: '参加方式' });
  // `mode` and `signWay` are indexes into the options of their inputs, so the form starts with
  // 自由参加 and 实名. Reordering the options would change what a stored index means. `number` is a
  // string because it is bound to a text input.
  const form = useForm({ mode: 0, number: '', signWay: 0 });
  return (
    <FormPage
      footer={<StepButtons name="提交" onPress={NavigationService.gotoThematicActivities} />}
    >
      <Section>
        <CircleChoice isList options={['自由参加', '报名参加']} {...form.field('mode')} />
      </Section>
      <Section>
        <FormRow title="人数: " placeholder="请输入活动参加人数" {...form.text('number')} />
        <FormLine title="方式: ">
          <DropDown label="方式" options={['实名', '手机']} {...form.field('signWay')} />
        </FormLine>
      </Section>
    </FormPage>
  );
}
