/*
 * Draws the buttons at the right of the header and the popup menu behind the second one. The menu
 * entries come from one table, which is split into the three parallel arrays that the popup takes.
 * Whether the popup is open is the only state here; everything else ends in a call to the
 * navigation service.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ScanSourceType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { PhoneStatePermission } from '@/platform/AccessRight';
import { PopupMenu } from '@/widget/dialog/PopupMenu';
import { SafetyGuardianModal } from '@/widget/dialog/SafetyGuardianModal';
import { ImageButton } from '@/widget/ImageButton';
import { WidgetIcons } from '@/widget/picture/WidgetIcons';

/**
 * Text, icon and action of an entry sit together so that the three arrays made from it share their
 * indexes. Adding or moving an entry here is enough. The navigation methods named directly are
 * read once, when the module loads.
 */
const actions: { text: string; icon: string; open: () => void }[] = [
  { text: '添加朋友', icon: 'HomeAddFriendIcon.png', open: NavigationService.gotoAddFriend },
  { text: '发起群聊', icon: 'HomeGroupChatIcon.png', open: NavigationService.gotoGroupChat },
  {
    text: '扫一扫',
    icon: 'HomeScanIcon.png',
    // Wrapped in an arrow because this target needs arguments: they tell the scanner that it was
    // opened from home.
    open: () => NavigationService.gotoQRcode({ home: true, scanSourceType: ScanSourceType.Home }),
  },
  {
    text: '扫车牌',
    icon: 'HomeSweepLicensePlateIcon.png',
    // The permission is asked at the tap and awaited before the screen opens. If it is refused,
    // the tap has no further effect here.
    open: async () => {
      const isAllowed = await PhoneStatePermission.shouldGotoPlateNumberRecog();
      if (isAllowed) NavigationService.gotoPlateNumberRecog();
    },
  },
  {
    text: '代付/拼单',
    icon: 'HomeBillPaymentIcon.png',
    open: NavigationService.gotoAddMarketPaymentDetail,
  },
];

/** The right side of the home tab's header: the shops nearby, and a menu of quick actions. */
export function HomeHeaderMenu() {
  // The setter itself is handed to the popup as closeModal, so the popup must call it with false
  // to close. Called without an argument it would store undefined, which is falsy too.
  const [showPop, setShowPop] = useState(false);
  return (
    <View style={styles.row}>
      <ImageButton
        source={{ uri: `${ImageRoots.ORVANE_ICON}newFindIcon.png` }}
        label="附近店铺"
        style={styles.shops}
        onPress={NavigationService.gotoShopList}
      />
      <ImageButton
        source={WidgetIcons.add}
        label="更多操作"
        style={styles.add}
        onPress={() => setShowPop(true)}
      />
      <PopupMenu
        show={showPop}
        closeModal={setShowPop}
        menuTexts={actions.map(({ text }) => text)}
        menuIcons={actions.map(({ icon }) => ImageRoots.HOME_ICON + icon)}
        menuFunc={actions.map(({ open }) => open)}
      />
      <SafetyGuardianModal />
    </View>
  );
}

/**
 * Both buttons have fixed sizes: the shop icon takes 24 plus margins of 10, 44 in each direction,
 * and the add icon 35 plus margins of 5, which makes 45.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  shops: { width: 24, height: 24, marginVertical: 10, marginHorizontal: 10 },
  add: { width: 35, height: 35, margin: 5 },
});
