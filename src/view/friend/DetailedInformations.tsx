/*
 * Shows a person's profile and offers to write to them or add them, depending on how they stand to
 * the user. The friend record decides the path: known people are drawn from it at once, and
 * strangers are first fetched by id. Both paths end in `Profile`, which picks the name, the rows
 * and the buttons. The block list is loaded on opening, because adding somebody consults it.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toastLow } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { NavigationService } from '@/navigation/NavigationService';
import { openChat } from '@/navigation/openChat';
import type { ChatUserParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { displayName, isCurrentFriend, loadBlackIds } from '@/service/im/relations';
import { ServiceIM } from '@/service/im/ServiceIM';
import type { GetFriendListData } from '@/service/ServiceFriends';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { Button } from '@/widget/Button';
import { ImagePreviewPopup } from '@/widget/dialog/ImagePreviewPopup';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { ListLoading } from '@/widget/list/ListLoading';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { useFriend } from '@/widget/people/useFriends';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { PersonHeader } from './PersonHeader';

/** Who somebody is to the user, and the ways to write to them or to become friends. */
export default function DetailedInformations({ route }: ScreenProps<ChatUserParam>) {
  // The result has three cases: a record for somebody known, null for a stranger, and undefined
  // while that is still open.
  const friend = useFriend(route.params.userId);

  useHeader({
    title: '详细资料',
    right: (
      <HeaderPicture
        source={{ uri: `${ImageRoots.BARGAIN_ICON}more.png` }}
        label="资料设置"
        onPress={() =>
          NavigationService.gotoInformationSetting({ paramInformations: route.params })
        }
      />
    ),
  });

  // `void` drops the promise, since React accepts only a cleanup function or nothing from an
  // effect. The list lands in `ServiceIM.blackIds`, where `add` looks it up.
  useEffect(() => void loadBlackIds(), []);

  // The comparison must stay strict. A plain falsy test would also catch undefined and ask for a
  // stranger's data while the friends are still loading. It stands below the hooks, because they
  // must run in the same order at each render.
  if (friend === null) return <Stranger {...route.params} />;
  return (
    <PageContainer isGrey>
      {friend ? (
        <Profile
          {...route.params}
          friend={friend}
          nickName={friend.nick_name}
          faceUrl={friend.header_image_id}
        />
      ) : (
        <ListLoading />
      )}
    </PageContainer>
  );
}

/** What everybody may know of somebody. */
function Stranger({ userId }: ChatUserParam) {
  // Without a user id no request is made and the result is undefined.
  const stranger = useLoaded(async () =>
    userId ? new ServicePersonalInfo().callGetUnFriendPersonalInfo({ user_id: userId }) : undefined,
  );
  return (
    <LoadedPage of={stranger} isGrey>
      {({ name, header_image_id }) => (
        <Profile userId={userId} nickName={name} faceUrl={header_image_id} />
      )}
    </LoadedPage>
  );
}

/**
 * `friend` is absent for a stranger, and its presence alone does not mean a current friendship.
 */
interface ProfileProps {
  userId: string;
  nickName: string;
  faceUrl: string;
  friend?: GetFriendListData;
  isFromHomeChat?: boolean;
}

function Profile({ userId, nickName, faceUrl, friend, isFromHomeChat }: ProfileProps) {
  // A record can outlast the friendship, so `isCurrentFriend` decides. A current friend gets the
  // remark row and the message button. Somebody with just a valid temporary friendship gets the
  // message button and an outlined add button. Anybody else gets the add button alone, as the main
  // one.
  const isFriend = !!friend && isCurrentFriend(friend);

  // A profile opened from a chat goes back to it, where opening it anew would stack a second chat
  // on top.
  const chat = () => {
    if (isFromHomeChat) NavigationService.goBack();
    else if (friend) void openChat({ id: userId, name: displayName(friend), header: faceUrl });
  };

  // The user's own id is checked first, then the block list, and only then does the request page
  // open. If the list has not arrived yet, the tap may pass here; the request page loads it again
  // before sending.
  const add = async () => {
    if (userId === (await StorageTokens.getUserId())) toastLow('无法添加自己为好友');
    else if (ServiceIM.blackIds.has(userId)) {
      toastLow('对方已被加入黑名单,请先解除黑名单关系!');
    } else NavigationService.gotoFriendVerification({ userId, nickName, faceUrl });
  };

  // A current friend with a remark shows both names: remark 老王 and nickname wang give `老王(wang)`.
  // Otherwise the nickname stands alone, and an empty one is replaced by the default text.
  return (
    <>
      <PersonHeader
        picture={<HeadPicture id={faceUrl} />}
        name={isFriend && friend.remark ? `${friend.remark}(${nickName})` : nickName || '默认昵称'}
      />
      <Section>
        {isFriend ? (
          <Row
            title="设置备注和标签"
            onPress={() => NavigationService.gotoSetNotes({ userProfile: friend, isFriend })}
          />
        ) : null}
        <Row title="地区" value={friend?.location} />
      </Section>
      <View style={styles.buttons}>
        {isFriend || friend?.is_temporary_friend_ship_valid ? (
          <Button size="wide" name="发消息" onPress={chat} />
        ) : null}
        {isFriend ? null : (
          <Button
            size="wide"
            name="添加到通讯录"
            kind={friend?.is_temporary_friend_ship_valid ? 'outline' : 'main'}
            onPress={add}
          />
        )}
      </View>
    </>
  );
}

/**
 * An empty picture id falls back to the standard head picture. The small avatar and the full
 * preview use the same address, and the preview is opened through its ref, so it needs no state
 * here.
 */
function HeadPicture({ id }: { id: string }) {
  const preview = useRef<ModalHandle>(null);
  const address = id
    ? new ServicePersonalInfo().getUrlGetUserHeaderImageData(id)
    : `${ImageRoots.CHAT_ICON}header.png`;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="查看头像"
        onPress={() => preview.current?.show()}
      >
        <Avatar address={address} size={64} />
      </TouchableOpacity>
      <ImagePreviewPopup ref={preview} showHead={address} />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { padding: 15 },
});
