/*
 * Lists the delivery addresses as cards, each with actions to make it the default, edit it or
 * delete it. The loaded book supplies both the rows and the id of the default address. Adding and
 * editing happen on another screen, which calls back to reload the list; setting a default and
 * deleting change the held data here once the server has agreed. With a `callback` from the opener
 * the page serves as a picker.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import type { MyAddressParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { addressLine, ReceiveAddressInfo } from '@/service/records/ReceiveAddressInfo';
import { ServiceReceiveAddress } from '@/service/ServiceReceiveAddress';
import { submitOnce } from '@/widget/form/submitOnce';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { useFollowed } from '@/widget/useFollowed';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/** The user's delivery addresses. An opener with a `callback` gets the one that is tapped. */
export default function MyAddress({ route }: ScreenProps<Partial<MyAddressParam>>) {
  const { callback } = route.params;
  // The whole book comes in one load. `data` keeps the full reply because the default's id stands
  // beside the rows, not in them.
  const { list, data, setRows, reload } = useWholeList({
    load: () => new ServiceReceiveAddress().callGetReceiveAddress({}),
    rowsOf: (book) => book.receive_address_list,
    idOf: (address) => address.id,
  });
  // The mark moves at once, until the next load says where it is.
  const [book, setBook] = useFollowed(data);
  // Empty while no book is loaded or none is set as default.
  const defaultId = book?.user_default_receive_id ?? '';

  // Shared by adding and editing, which differ in title, record and default id. A new address
  // passes a blank record and an empty default id.
  const openEditor = (title: string, address: ReceiveAddressInfo, defaultAddressID: string) =>
    NavigationService.gotoAddOrUpdateAddress({
      title,
      address,
      defaultAddressID,
      // Reloads rather than patches, since the editor hands nothing back here. `void` drops the
      // promise, as nobody waits for it.
      callBack: () => void reload(),
    });
  const add = () => openEditor('新增地址', new ReceiveAddressInfo(), '');
  const edit = (address: ReceiveAddressInfo) => openEditor('修改收货地址', address, defaultId);
  useHeader({ title: '我的收货地址', right: <HeaderButton text="新增地址" onPress={add} /> });

  // As a picker, it hands over the address before leaving, so the opener has it by the time it is
  // on view again. Otherwise a tap edits the address.
  const press = (address: ReceiveAddressInfo) => {
    if (!callback) return edit(address);
    callback(address);
    NavigationService.goBackNum(1);
  };

  // Sends the id and moves the mark only on success, so a failed call leaves the old default
  // marked.
  const setDefault = (id: string) =>
    submitOnce(() => new ServiceReceiveAddress().callSetDefaultReceiveAddress({ id }), {
      // Only the id in the local copy of the book changes. Each card compares itself with that id,
      // so the old mark goes out as the new one appears: going from id 3 to 5 unmarks card 3 and
      // marks card 5. With no book held there is nothing to change.
      onSuccess: () => setBook(book && { ...book, user_default_receive_id: id }),
      toast: '设置成功',
      failure: '设置失败',
    });

  // Deletes on the server first, and the card leaves the list only on success.
  const remove = (id: string) =>
    submitOnce(() => new ServiceReceiveAddress().callDeleteReceiveAddress({ id }), {
      // Filters the rows as they are when the reply arrives, not as they were at the tap, so
      // changes made in between are kept.
      onSuccess: () => setRows((rows) => rows.filter((row) => row.id !== id)),
      toast: '删除成功',
    });

  // The upper part of a card is one press area for picking or editing; the actions lie below it,
  // so pressing one does not also count as a tap on the address.
  const card = (address: ReceiveAddressInfo) => {
    const { id, receive_name, phone } = address;
    // Worked out by comparison rather than stored on the address, so at most one id counts as the
    // default. A tap on the mark of the present default sends no request.
    const isDefault = id === defaultId;
    return (
      <View role="group" aria-label={receive_name} style={styles.card}>
        <Pressable role="button" style={styles.address} onPress={() => press(address)}>
          <View style={styles.receiver}>
            <ZText style={styles.name}>{receive_name}</ZText>
            <ZText style={TextStyles.body}>{phone}</ZText>
          </View>
          <ZText style={styles.place}>{addressLine(address)}</ZText>
        </Pressable>
        <ZSplitLine />
        <View style={styles.actions}>
          <Action
            text="设为默认"
            picture={ImageRoots.MINE_ICON + (isDefault ? 'blueCircle.png' : 'unChoiceCircle.png')}
            isChosen={isDefault}
            onPress={() => isDefault || setDefault(id)}
          />
          <View style={styles.gap} />
          <Action
            text="编辑"
            picture={`${ImageRoots.MINE_ICON}autograph.png`}
            onPress={() => edit(address)}
          />
          <Action
            text="删除"
            picture={`${ImageRoots.HOME_ICON}delete.png`}
            onPress={() => remove(id)}
          />
        </View>
      </View>
    );
  };

  return (
    <PageContainer isGrey>
      <ZFlatList {...list} footerNoMoreDataText="" renderItem={({ item }) => card(item)} />
    </PageContainer>
  );
}

interface ActionProps {
  text: string;
  picture: string;
  /** Given for the action that is a choice among the addresses. */
  isChosen?: boolean;
  onPress: () => void;
}

/**
 * Tests for `undefined` rather than for a false value: an address that is not the default passes
 * `false` and must still be announced as an unchecked radio, while edit and delete pass nothing
 * and are plain buttons.
 */
const Action = ({ text, picture, isChosen, onPress }: ActionProps) => (
  <Pressable
    role={isChosen === undefined ? 'button' : 'radio'}
    aria-checked={isChosen}
    style={styles.action}
    onPress={onPress}
  >
    <Image source={{ uri: picture }} accessible={false} style={styles.icon} />
    <ZText style={TextStyles.detail}>{text}</ZText>
  </Pressable>
);

/**
 * `gap` takes up the spare width, which keeps the default mark at the left and pushes edit and
 * delete to the right.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: Colors.surface },
  address: { padding: 15, rowGap: 8 },
  receiver: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  name: { ...TextStyles.heading, flex: 1 },
  place: { ...TextStyles.detail, lineHeight: 20 },
  actions: { paddingHorizontal: 5, flexDirection: 'row' },
  gap: { flex: 1 },
  action: {
    height: 44,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 6,
  },
  icon: { width: 18, height: 18 },
});
