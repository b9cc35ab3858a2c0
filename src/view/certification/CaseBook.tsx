/*
 * Shows a patient's health report above a paged timeline of clinic visits, with pictures that open
 * enlarged. The report and the visits load separately by the same case id, and the page's content
 * waits for the report. The report's facts are the list's header, so they scroll away with the
 * visits. A tapped picture hands its address up through `enlarge` to the one popup that the visits
 * share.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { datePart } from '@/core/dateFormat';
import type { CaseReportParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type CaseHistoryInfo, ServiceCaseHistory } from '@/service/ServiceCaseHistory';
import { type CaseReportInfo, ServiceCaseReport } from '@/service/ServiceCaseReport';
import { ImagePreviewPopup } from '@/widget/dialog/ImagePreviewPopup';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { bloodOf, sexOf } from '@/widget/health/facts';
import { TimelineStep, VisitStep } from '@/widget/health/Timeline';
import { ImageButton } from '@/widget/ImageButton';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';

/** By `patient_blood_type`. */
const BloodTypeTexts = ['A型血', 'B型血', 'AB型血', 'O型血', 'RH阳性', 'RH阴性', '未填写'];

/** A family member's health file, for police and medical staff. */
export default function CaseBook({ route }: ScreenProps<Partial<CaseReportParam>>) {
  // The parameter may be absent; the default keeps the id a string for both requests.
  const { caseId = '' } = route.params;
  useHeader({ title: '健康资料' });
  const file = useLoaded(() => new ServiceCaseReport().callGetCaseReport({ id: caseId }));
  // Pages are asked for by the number of visits to skip, so the service must keep a stable order
  // between two calls.
  const visits = usePagedList({
    load: (skip_count: number) =>
      new ServiceCaseHistory().callGetCaseHistoryList({ case_report_id: caseId, skip_count }),
    firstPageLength: 20,
    idOf: ({ id }) => id,
  });

  // Null until the report has arrived, as the popup is drawn inside the loaded content; hence the
  // optional call in `enlarge`.
  const preview = useRef<ModalHandle>(null);
  const [enlarged, setEnlarged] = useState('');
  // The address goes into state and reaches the popup with the next render, while `show` opens it
  // through its handle.
  const enlarge = (uri: string) => {
    setEnlarged(uri);
    preview.current?.show();
  };

  // The page itself does not scroll because the list does; a list inside a scroll view of the same
  // direction would lose its windowing. `isLast` is compared with the rows loaded so far, so the
  // end of the timeline moves down when a further page arrives.
  return (
    <LoadedPage of={file} scrolls={false} isGrey>
      {(report) => (
        <>
          <ZFlatList
            {...visits.list}
            ListHeaderComponent={<Facts report={report} />}
            renderItem={({ item, index }) => (
              <Visit visit={item} isLast={index === visits.rows.length - 1} enlarge={enlarge} />
            )}
          />
          <ImagePreviewPopup ref={preview} showHead={enlarged} />
        </>
      )}
    </LoadedPage>
  );
}

/**
 * The last block has no rows on purpose: its title is the heading for the visits that follow it in
 * the list.
 */
const Facts = ({ report }: { report: CaseReportInfo }) => (
  <View style={styles.facts}>
    <InfoRows
      labelWidth={92}
      rows={[
        ['姓名：', report.patient_name],
        ['性别：', sexOf(report)],
        ['出生：', datePart(report.patient_birthday)],
      ]}
    />
    <InfoRows
      title="基础信息"
      labelWidth={92}
      rows={[
        ['血型：', bloodOf(report, BloodTypeTexts)],
        ['药物过敏：', report.medicine_allergy_history],
        ['其他过敏：', report.food_allergy_history],
        ['特殊病史：', report.special_medicine_record],
        ['最近用药：', report.medicine_recent],
        ['最近保健品：', report.health_product_recent],
      ]}
    />
    <InfoRows title="病例" rows={[]} />
  </View>
);

interface VisitProps {
  visit: CaseHistoryInfo;
  isLast: boolean;
  enlarge: (uri: string) => void;
}

function Visit({ visit, isLast, enlarge }: VisitProps) {
  // Empty ids are dropped first, since they would become addresses without a picture and leave
  // blank thumbnails.
  const pictures = visit.clinic_pictures
    .filter(Boolean)
    .map((id) => new ServiceCaseHistory().getUrlGetCaseHistoryImage(id));
  // The address serves as key, thumbnail source and enlarged picture at once, so a visit's
  // addresses should differ from one another.
  const small = pictures.map((uri) => (
    <ImageButton
      key={uri}
      label="病例图片"
      source={{ uri }}
      style={styles.picture}
      onPress={() => enlarge(uri)}
    />
  ));
  // The explicit `> 0` matters: a bare length of 0 would be passed on as a number, and React
  // Native fails on text drawn outside a text element. The closing step is added below the last
  // visit alone.
  return (
    <View style={[styles.visit, isLast && styles.last]}>
      <VisitStep
        visit={visit}
        pictures={small.length > 0 && <View style={styles.pictures}>{small}</View>}
      />
      {isLast ? <TimelineStep isLast /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { paddingTop: 10, rowGap: 10 },
  visit: { paddingHorizontal: 15, backgroundColor: Colors.surface },
  last: { paddingBottom: 20 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  picture: { width: 105, height: 105, borderRadius: 10 },
});
