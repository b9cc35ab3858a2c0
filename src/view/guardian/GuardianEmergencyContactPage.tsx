import { StyleSheet, View } from 'react-native';
import { EmergencyContactRelationArray } from '@/core/enumerations';
import { AppEvents, EventNames } from '@/core/events';
import { type EmergencyContactProtectData, ServiceProtect } from '@/service/ServiceProtect';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { editContact } from './editContact';
import { PersonCard } from './PersonCard';

async function load(skip_count: number) {
  const reply = await new ServiceProtect().callGetEmergencyContactList({ skip_count });
  const hasNone = reply.success && skip_count === 0 && reply.data.length === 0;
  if (hasNone) AppEvents.emit(EventNames.guardianPageRefresh);
  return reply;
}

/** Whom the user's alarm reaches. */
export default function GuardianEmergencyContactPage() {
  useHeader({
    title: '紧急联系人',
    right: <HeaderButton text="添加" onPress={() => editContact()} />,
  });
  const { list, setRows, reload } = usePagedList({
    load,
    // The server decides how long a page is: only an empty one is the last.
    pageLength: 1,
    idOf: ({ id_ }) => id_,
    events: [EventNames.emergencyListRefresh],
  });

  const remove = ({ id_: id }: EmergencyContactProtectData) =>
    submitOnce(() => new ServiceProtect().callDeleteEmergencyContact({ id }), {
      toast: '删除成功',
      onSuccess() {
        setRows((rows) => rows.filter(({ id_ }) => id_ !== id));
        void reload();
      },
    });
  const swipe = useSwipeActions((contact: EmergencyContactProtectData) => [
    { name: '修改', color: Colors.amber, onPress: () => editContact(contact) },
    deleteAction(() => remove(contact)),
  ]);

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        {...swipe}
        footerEmptyDataText="还没有紧急联系人数据！快去添加"
        ItemSeparatorComponent={SeparatorBar}
        renderItem={({ item }) => (
          <PersonCard name={item.name}>
            <Fact label="电话:" value={item.phone} />
            <Fact label="关系:" value={EmergencyContactRelationArray[item.relation_type]} />
            <Fact label="地址:" value={item.address} />
          </PersonCard>
        )}
      />
    </PageContainer>
  );
}

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.fact}>
    <ZText style={styles.label}>{label}</ZText>
    <ZText style={styles.value}>{value}</ZText>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', columnGap: 4 },
  label: { ...TextStyles.body, color: Colors.muted },
  value: { ...TextStyles.body, flex: 1 },
});
