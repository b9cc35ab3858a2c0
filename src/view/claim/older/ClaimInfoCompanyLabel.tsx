import { useState } from 'react';
import type { ClaimLabelParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ClaimCompanyLabelApi, type ClaimLabelInfo } from '@/service/ClaimLabelApis';
import { ClaimAddressItem } from '@/service/records/claimRows';
import { askTime } from '@/widget/form/askTime';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { Tag } from '@/widget/Tag';
import { unfinished } from './ClaimList';
import { Fold } from './Fold';
import { LabelsHead } from './LabelsHead';
import { ActivityCard, AssociatesCard, ProofCertifiedCard, ProofReviewCard } from './labelCards';
import { ActivityPostForm, AssociatesForm, ProofUploadForm } from './labelForms';

/** By `is_authentication`. */
const proofStates = [
  { text: '未认证', tone: 'muted', Content: () => <ProofUploadForm onPress={unfinished} /> },
  { text: '认证中', tone: 'warning', Content: ProofReviewCard },
  { text: '已认证', tone: 'info', Content: ProofCertifiedCard },
] as const;

/** The labels of a claimed company. They can be taken away here, but none can be added. */
export default function ClaimInfoCompanyLabel({
  route,
}: ScreenProps<Partial<ClaimLabelParam<ClaimAddressItem>>>) {
  const { id, company_name, company_telephone, company_active } =
    route.params.data ?? new ClaimAddressItem();
  useHeader({ title: '认领信息' });
  const api = new ClaimCompanyLabelApi();
  const labels = useLoaded(() => api.callCompanyAddInfoLabel(id));

  /** Deleting and editing both bring the label's empty form back. */
  const clearing = (label: keyof ClaimLabelInfo, call: () => Promise<unknown>) => () =>
    submitOnce(() => succeeding(call()), {
      onSuccess: () => labels.setData((held) => ({ ...held, [label]: null })),
    });

  return (
    <LoadedPage of={labels} isGrey>
      {(infoData) => {
        const { associates, active_info, is_authentication } = infoData;
        const proof = proofStates[is_authentication];
        return (
          <>
            <LabelsHead
              title={company_name}
              details={[company_telephone, company_active]}
              picture="round"
            />
            <QuietHours />
            <Section>
              <Fold title="相关证明" badge={proof && <Tag text={proof.text} tone={proof.tone} />}>
                {proof && <proof.Content infoData={infoData} />}
              </Fold>
              <Fold title="关联人">
                {associates ? (
                  <AssociatesCard
                    associate={associates}
                    onDelete={clearing('associates', () =>
                      api.callCompanyDeleteAssociatesLabel(id),
                    )}
                    onEdit={clearing('associates', () => api.callCompanyEditAssociatesLabel(id))}
                  />
                ) : (
                  <AssociatesForm onPress={unfinished} />
                )}
              </Fold>
              <Fold title="信息发布">
                {active_info ? (
                  <ActivityCard
                    post={active_info}
                    onDelete={clearing('active_info', () => api.callCompanyDeleteInfoLabel(id))}
                    onEdit={clearing('active_info', () => api.callCompanyEditInfoLabel(id))}
                  />
                ) : (
                  <ActivityPostForm onPress={unfinished} />
                )}
              </Fold>
            </Section>
          </>
        );
      }}
    </LoadedPage>
  );
}

/** The span stays on the page. */
function QuietHours() {
  const [isOn, setIsOn] = useState(false);
  const [startTime, setStartTime] = useState('开始时间');
  const [endTime, setEndTime] = useState('结束时间');
  const picking = (keep: (time: string) => void) => async () => {
    const time = await askTime(14);
    if (time) keep(time);
  };
  return (
    <Section>
      <SwitchRow
        title="免扰时间段设定"
        tips={`${startTime}至${endTime}`}
        value={isOn}
        onValueChange={(value) => {
          setIsOn(value);
          unfinished();
        }}
      />
      {isOn && <Row title="从" value={startTime} onPress={picking(setStartTime)} />}
      {isOn && <Row title="至" value={endTime} onPress={picking(setEndTime)} />}
    </Section>
  );
}
