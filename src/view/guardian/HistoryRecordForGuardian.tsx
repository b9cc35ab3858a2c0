/*
 * Lists the periods in which the user's cars were guarded. `usePagedList` asks the service for one
 * page after another, and its `list` is spread whole into `ZFlatList`, which draws each record as
 * a `Period`.
 */
import { StyleSheet, View } from 'react-native';
import { getFormatDateStr } from '@/core/dateFormat';
import { type CarBrandHistory, ProtectStatus, ServiceProtect } from '@/service/ServiceProtect';
import { usePagedList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/**
 * Goes into the request and into `pageLength` alike, so the size asked for and the size the list
 * reckons with cannot drift apart.
 */
const page_size = 5;

/** The cars in which the user has been guarded, and when. */
export default function HistoryRecordForGuardian() {
  useHeader({ title: '历史记录' });
  const { list } = usePagedList({
    load: (skip_number: number) =>
      new ServiceProtect().callGetProtectHistory({ skip_number, page_size }),
    pageLength: page_size,
    // The brand alone would not tell two periods of one car apart, so the start time is joined to
    // it.
    idOf: ({ car_brand, start_time }) => `${car_brand} ${start_time}`,
  });
  return (
    <PageContainer>
      <ZFlatList {...list} renderItem={({ item }) => <Period period={item} />} />
    </PageContainer>
  );
}

/**
 * `end_time` is read only once the status is no longer `ProtectStatus_Ing`; every other status
 * counts as ended.
 */
const Period = ({ period }: { period: CarBrandHistory }) => (
  <View role="group" aria-label={period.car_brand}>
    <View style={styles.entry}>
      <View style={styles.line}>
        <ZText style={TextStyles.heading}>{period.car_brand}</ZText>
        {period.status === ProtectStatus.ProtectStatus_Ing ? (
          <ZText style={styles.running}>守护中</ZText>
        ) : (
          <ZText style={TextStyles.detail}>结束于:{getFormatDateStr(period.end_time)}</ZText>
        )}
      </View>
      <ZText style={TextStyles.detail}>开始于:{getFormatDateStr(period.start_time)}</ZText>
    </View>
    <ZSplitLine />
  </View>
);

const styles = StyleSheet.create({
  entry: { padding: 15, rowGap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  running: { ...TextStyles.body, color: '#fd8475' },
});
