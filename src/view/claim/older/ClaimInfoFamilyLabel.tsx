/*
 * Draws a head, a foldable contact form and a few rows from texts written into the code. The
 * form's button and the 病例 row answer with an alert, and the 病史 switch is the only thing that
 * changes state.
 */
import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { FormPage } from '@/widget/form/FormPage';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { FoldRow } from './FoldRow';
import { LabelsHead } from './LabelsHead';
import { OtherContactForm } from './labelForms';

/** A sample of what a family member's labels look like. It talks to no server. */
export default function ClaimInfoFamilyLabel() {
  useHeader({ title: '认领信息' });
  // Held by this component alone, so the switch starts off again whenever the page is mounted
  // anew.
  const [medicalHistory, setMedicalHistory] = useState(false);
  return (
    <FormPage>
      <LabelsHead
        title="姓名: 林奶奶"
        details={['现居地: 上海市徐汇区幸福路8号', '家人联系方式: 13800000000']}
        picture="square"
      />
      <Section>
        <FoldRow title="其他联系人">
          <OtherContactForm onPress={() => showAlert('', '流程没有跑通')} />
        </FoldRow>
        <Row title="病例" onPress={() => showAlert('', '病例')} />
        <SwitchRow title="病史" value={medicalHistory} onValueChange={setMedicalHistory} />
        <Row title="急用药" value="硝酸甘油" />
      </Section>
    </FormPage>
  );
}
