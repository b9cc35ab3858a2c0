/*
 * Draws steps of a timeline, each a row with a line and a dot on the left and its content on the
 * right. A visit is laid out inside such a step. No state is kept here: whether a visit is open,
 * and which pictures it shows, comes from the caller.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { datePart } from '@/core/dateFormat';
import type { CaseHistoryInfo } from '@/service/ServiceCaseHistory';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';

/** A dot of the timeline with what happened there. The last one closes the line. */
export const TimelineStep = ({ isLast, children }: { isLast?: boolean; children?: ReactNode }) => (
  <View style={styles.step}>
    <View style={styles.track}>
      <View style={[styles.thread, styles.lead]} />
      <View style={styles.dot} />
      {isLast ? null : <View style={[styles.thread, styles.fill]} />}
    </View>
    <View style={[styles.fill, !isLast && styles.spaced]}>{children}</View>
  </View>
);

interface VisitStepProps {
  visit: CaseHistoryInfo;
  /** Stands at the end of the date's line. */
  action?: ReactNode;
  /** For a visit that opens and closes by a tap on its box. */
  fold?: { isOpen: boolean; toggle: () => void };
  /**
   * Shown whenever they are given. A closed `fold` does not hide them, so the caller has to leave
   * them out then.
   */
  pictures?: ReactNode;
}

/** A visit to a clinic, on the timeline of its health file. */
export function VisitStep({ visit, action, fold, pictures }: VisitStepProps) {
  // Shared by both branches below, so that a visit without `fold` shows the same text but is no
  // button.
  const summary = (
    <View style={styles.summary}>
      <ZText style={styles.line}>医院名称：{visit.clinic_hospital}</ZText>
      <ZText style={styles.line}>症状：{visit.clinic_description}</ZText>
    </View>
  );
  return (
    <TimelineStep>
      <View role="group" aria-label={visit.clinic_hospital} style={styles.lines}>
        <View style={styles.headline}>
          <ZText style={[styles.line, styles.fill]}>就诊时间：{datePart(visit.clinic_time)}</ZText>
          {action}
        </View>
        <ZText style={TextStyles.detail}>就诊概况</ZText>
        <View style={styles.box}>
          {fold ? (
            <Pressable role="button" aria-expanded={fold.isOpen} onPress={fold.toggle}>
              {summary}
            </Pressable>
          ) : (
            summary
          )}
          {pictures ? <View style={styles.pictures}>{pictures}</View> : null}
        </View>
      </View>
    </TimelineStep>
  );
}

/**
 * The space between steps is padding inside the content, so the track stretches along it and the
 * lines of two steps meet; a margin around the step would leave a gap. The dot's middle lies at 10
 * + 5 = 15, half the headline's least height of 30, which puts it beside the date.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  spaced: { paddingBottom: 14 },
  step: { flexDirection: 'row', columnGap: 12 },
  track: { alignItems: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.brand },
  thread: { width: 1, backgroundColor: Colors.brand },
  lead: { height: 10 },
  lines: { rowGap: 6 },
  line: { ...TextStyles.body, lineHeight: 22 },
  headline: { minHeight: 30, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  box: { borderRadius: 6, backgroundColor: Colors.ground },
  summary: { padding: 12, rowGap: 4 },
  pictures: { paddingHorizontal: 12, paddingBottom: 12 },
});
