/*
 * Loads one person's profile by id and shows picture, summary, recent goods and labels, with
 * buttons below to chat or to ask for friendship. The page component owns the loaded profile, the
 * label dialog and its text, while Profile draws the person and reports presses on labels through
 * askLabel. That opens the dialog, and confirming it sends the label. After a success the dialog
 * closes and the profile is loaded again, so the label counts come from the service rather than
 * being worked out here.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { FriendSourceType, ScanCodeType } from '@/core/enumerations';
import { toast } from '@/core/events';
import { chatWithMeetUser } from '@/navigation/meetChat';
import { NavigationService } from '@/navigation/NavigationService';
import type { FriendSourceParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  type GoodsInfo,
  ServicePersonalInfo,
  type UserDetailInfo,
} from '@/service/ServicePersonalInfo';
import { Button } from '@/widget/Button';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { refused, submitOnce } from '@/widget/form/submitOnce';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { LargePicture } from '@/widget/picture/LargePicture';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block } from '@/widget/row/Section';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, ScreenDimensions, TextStyles } from '@/widget/theme';
import { objectPicture } from '@/widget/thing/objectKinds';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';
import { constellationName, NameLine, PersonLabels } from './PersonLines';
import { PlateBadge } from './PlateBadge';

/** The page of somebody whom the user has come across: at a code, a car, a comment. */
export default function MeetPersonDetails({ route }: ScreenProps<FriendSourceParam>) {
  // The source decides whether chatting is offered, and it also goes along with the profile
  // request, a new label and a friend request. The scan name is used for the chat alone.
  const { id = '', sourceType = FriendSourceType.Meet, scanName = '' } = route.params;
  const tap = useSingleTap();
  const [showModal, setShowModal] = useState(false);
  // Kept by the page and not by the dialog, so a text left behind by cancelling is there again
  // when the dialog is next opened without a label.
  const [inputContent, setInputContent] = useState('');
  const profile = useLoaded(() =>
    new ServicePersonalInfo().callGetUserPersonalDetailInfo({
      id,
      type: sourceType,
      recent_day_num: 1,
      recent_Goods_count: 5,
    }),
  );
  useHeader({ title: '主页' });

  const submit = async () => {
    const label = { source_type: sourceType, id, label: inputContent };
    // An empty text takes the way of refused instead of the service, so submitOnce deals with both
    // cases and one check of its result is enough. Only the empty string is refused here; a single
    // space is sent.
    const add = async () =>
      inputContent
        ? new ServicePersonalInfo().callAddUserPersonalLabels(label)
        : refused('内容不能为空');
    // A falsy result ends here with the dialog still open and its text in place, so the user can
    // correct it and confirm again.
    if (!(await submitOnce(add, { onSuccess: () => toast('添加成功') }))) return;
    setShowModal(false);
    // Not awaited, so the dialog need not wait for the second request.
    void profile.reload();
  };

  // Pressing an existing label passes it in, which lets the user add the same one with a single
  // confirmation. The other chips pass nothing. Chip calls its handler without the press event,
  // which would otherwise arrive here as the label.
  const askLabel = (label?: string) => {
    if (label !== undefined) setInputContent(label);
    setShowModal(true);
  };

  // Handed to LoadedPage as its footer, because which buttons appear depends on the loaded person.
  const buttons = ({ is_self, is_friend }: UserDetailInfo) => {
    // A friend with the Meet source gets the chat button alone, a stranger from another source
    // gets the friend button alone, and a stranger with the Meet source gets both. The user's own
    // page gets neither.
    const canChat = !is_self && sourceType === FriendSourceType.Meet;
    const canAdd = !is_self && !is_friend;
    // An empty row would still show its padding and background, hence null.
    if (!canChat && !canAdd) return null;
    return (
      <View style={styles.buttons}>
        {canChat ? (
          <Button
            name="发送消息"
            style={styles.button}
            onPress={() => tap(() => chatWithMeetUser(id, scanName))}
          />
        ) : null}
        {canAdd ? (
          <Button
            kind="outline"
            name="加为好友"
            style={styles.button}
            onPress={() =>
              NavigationService.gotoFriendVerification({ requestAddId: id, sourceType })
            }
          />
        ) : null}
      </View>
    );
  };

  // The dialog is mounted only while showModal is true. Its close request is answered with
  // nothing, so it goes away by the cancel button or after a label was added.
  return (
    <>
      <LoadedPage of={profile} isGrey footer={buttons}>
        {(person) => <Profile person={person} askLabel={askLabel} />}
      </LoadedPage>
      {showModal ? (
        <ModalLayer animationType="fade" onRequestClose={() => {}}>
          <View style={styles.cover}>
            <DialogBox
              buttons={[
                { text: '取消', color: Colors.muted, onPress: () => setShowModal(false) },
                { text: '确定', onPress: submit },
              ]}
            >
              <ZText style={styles.dialogTitle}>添加标签</ZText>
              <ZTextInput
                placeholder="最多输入30个字哦"
                maxLength={30}
                selectTextOnFocus
                value={inputContent}
                onChangeText={setInputContent}
                style={styles.input}
              />
            </DialogBox>
          </View>
        </ModalLayer>
      ) : null}
    </>
  );
}

