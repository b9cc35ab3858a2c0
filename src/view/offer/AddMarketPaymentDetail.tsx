/*
 * Leads the user through the steps of an offer with a panel at the bottom and a summary above it.
 * The draft, the finished steps and the step on show are held in one component; the panel edits
 * its own copy and hands it back as each step is finished. Once no step is on show, the panel
 * gives way to the publish button, and the summary offers a link to each line it draws.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { yuan } from '@/core/money';
import { concessionText, kindText } from '@/core/offerTerms';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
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
  wayOf,
  withStep,
} from './draft';
import { ShownPictures } from './offerParts';
import { usePublishing } from './publishing';

/** Publishes an offer or a demand in a few short steps. */
export default function AddMarketPaymentDetail() {
  // Serves as the key of Publishing, so raising it throws away the draft, the finished steps and
  // the panel, and starts again at the shop's name.
  const [round, setRound] = useState(0);
  const _initData = () => setRound((last) => last + 1);
  useHeader({ title: '发布' });
  return <Publishing key={round} onPublished={_initData} />;
}

function Publishing({ onPublished }: { onPublished: () => void }) {
  const [draft, setDraft] = useState(emptyDraft);
  // A step that is edited again is appended a second time. That does no harm as long as the list
  // is only asked with includes.
  const [done, setDone] = useState<ViewType[]>([]);
  /** The step that the panel shows; none while it is closed. */
  const [viewType, setViewType] = useState<ViewType | undefined>(ViewType.shopName);
  // Turns true at the first edit and stays so until the next round, which lets the panel be closed
  // early from then on.
  const [editType, setEditType] = useState(false);
  const publish = usePublishing(onPublished);

  // The draft is checked as a whole before anything is sent, since a later change, such as another
  // role, can leave a step unfinished that was fine before.
  async function _commit() {
    const refusal = refusalOf(draft);
    if (refusal) return toast(refusal);
    // A demand stays until it is paid.
    if ((await publish(() => offerOf(draft))) && !isDemand(draft)) onPublished();
  }

  // While the panel is open this only changes its step, and its copy keeps entries not yet handed
  // over. When it was closed, it mounts anew and copies the current draft.
  const edit = (step: ViewType) => {
    setViewType(step);
    setEditType(true);
  };

  return (
    <PageContainer isGrey>
      <ScrollView>
        <Summary draft={draft} done={done} viewType={viewType} onEdit={edit} />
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
            // What arrives is the panel's whole copy, in which billImage is [] at any step but the
            // bill's. Hence withStep is told the step, and the copy does not simply replace the
            // draft.
            setDraft((held) => withStep(held, step, entered));
            setDone((held) => [...held, step]);
          }}
        />
      )}
    </PageContainer>
  );
}

/**
 * An undefined viewType means that the panel is closed, and then unfinished lines get their link
 * too.
 */
interface SummaryProps {
  draft: Draft;
  done: ViewType[];
  viewType: ViewType | undefined;
  onEdit: (step: ViewType) => void;
}

/** What has been entered so far, each item with the way back to its step, and what is still to come. */
function Summary({ draft, done, viewType, onEdit }: SummaryProps) {
  const { limit_start_time: start, limit_end_time: end, margin } = draft;

  // The number is the step's place on the way of the current role, counted from 1. A step off that
  // way would show 0, from indexOf's -1; the bill's line escapes this because a provider sees it
  // only when it is done, with a tick in place of the number.
  const line = (step: ViewType, name: string, link: string, text = name) => {
    const isDone = done.includes(step);
    return (
      <View style={styles.line}>
        {isDone ? (
          <Image source={tick} accessible={false} style={styles.mark} />
        ) : (
          <ZText style={[styles.mark, styles.number, step === viewType && styles.current]}>
            {wayOf(draft).indexOf(step) + 1}
          </ZText>
        )}
        <ZText style={[styles.text, !isDone && styles.toCome]}>{isDone ? text : name}</ZText>
        {/* A changed role may leave a step to make up for. */}
        {isDone || viewType === undefined ? (
          <Button kind="link" size="small" name={link} onPress={() => onEdit(step)} />
        ) : null}
      </View>
    );
  };

  // The bill's section stays for a provider who filled it in under the other role. The deposit is
  // printed as an amount for a demand and as a percent otherwise, and empty times become false
  // instead of a row.
  return (
    <>
      <Section>
        {line(ViewType.shopName, '店铺', '店铺修改', draft.shopName)}
        {line(ViewType.addNeed, '需求', '需求服务修改', draft.needTitle)}
        {line(ViewType.discountsDetail, '优惠', '折扣修改', concessionText(draft, 'publishing'))}
        {line(ViewType.publishNeed, '类型', '类型修改', kindText(kindOfDraft(draft)))}
      </Section>
      {isDemand(draft) || done.includes(ViewType.needDetail) ? (
        <Section>
          {line(ViewType.needDetail, '原价信息', '原价信息修改')}
          {done.includes(ViewType.needDetail) ? (
            <View>
              <InfoRows rows={[['原价', yuan(draft.originalPrice)]]} />
              <ShownPictures ids={draft.billImage} />
              <InfoRows rows={[['备注', draft.needRemark]]} />
            </View>
          ) : null}
        </Section>
      ) : null}
      <Section>
        {line(ViewType.privateDetail, '详细信息', '下方详细信息修改')}
        {done.includes(ViewType.privateDetail) ? (
          <InfoRows
            rows={[
              !!start && ['起始时间', start],
              !!end && ['结束时间', end],
              ['保证金', isDemand(draft) ? yuan(margin) : `${margin}%`],
              ['最小金额', yuan(draft.minMoney)],
              ['最大金额', yuan(draft.maxMoney)],
            ]}
          />
        ) : null}
      </Section>
    </>
  );
}

const tick = { uri: `${ImageRoots.EXPLORE_ICON}success.png` };

/**
 * A mark 22 wide with a radius of 11 is a circle. The tick and the number share that size, so the
 * text does not shift when a step is finished.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: 52,
    paddingHorizontal: 15,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
  },
  mark: { width: 22, height: 22, borderRadius: 11 },
  number: {
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.muted,
    backgroundColor: Colors.ground,
  },
  current: { color: Colors.surface, backgroundColor: Colors.link },
  text: { ...TextStyles.body, flex: 1, lineHeight: 22 },
  toCome: { color: Colors.muted },
  publish: { marginHorizontal: 15, marginBottom: 24 },
});
