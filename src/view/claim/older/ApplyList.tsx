/*
 * Loads the applications once and draws them as a plain list of name, code and phone. Data goes
 * from the service through useLoaded to LoadedPage, which hands the rows to the FlatList; the
 * header's button leads to the page where a new application is made. Unlike ClaimList it neither
 * pages nor offers swipe actions.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { ApplyPageApi } from '@/service/ClaimKindApis';
import type { ApplyItem } from '@/service/records/claimRows';
import { ListNotice } from '@/widget/list/ListNotice';
import { AddButton } from '@/widget/page/AddButton';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { now } from './ClaimList';

/** The plates for which a code has been asked. */
export default function ApplyList() {
  useHeader({
    title: '申领列表',
    right: <AddButton label="添加" onPress={NavigationService.gotoApply} />,
  });
  // The call wants a time as its cursor, and the current one asks for the list from its start. No
  // later call follows with an older time, so the page shows just what this one answer holds.
  const applications = useLoaded(() => new ApplyPageApi().callApplyCodeList(now()));
  return (
    <LoadedPage of={applications} scrolls={false}>
      {(rows) => (
        <FlatList
          data={rows}
          keyExtractor={({ id }) => id}
          ItemSeparatorComponent={ZSplitLine}
          ListEmptyComponent={<ListNotice>暂时没有相关数据</ListNotice>}
          renderItem={({ item }) => <ApplyListItem data={item} />}
        />
      )}
    </LoadedPage>
  );
}

const ApplyListItem = ({ data }: { data: ApplyItem }) => (
  <View style={styles.row}>
    <View style={styles.names}>
      <ZText style={TextStyles.body}>{data.apply_name}</ZText>
      <ZText style={TextStyles.detail}>{data.apply_code}</ZText>
    </View>
    <ZText style={styles.phone}>{data.apply_phone}</ZText>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 80, flexDirection: 'row', alignItems: 'center' },
  names: { width: '40%', alignItems: 'center', rowGap: 6 },
  phone: { width: '60%', textAlign: 'center', fontSize: 20 },
});
