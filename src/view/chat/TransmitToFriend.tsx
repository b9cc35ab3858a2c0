/*
 * Draws a list of twenty invented friends with two modes. In single mode a tap on a row opens a
 * popup with a fixed recipient, a sample message and a field for a note; in multiple mode the rows
 * show a checkbox and open nothing. The header button switches the mode, which is the only state
 * here, while the popup is opened through its ref.
 */
import { useRef, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { NativeCheckBox } from '@/widget/form/NativeCheckBox';
import { NearbySearchBar } from '@/widget/form/NearbySearchBar';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

const picture = { uri: `${ImageRoots.CHAT_ICON}header.png` };
/**
 * Ids run from 0 to 19 and titles count from 1, so id 0 is 好友1 and id 19 is 好友20.
 */
const rows = Array.from({ length: 20 }, (_, id) => ({ id, title: `好友${id + 1}` }));

/**
 * Shared by the rows and the popup, so both show a friend in the same way, with the same picture
 * for everyone.
 */
const Person = ({ name }: { name: string }) => (
  <View style={styles.person}>
    <Image source={picture} style={styles.picture} />
    <ZText style={styles.name}>{name}</ZText>
  </View>
);

/** The look of picking friends to forward a message to, with made-up friends. */
export default function TransmitToFriend() {
  const [isChoiceMore, setIsChoiceMore] = useState(false);
  // Holds the handle of the popup, which stays mounted below the list. The optional call in the
  // rows does nothing while the handle is not there.
  const popup = useRef<ModalHandle>(null);

  // The button names the mode that a tap leads to, not the present one: in single mode it offers
  // 多选.
  useHeader({
    title: '选择',
    right: (
      <HeaderButton
        text={isChoiceMore ? '单选' : '多选'}
        onPress={() => setIsChoiceMore(!isChoiceMore)}
      />
    ),
  });

  // The rows array is the same in both modes, so extraData tells the list that its rows also
  // depend on the mode. In multiple mode a row gets no onPress, and holdsControl tells it that a
  // checkbox sits inside.
  return (
    <PageContainer>
      <NearbySearchBar placeholder="搜索" style={styles.search} />
      <ZText style={styles.newChat}>创建新聊天</ZText>
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={rows}
        extraData={isChoiceMore}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={ZSplitLine}
        renderItem={({ item: { title } }) => (
          <PressRow
            holdsControl={isChoiceMore}
            style={styles.row}
            onPress={isChoiceMore ? undefined : () => popup.current?.show()}
          >
            <Person name={title} />
            {isChoiceMore ? <NativeCheckBox /> : null}
          </PressRow>
        )}
      />
      <ModalBase
        ref={popup}
        renderContent={({ dismiss }) => (
          <DialogBox
            buttons={[
              { text: '发送', onPress: () => {} },
              { text: '取消', color: '#666', onPress: dismiss },
            ]}
          >
            <ZText style={styles.to}>发送给:</ZText>
            <Person name="小雨" />
            <ZText style={styles.preview} numberOfLines={2}>
              周末一起去爬山吧，七点在地铁站集合
            </ZText>
            <ZTextInput placeholder="给朋友留言" style={styles.note} />
          </DialogBox>
        )}
      />
    </PageContainer>
  );
}

/**
 * person grows to fill the row, which pushes the checkbox to the far end, and may shrink to leave
 * room for it. With a picture of 50 and a padding of 8 above and below, a row is at least 66 high.
 */
const styles = StyleSheet.create({
  search: { marginTop: 10, marginHorizontal: 15 },
  newChat: { padding: 15, fontSize: 16 },
  row: { paddingHorizontal: 15, paddingVertical: 8 },
  person: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  picture: { width: 50, height: 50, borderRadius: 5 },
  name: { fontSize: 17 },
  to: { marginBottom: 10, fontSize: 17, fontWeight: '600' },
  preview: { marginVertical: 12, fontSize: 14, lineHeight: 20, color: Colors.muted },
  note: { height: 36, paddingHorizontal: 10, fontSize: 15, backgroundColor: Colors.ground },
});
