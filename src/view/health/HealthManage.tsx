/*
 * Lists the health files page by page, opens one on a press and deletes one on a swipe. A
 * successful deletion takes the row out of the loaded list and then announces itself by events,
 * which is how the health page learns that its file may be gone. Saved changes travel the other
 * way: they arrive as a reload event and the list is fetched again.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { datePart } from '@/core/dateFormat';
import { ScanCodeType } from '@/core/enumerations';
import { AppEvents, EventNames } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { type CaseReportInfo, ServiceCaseReport } from '@/service/ServiceCaseReport';
import { submitOnce } from '@/widget/form/submitOnce';
import { bloodOf } from '@/widget/health/facts';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeDelete } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { bloodState, HealthEvents, healthFact, orNone, telling } from './caseReports';

/** The health files that the user keeps, their own and those of people close to them. */
export default function HealthManage() {
  useHeader({
    title: '健康管理',
    right: <HeaderButton text="添加" onPress={NavigationService.gotoAddHealthPerMsg} />,
  });
  // The loader gets the number of rows to skip. It is 0 for the first page, which also picks the
  // wording of the failure message.
  const { list, setRows } = usePagedList({
    load: (skip_count: number) =>
      telling(
        skip_count ? '加载失败！' : '加载失败',
        new ServiceCaseReport().callGetCaseReportList({ skip_count }),
      ),
    pageLength: 20,
    idOf: ({ id }) => id,
    events: [HealthEvents.ReloadCaseReport],
  });

  // Only the id leaves with the request. The row stays until the server has confirmed, so a failed
  // deletion leaves the list as it was.
  const deleteCaseReport = ({ id }: CaseReportInfo) =>
    submitOnce(() => new ServiceCaseReport().callDeleteCaseReport({ id }), {
      onSuccess() {
        // Filtering the rows held at that moment, not those of the render that began the deletion,
        // keeps whatever was loaded while the call ran.
        setRows((rows) => rows.filter((row) => row.id !== id));
        AppEvents.emit(HealthEvents.CaseReportDeleted, id);
        // It may have been a claimed family member's.
        AppEvents.emit(EventNames.claimListRefresh, ScanCodeType.ScanCode_Type_Family);
      },
      failure: '删除失败！',
      event: EventNames.guardianPageRefresh,
    });

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        {...useSwipeDelete(deleteCaseReport)}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={SeparatorBar}
        renderItem={({ item }) => <CaseReportItem report={item} />}
      />
    </PageContainer>
  );
}

/**
 * Passes on only the id, so the detail screen loads the file itself. The allergy lines give '' as
 * the fallback: with a known blood type an empty text stays blank here, where the default would
 * print 无.
 */
const CaseReportItem = ({ report }: { report: CaseReportInfo }) => (
  <Pressable
    role="button"
    style={styles.cell}
    onPress={() => NavigationService.gotoHealthMessageDetail({ id: report.id })}
  >
    <View style={styles.head}>
      <View style={styles.bar} />
      <ZText style={styles.name} numberOfLines={1}>
        {report.patient_name}
      </ZText>
      <ZText style={TextStyles.detail}>出生年月：{orNone(datePart(report.patient_birthday))}</ZText>
    </View>
    <ZSplitLine />
    <ZText style={TextStyles.body}>血型：{bloodOf(report, bloodState)}</ZText>
    <ZText style={TextStyles.body}>
      药物过敏史：{healthFact(report, report.medicine_allergy_history, '')}
    </ZText>
    <ZText style={TextStyles.body}>
      食物过敏史：{healthFact(report, report.food_allergy_history, '')}
    </ZText>
  </Pressable>
);

/**
 * The name takes the width that is left and is cut to one line, so a long one cannot push the
 * birth date out.
 */
const styles = StyleSheet.create({
  cell: { padding: 15, rowGap: 10, backgroundColor: Colors.surface },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  bar: { width: 3, height: 16, borderRadius: 2, backgroundColor: Colors.brand },
  name: { ...TextStyles.heading, flex: 1 },
});
