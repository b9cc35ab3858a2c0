import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { ApplyPageApi } from '@/service/ClaimKindApis';
import type { ApplyItem } from '@/service/records/claimRows';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { AddButton } from '@/widget/page/AddButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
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
  const { list } = useWholeList({ load: () => new ApplyPageApi().callApplyCodeList(now()) });
  return (
    <PageContainer>
      <ZFlatList
        {...list}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item }) => <ApplyListItem data={item} />}
      />
    </PageContainer>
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
