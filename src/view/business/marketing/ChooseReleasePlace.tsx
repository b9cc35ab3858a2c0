import { useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { CircleChoice } from '@/widget/form/CircleChoice';
import { FormPage } from '@/widget/form/FormPage';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** The first step of a new activity. No step hands its input on, and none creates the activity. */
export default function ChooseReleasePlace() {
  useHeader({ title: '选择发布位置' });
  const [place, setPlace] = useState(0);
  return (
    <FormPage action="下一步" onSubmit={NavigationService.gotoAddingThematicActivities}>
      <Section>
        <CircleChoice
          isList
          options={['权益保姆', '探索点餐吗']}
          value={place}
          onChange={setPlace}
        />
      </Section>
    </FormPage>
  );
}
