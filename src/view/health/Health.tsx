/*
 * Shows the health file of the user and the scanned medicines as two tabs of one page. The file
 * comes from up to two calls, first for the user's own and then for the kept list, and passes
 * through a loading wrapper to a card of facts. Reloads are driven by application events that
 * other screens emit after a save or a deletion, so no screen has to hand results back. Both tabs
 * are mounted from the start, and the chosen tab decides only which one is displayed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { EventNames } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { type CaseReportInfo, ServiceCaseReport } from '@/service/ServiceCaseReport';
import { ServiceCommonMedicine } from '@/service/ServiceCommonMedicine';
import { bloodOf } from '@/widget/health/facts';
import { ListNotice } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { type InfoRow, InfoRows } from '@/widget/record/InfoRows';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { TabBar } from '@/widget/tabs/TabBar';
import { Colors } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { bloodState, HealthEvents, healthFact, telling } from './caseReports';
import { VisitsAndContacts } from './VisitsAndContacts';

/**
 * The literal keys become the type of the tab state, so a misspelt key fails to compile. A new
 * entry here also needs its own container in the page below.
 */
const tabs = [
  { key: 'case', label: '云病例' },
  { key: 'medicine', label: '药品' },
] as const;

const next = `${ImageRoots.MINE_ICON}next.png`;

/** The user's own health file at a glance, and the medicines that they have scanned. */
export default function Health() {
  // Switching changes only a style, never what is mounted, so a tab that is left keeps its loaded
  // data.
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('case');
  return (
    <PageContainer>
      <View>
        <TabBar
          tabs={tabs}
          selected={tab}
          onSelect={setTab}
          activeColor={Colors.brand}
          hasIndicator={false}
        />
        <View style={styles.divider} />
      </View>
      <PageContainer style={tab !== 'case' && styles.hidden}>
        <CloudCase />
      </PageContainer>
      <PageContainer style={tab !== 'medicine' && styles.hidden}>
        <Medicines />
      </PageContainer>
    </PageContainer>
  );
}

/** The user's own file; without one, the last of those they keep. Nothing when a call fails. */
async function getCaseReportList(): Promise<{ report?: CaseReportInfo } | undefined> {
  // The result has three shapes: undefined when a call failed, an object with a report, and an
  // object whose report is undefined when the user keeps none. The last is a successful load and
  // leads to the empty notice, so it must not be merged with the first.
  const service = new ServiceCaseReport();
  const mine = await telling('请求失败！', service.callGetMineCaseReport({}));
  if (!mine.success) return undefined;
  if (mine.data[0]) return { report: mine.data[0] };
  const all = await telling('请求失败！', service.callGetCaseReportList({ skip_count: 0 }));
  return all.success ? { report: all.data.at(-1) } : undefined;
}

function CloudCase() {
  // A file that is deleted must go at once, whether or not the next one can be loaded.
  const [deleted, setDeleted] = useState<string>();
  // The event carries the id of the deleted file, which goes straight into the state. Deleting 'a'
  // and then 'b' takes the keys below from undefined to 'a' to 'b', and each step counts as a
  // different load.
  useAppEvent(HealthEvents.CaseReportDeleted, setDeleted);
  const file = useLoaded(getCaseReportList, {
    keys: [deleted],
    // Whoever changes a file tells the claims, too.
    events: [EventNames.claimListRefresh],
  });
  const add = { name: '添加', onPress: () => NavigationService.gotoAddHealthPerMsg(null) };
  return (
    <LoadedPage of={file} isGrey style={styles.page}>
      {({ report }) =>
        report ? <Card report={report} /> : <ListNotice action={add}>暂无病历</ListNotice>
      }
    </LoadedPage>
  );
}

/**
 * Facts go through healthFact, so an empty text reads as 无 once a blood type is known and as not
 * given before that.
 */
function Card({ report }: { report: CaseReportInfo }) {
  const facts = (...rows: InfoRow[]) => <InfoRows hasLines labelWidth={84} rows={rows} />;
  return (
    <>
      <Section>
        <Row
          title={`姓名：${report.patient_name}`}
          arrow={next}
          onPress={NavigationService.gotoHealthManage}
        />
        {facts(
          ['血型:', bloodOf(report, bloodState)],
          ['药物过敏:', healthFact(report, report.medicine_allergy_history)],
          ['其它过敏:', healthFact(report, report.food_allergy_history)],
        )}
      </Section>
      <Section>{facts(['特殊病史:', healthFact(report, report.special_medicine_record)])}</Section>
      <Section>
        {facts(
          ['最近用药:', healthFact(report, report.medicine_recent)],
          ['最近保健品:', healthFact(report, report.health_product_recent)],
        )}
      </Section>
      <VisitsAndContacts report={report} />
    </>
  );
}

/**
 * Asks for at most 20 records. A medicine may have been scanned more than once, so the row key
 * joins its name with the scan time.
 */
function Medicines() {
  const medicines = useLoaded(
    () => new ServiceCommonMedicine().callGetMedicineHistory({ limit: 20, skip_number: 0 }),
    { events: [HealthEvents.ReloadCaseReport], reloadsOnReturn: true },
  );
  return (
    <LoadedPage of={medicines} isGrey style={styles.page}>
      {(rows) =>
        rows.length === 0 ? (
          <ListNotice>暂无药品</ListNotice>
        ) : (
          <Section>
            {rows.map((medicine) => (
              <Row
                key={`${medicine.medicine_name} ${medicine.scan_time}`}
                title={medicine.medicine_name}
                arrow={next}
                onPress={() => NavigationService.gotoMedicineDetail(medicine)}
              />
            ))}
          </Section>
        )
      }
    </LoadedPage>
  );
}

/**
 * The divider lies over the tab bar, halfway across and from 14 to 32 points down, without taking
 * room from the tabs.
 */
const styles = StyleSheet.create({
  divider: {
    position: 'absolute',
    top: 14,
    left: '50%',
    width: 1,
    height: 18,
    backgroundColor: Colors.line,
  },
  hidden: { display: 'none' },
  page: { paddingBottom: 30 },
});
