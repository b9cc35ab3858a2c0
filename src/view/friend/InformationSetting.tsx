/*
 * Lets the user edit, recommend, block or delete a friend, or open the person's home page. The
 * friend record decides what is shown, and somebody who is not a current friend gets the home page
 * row alone. Blocking and deleting both go through `submitOnce`, which reports the outcome, and
 * deleting asks first and then announces the removal to the rest of the app.
 */
import { StyleSheet, View } from 'react-native';
import { FriendSourceType } from '@/core/enumerations';
import { ServiceEvents, toastLow } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { InformationSettingParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { endFriendship, isCurrentFriend, loadBlackIds, setBlocked } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';
import { Button } from '@/widget/Button';
import { ask } from '@/widget/dialog/ask';
import { submitOnce } from '@/widget/form/submitOnce';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { useFriend } from '@/widget/people/useFriends';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { SavedSwitchRow } from '@/widget/row/SavedSwitchRow';
import { Section } from '@/widget/row/Section';

/** What the user can settle about a friend. */
export default function InformationSetting({
  route,
}: ScreenProps<Partial<InformationSettingParam>>) {
  // A missing parameter becomes an empty id, so the hooks below can run at each render without a
  // condition.
  const userId = route.params.paramInformations?.userId ?? '';
  const friend = useFriend(userId);
  // Both parts are needed: the record may still be missing, and an existing one may belong to a
  // former friend.
  const isFriend = !!friend && isCurrentFriend(friend);
  useHeader({ title: '资料设置' });

  return (
    <PageContainer isGrey>
      <Section>
        {isFriend ? (
          <>
            <Row
              title="设置备注和标签"
              onPress={() => NavigationService.gotoSetNotes({ userProfile: friend, isFriend })}
            />
            <Row
              title="把他推荐给好友"
              onPress={() => NavigationService.gotoChoseFriend({ userProfile: friend })}
            />
          </>
        ) : null}
        <Row
          title="个人主页"
          onPress={() =>
            NavigationService.gotoMeetPersonDetails({ id: userId, sourceType: FriendSourceType.IM })
          }
        />
      </Section>
      {isFriend ? (
        <>
          <Section>
            <BlacklistSwitch userId={userId} />
          </Section>
          <View style={styles.buttons}>
            <Button
              size="wide"
              kind="danger"
              name="删除好友"
              onPress={() => _deleteFriend(userId)}
            />
          </View>
        </>
      ) : null}
    </PageContainer>
  );
}

/**
 * A component of its own, so the block list is loaded only when the switch is shown, that is, for
 * a current friend.
 */
function BlacklistSwitch({ userId }: { userId: string }) {
  // Until the load is done, the switch follows the ids already held in `ServiceIM`. A failed load
  // gives undefined after its toast, so the same default stays in use.
  const { data: ids = ServiceIM.blackIds } = useLoaded(async () => {
    if (await loadBlackIds()) return ServiceIM.blackIds;
    toastLow('请求失败');
  });

  const texts = { toast: '设置成功', failure: '设置失败' };
  // `!!` reduces the outcome to a plain yes or no, which tells the switch row whether the change
  // was saved.
  const save = async (isWanted: boolean) =>
    !!(await submitOnce(() => setBlocked(userId, isWanted), texts));

  // `value` comes from the loaded ids and not from a state of this component; the new position is
  // passed to `save`.
  return <SavedSwitchRow title="加入黑名单" value={ids.has(userId)} save={save} />;
}

/**
 * Any answer but yes returns before `submitOnce`, so nothing is changed or announced.
 */
async function _deleteFriend(userId: string): Promise<void> {
  if (!(await ask('是否删除好友', { positiveText: '是', negativeText: '否' }))) return;
  // The event carries the user id, so that listeners know which friend to remove.
  await submitOnce(() => endFriendship(userId), {
    failure: '请求失败',
    toast: '删除成功',
    event: ServiceEvents.eventRemoveFriend,
    payload: userId,
    back: 2,
  });
}

const styles = StyleSheet.create({
  buttons: { padding: 15 },
});
