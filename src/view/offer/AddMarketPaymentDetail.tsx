import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EventNames, toast } from '@/core/events';
import { yuan } from '@/core/money';
import { concessionText, kindText } from '@/core/offerTerms';
import { Button } from '@/widget/Button';
import { submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZText } from '@/widget/ZText';
import { AddMarketPaymentDialog } from './AddMarketPaymentDialog';
import {
  type Draft,
  emptyDraft,
  isDemand,
  kindOfDraft,
  offerOf,
  refusalOf,
  ViewType,
  withStep,
} from './draft';
import { ShownPictures } from './offerParts';
import { usePublishing } from './publishing';

/** Publishes an offer or a demand in a few short steps. */
export default function AddMarketPaymentDetail() {
  const [round, setRound] = useState(0);
  const _initData = () => setRound((last) => last + 1);
  useAppEvent(EventNames.paySuccess, _initData);
  useHeader({ title: '发布' });
  return <Publishing key={round} onPublished={_initData} />;
}

function Publishing({ onPublished }: { onPublished: () => void }) {
  const [draft, setDraft] = useState(emptyDraft);
  const [done, setDone] = useState<ViewType[]>([]);
  /** The step that the panel shows; none while it is closed. */
  const [viewType, setViewType] = useState<ViewType | undefined>(ViewType.shopName);
  const [editType, setEditType] = useState(false);
  const publish = usePublishing();

  async function _commit() {
    const refusal = refusalOf(draft);
    if (refusal) return toast(refusal);
    // A demand stays until it is paid.
    if ((await submitOnce(() => publish(offerOf(draft)))) && !isDemand(draft)) onPublished();
  }

  const edit = (step: ViewType) => {
    setViewType(step);
    setEditType(true);
  };

  return (
    <PageContainer isGrey>
      <ScrollView>
        <Summary draft={draft} done={done} onEdit={edit} />
        {viewType === undefined ? (
          <Button size="wide" name={'发\u2003布'} style={styles.publish} onPress={_commit} />
        ) : null}
      </ScrollView>
      {viewType === undefined ? null : (
        <AddMarketPaymentDialog
          initial={draft}
          viewType={viewType}
          editType={editType}
          onTurn={setViewType}
          onDone={(step, entered) => {
            setDraft((held) => withStep(held, step, entered));
            setDone((held) => [...held, step]);
          }}
        />
      )}
    </PageContainer>
  );
}

interface SummaryProps {
  draft: Draft;
  done: ViewType[];
  onEdit: (step: ViewType) => void;
}

/** What has been entered so far, each item with the way back to its step. */
function Summary({ draft, done, onEdit }: SummaryProps) {
  const { limit_start_time: start, limit_end_time: end, margin } = draft;

  const line = (step: ViewType, link: string, text: string) =>
    done.includes(step) && (
      <View style={styles.line}>
        <ZText style={styles.text}>{text}</ZText>
        <Button kind="link" size="small" name={link} onPress={() => onEdit(step)} />
      </View>
    );

  return (
    <>
      <Section>
        {line(ViewType.shopName, '店铺修改', draft.shopName)}
        {line(ViewType.addNeed, '需求服务修改', draft.needTitle)}
        {line(ViewType.discountsDetail, '折扣修改', concessionText(draft, 'publishing'))}
        {line(ViewType.publishNeed, '类型修改', kindText(kindOfDraft(draft)))}
      </Section>
      {done.includes(ViewType.needDetail) ? (
        <Section>
          {line(ViewType.needDetail, '原价信息修改', '')}
          <View>
            <InfoRows rows={[['原价', yuan(draft.originalPrice)]]} />
            <ShownPictures ids={draft.billImage} />
            <InfoRows rows={[['备注', draft.needRemark]]} />
          </View>
        </Section>
      ) : null}
      {done.includes(ViewType.privateDetail) ? (
        <Section>
          {line(ViewType.privateDetail, '下方详细信息修改', '')}
          <InfoRows
            rows={[
              !!start && ['起始时间', start],
              !!end && ['结束时间', end],
              ['保证金', isDemand(draft) ? yuan(margin) : `${margin}%`],
              ['最小金额', yuan(draft.minMoney)],
              ['最大金额', yuan(draft.maxMoney)],
            ]}
          />
        </Section>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: 15,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
  },
  text: { ...TextStyles.body, flex: 1, lineHeight: 22 },
  publish: { marginHorizontal: 15, marginBottom: 24 },
});
