/*
 * Lets the user pick one friend from their friend list and links that friend to the plate in the
 * route. The pick lives in `chosenId`, which both the list and the confirm button read. The button
 * sends the link through `submitOnce` and tells of success by a toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import type { RelatedCarLicensePlateParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type GetFriendListData, ServiceFriends } from '@/service/ServiceFriends';
import { ServiceUserRecordScanHistory } from '@/service/ServiceUserRecordScanHistory';
import { Button } from '@/widget/Button';
import { submitOnce } from '@/widget/form/submitOnce';
import { useWholeList } from '@/widget/list/usePagedList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PeopleList } from '@/widget/people/PeopleList';
import { useKeyboardCover } from '@/widget/useKeyboardHeight';

/**
 * A friend without a nickname is shown under their id; `||` passes over an empty name as well as a
 * missing one.
 */
const personOf = ({ friend_id, nick_name, header_image_id }: GetFriendListData) => ({
  id: friend_id,
  name: nick_name || friend_id,
  picture: header_image_id,
});

/** Notes which friend a scanned car belongs to. */
export default function RelatedCarLicensePlate({
  route,
}: ScreenProps<Partial<RelatedCarLicensePlateParam>>) {
  useHeader({ title: '请选择关联的一个人' });
  const { rows, list, reload } = useWholeList({
    load: () => new ServiceFriends().callGetFriendList(),
  });
  // Undefined while nobody is chosen. With A held, a tap on B leaves A in place, and a second tap
  // on A sets this back to undefined.
  const [chosenId, setChosenId] = useState<string>();
  const marginBottom = useKeyboardCover();

  /** Whoever is chosen has to be let go before another can be. */
  const itemCheck = ({ friend_id }: GetFriendListData) =>
    setChosenId((held) => (held === friend_id ? undefined : (held ?? friend_id)));

  const confirm = async () => {
    if (chosenId === undefined) return toast('请选择一个关联的人');
    // The plate from the route goes out as `common_car_brand`.
    const request = { friend_id: chosenId, common_car_brand: route.params.carBrand };
    // Wrapped in a function, so no request leaves before `submitOnce` calls it.
    const link = () => new ServiceUserRecordScanHistory().callSetCarBrandFriendRelation(request);
    if (await submitOnce(link, { back: 1, failure: '服务器繁忙，请稍后再试' })) toast('关联成功');
  };

  return (
    <PageContainer>
      <PeopleList
        rows={rows}
        person={personOf}
        autoFocus
        searchHint="搜索"
        searchCaption="联系人"
        emptyText="暂无好友"
        showsChosen="untilSearch"
        refreshState={list.refreshState}
        onReload={reload}
        selected={chosenId === undefined ? [] : [chosenId]}
        onSelect={itemCheck}
        onPress={itemCheck}
      />
      <View style={[styles.bar, { marginBottom }]}>
        <Button name="确定" onPress={confirm} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 15, paddingVertical: 10 } });