/**
 * A label is shown with its count, but askLabel gets the bare label: "kind (3)" on the chip puts
 * "kind" in the dialog. A person without labels gets two chips for adding, one in words and one
 * with a picture.
 */
function Profile({ person, askLabel }: { person: UserDetailInfo; askLabel(label?: string): void }) {
  // Entries without a name are dropped, since they would give a blank tile. If three arrive and
  // one has no name, two are shown; if none is left, a sentence takes the strip's place.
  const recent = person.recent_goods.filter(({ goods_name }) => goods_name);
  // The large picture view wants a full address, while Avatar takes the image id.
  const url = new ServicePersonalInfo().getUrlGetUserHeaderImageData(person.head_image_id);
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel="查看头像"
        onPress={() => NavigationService.gotoChatShowLargePic({ url })}
      >
        <Avatar picture={person.head_image_id} style={styles.head} />
      </Pressable>
      <View style={styles.summary}>
        <NameLine {...person} />
        <ZText style={TextStyles.detail}>{`个性签名:${person.self_signature}`}</ZText>
        <PersonLabels {...person} />
      </View>
      <Block title="个人信息" style={styles.lines}>
        <ZText style={TextStyles.body}>
          {`星座: ${constellationName(person.constellation) ?? '保密'}`}
        </ZText>
        <ZText style={TextStyles.body}>{`行业: ${person.industry || '保密'}`}</ZText>
      </Block>
      <Block title="最近浏览">
        {recent.length > 0 ? (
          <ScrollView horizontal contentContainerStyle={styles.strip}>
            {recent.map((goods) => (
              <HistoryItem key={`${goods.goods_code} ${goods.goods_name}`} {...goods} />
            ))}
          </ScrollView>
        ) : (
          <ZText style={TextStyles.detail}>此用户很懒，没有留下任何足迹呢～</ZText>
        )}
      </Block>
      <Block title="标签" style={styles.chips}>
        {person.labels.map(({ label, comments }) => (
          <Chip key={label} text={`${label} (${comments})`} onPress={() => askLabel(label)} />
        ))}
        {person.labels.length === 0 ? (
          <Chip text="还没有标签，快去添加" onPress={askLabel} />
        ) : null}
        <Chip onPress={askLabel} />
      </Block>
    </>
  );
}

/**
 * For a car the name is the plate number, so it is drawn as a badge and needs no picture. Other
 * goods get a picture 70 in size and a name cut to one line, as wide as the picture.
 */
const HistoryItem = ({ goods_name, goods_type, goods_head_image_id }: GoodsInfo) =>
  goods_type === ScanCodeType.ScanCode_Type_Car_Brand ? (
    <PlateBadge plate={goods_name} size={13} />
  ) : (
    <View style={styles.goods}>
      <LargePicture url={objectPicture(goods_type, goods_head_image_id)} size={70} />
      <ZText style={styles.goodsName} numberOfLines={1}>
        {goods_name}
      </ZText>
    </View>
  );

/** Without a text it adds a label. */
const Chip = ({ text, onPress }: { text?: string; onPress: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel={text ?? '添加标签'}
    style={styles.chip}
    onPress={() => onPress()}
  >
    <ThumbRoom />
    {text ? (
      <ZText style={styles.chipText}>{text}</ZText>
    ) : (
      <Image source={ExploreImages.addPic} style={styles.add} />
    )}
  </Pressable>
);

/**
 * The head is 0.8 times as high as the screen is wide, so a width of 400 gives 320. That width is
 * read once, when the module loads, and does not follow a later change. A chip's minimum height of
 * 32 is twice its radius, which gives a chip of one line fully round ends.
 */
const styles = StyleSheet.create({
  head: { width: '100%', height: ScreenDimensions().width * 0.8, borderRadius: 0 },
  summary: { padding: 15, rowGap: 8, backgroundColor: Colors.surface },
  lines: { rowGap: 10 },
  strip: { columnGap: 12 },
  goods: { width: 70, rowGap: 4 },
  goodsName: { ...TextStyles.note, textAlign: 'center' },
  chips: { marginBottom: 10, flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: 14,
    paddingVertical: 6,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.brandTint,
  },
  chipText: { fontSize: 13, color: Colors.link },
  add: { width: 18, height: 18 },
  buttons: { padding: 12, flexDirection: 'row', columnGap: 12, backgroundColor: Colors.surface },
  button: { flex: 1 },
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  dialogTitle: { ...TextStyles.heading, marginBottom: 14, textAlign: 'center' },
  input: { paddingHorizontal: 10, borderRadius: 6, fontSize: 15, backgroundColor: Colors.ground },
});
