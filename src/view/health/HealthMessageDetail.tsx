/*
 * Loads one health file by its id and lays it out in sections, each with a pencil that opens the
 * matching form. The forms receive the loaded record itself, which saving later compares with the
 * server's current one to find what was changed. A successful save emits the reload event, the
 * file is loaded again here, and the new record flows down to the sections and to the lists of
 * visits and contacts.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { datePart } from '@/core/dateFormat';
import { NavigationService } from '@/navigation/NavigationService';
import type { IdParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type CaseReportInfo, ServiceCaseReport } from '@/service/ServiceCaseReport';
import { bloodOf, sexOf } from '@/widget/health/facts';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { type InfoRow, InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import {
  bloodState,
  HealthEvents,
  healthFact,
  NavigationFromHealthMessageDetail,
  orNone,
  telling,
} from './caseReports';
import { VisitsAndContacts } from './VisitsAndContacts';

/** One health file in full. Each of its sections is edited from here. */
export default function HealthMessageDetail({ route }: ScreenProps<IdParam>) {
  const { id } = route.params;
  useHeader({ title: '健康信息' });
  // The reload event names no file, so a save of another file also loads this one again. That
  // costs one call and changes nothing on the screen.
  const file = useLoaded(
    () => telling('获取信息失败!', new ServiceCaseReport().callGetCaseReport({ id })),
    { keys: [id], events: [HealthEvents.ReloadCaseReport] },
  );
  return (
    <LoadedPage of={file} isGrey style={styles.page}>
      {(report) => (
        <>
          <Sections report={report} />
          <VisitsAndContacts report={report} />
        </>
      )}
    </LoadedPage>
  );
}

/**
 * Holds no state of its own: what it shows and what it hands to the forms is the same record, so
 * both change together after a reload.
 */
function Sections({ report }: { report: CaseReportInfo }) {
  const { special_medicine_record: history, special_medicine_record_description: more } = report;
  const facts = (...rows: InfoRow[]) => <InfoRows hasLines labelWidth={92} rows={rows} />;
  // The blood type form can be reached by two ways and closes as many screens as it is told. From
  // here that is 1, the form alone; after the personal form it would be 2.
  const editBase = () =>
    NavigationService.gotoAddHealthMsg({ data: report, from: NavigationFromHealthMessageDetail });
  return (
    <>
      <Edited title="个人信息" edit={() => NavigationService.gotoAddHealthPerMsg(report)}>
        {facts(
          ['姓名：', report.patient_name],
          ['性别：', sexOf(report)],
          ['出生：', orNone(datePart(report.patient_birthday))],
          ['住址：', orNone(report.patient_address)],
        )}
      </Edited>
      <Edited title="基础信息" edit={editBase}>
        {facts(
          ['血型：', bloodOf(report, bloodState)],
          ['药物过敏：', healthFact(report, report.medicine_allergy_history, '')],
          ['其它过敏：', healthFact(report, report.food_allergy_history)],
        )}
      </Edited>
      <Edited title="特殊病史" edit={() => NavigationService.gotoAddHealthSpecialMsg(report)}>
        <ZText style={styles.text}>{healthFact(report, history)}</ZText>
        {history && more ? <ZText style={styles.text}>{more}</ZText> : null}
      </Edited>
      <Edited title="最近情况" edit={() => NavigationService.gotoAddHealthRecentMsg(report)}>
        {facts(
          ['最近用药：', healthFact(report, report.medicine_recent)],
          ['最近保健品：', healthFact(report, report.health_product_recent)],
        )}
      </Edited>
    </>
  );
}

/**
 * The title serves twice, as the heading and within the label of the pencil, so it must differ
 * between sections.
 */
interface EditedProps {
  title: string;
  edit: () => void;
  children: ReactNode;
}

/**
 * The pencil shows no text, so its label names the section: 个人信息 gives 编辑个人信息. Without it a screen
 * reader could not tell the pencils apart.
 */
function Edited({ title, edit, children }: EditedProps) {
  const pencil = (
    <ImageButton
      label={`编辑${title}`}
      source={{ uri: `${ImageRoots.MINE_ICON}editIcon.png` }}
      style={styles.pencil}
      onPress={edit}
    />
  );
  return (
    <Section>
      <Row title={title} titleStyle={styles.title} control={pencil} />
      {children}
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  title: { fontWeight: '600' },
  pencil: { width: 20, height: 20 },
  text: { ...TextStyles.body, paddingHorizontal: 15, paddingVertical: 13, lineHeight: 22 },
});
