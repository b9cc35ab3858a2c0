import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ScanCodeType } from '@/core/enumerations';
import { withLoading } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { type ResponseRelationData, ServiceProtect } from '@/service/ServiceProtect';
import { Button } from '@/widget/Button';
import { choose } from '@/widget/dialog/choose';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { submitOnce } from '@/widget/form/submitOnce';
import { usePagedList } from '@/widget/list/usePagedList';
import { useSwipeDelete } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { AddRelatedPersonDialog, type ParamForAddRelatedPerson } from './AddRelatedPersonDialog';
import { allRelations } from './kept';
import { PersonCard } from './PersonCard';

const page_size = 5;

const load = (skip_number: number) =>
  new ServiceProtect().callGetExistRelationList({ skip_number, page_size });

const tiles = [
  ['照片', ExploreImages.claimphoto],
  ['联系人', ExploreImages.claimcontactMan],
  ['健康档案', ExploreImages.claimarchive],
] as const;

/** The people who are linked to the user's guardian. */
export default function GuardianFamilyPage() {
  const dialog = useRef<ModalHandle>(null);
  const { list, reload } = usePagedList({ load, pageLength: page_size, idOf: ({ id }) => id });
  const service = new ServiceProtect();
  const onSuccess = () => void reload();

  const chooseFromClaims = async () => {
    // Of all pages: whoever is missing from a choice may be taken for unselected.
    const related = await withLoading(allRelations);
    if (!related) return;
    NavigationService.gotoClaimListChosePage({
      alreadySelectedIDs: related.map(({ id }) => id),
      listType: ScanCodeType.ScanCode_Type_Family,
      callBack: (relation_claim_id) =>
        void submitOnce(() => service.callChoseRelationFromClaim({ relation_claim_id }), {
          onSuccess,
        }),
    });
  };

  const enterByHand = () => dialog.current?.show();

  const add = async (person: ParamForAddRelatedPerson) => {
    const { name, address: contact_address, phone, urgentMedicine: urgent_medicine } = person;
    const request = { name, contact_address, phone, urgent_medicine };
    const send = () => service.callAddRelation(request, [person.imageUri]);
    return (await submitOnce(send, { onSuccess })) !== undefined;
  };

  const remove = ({ id: relation_claim_id }: ResponseRelationData) =>
    submitOnce(() => service.callDeleteRelation({ relation_claim_id }), {
      onSuccess,
      toast: '删除成功',
    });

  const offerWays = async () => {
    const way = await choose(['手动添加', '从认领列表中选择']);
    if (way === '手动添加') enterByHand();
    else if (way) await chooseFromClaims();
  };
  useHeader({ title: '守护', right: <HeaderButton text="添加" onPress={offerWays} /> });

  const nobody = (
    <View style={styles.nobody}>
      <Image source={ExploreImages.noneFamilyInfo} resizeMode="contain" style={styles.scene} />
      <View style={styles.ways}>
        <Button name="从认领列表中选择" style={styles.way} onPress={chooseFromClaims} />
        <Button kind="outline" name="手动录入关联人信息" style={styles.way} onPress={enterByHand} />
      </View>
    </View>
  );

  return (
    <PageContainer isGrey>
      <ZFlatList
        {...list}
        {...useSwipeDelete(remove)}
        ListEmptyComponent={nobody}
        ItemSeparatorComponent={SeparatorBar}
        renderItem={({ item }) => (
          <PersonCard name={item.name}>
            <View style={styles.tiles}>
              {tiles.map(([text, picture]) => (
                <View key={text} style={styles.tile}>
                  <Image source={picture} accessible={false} style={styles.mark} />
                  <ZText style={TextStyles.detail}>{text}</ZText>
                </View>
              ))}
            </View>
          </PersonCard>
        )}
      />
      <AddRelatedPersonDialog ref={dialog} onAdd={add} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  nobody: { flexGrow: 1, paddingBottom: 100, alignItems: 'center', justifyContent: 'center' },
  scene: { width: 220, height: 180 },
  ways: { marginTop: 30, flexDirection: 'row', columnGap: 12 },
  way: { paddingHorizontal: 14, fontSize: 14 },
  tiles: { flexDirection: 'row' },
  tile: { flex: 1, alignItems: 'center', rowGap: 6 },
  mark: { width: 28, height: 28 },
});
