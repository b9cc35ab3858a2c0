/*
 * Turns a table of labels and navigation methods into a page of buttons, one for each entry and in
 * the same order. The header adds a picture that opens the car code settings.
 */
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PlaceholderPage } from '@/widget/page/PlaceholderPage';
import { useHeader } from '@/widget/page/useHeader';

/**
 * The methods are stored as bare references and later called without NavigationService as their
 * this, so they must not rely on it. Two entries may share a target, as the two with
 * gotoAddMemberShip do, but their labels differ.
 */
const jumps: [name: string, open: () => void][] = [
  ['机票优惠券-->机票查询', NavigationService.gotoTicketTab],
  ['共享单车', NavigationService.gotoParkingSpecification],
  ['扫一扫-->会员卡条码-->会员卡添加', NavigationService.gotoAddMemberShip],
  ['扫一扫-->商品条码', NavigationService.gotoScannerForGoods],
  ['扫一扫-->个人二维码-->电子名片二维码', NavigationService.gotoDistinguishCardQRCode],
  ['二维码聊天室', NavigationService.gotoQRcodeChatHome],
  ['优惠券第三方', NavigationService.gotoAddMemberShip],
  ['扫一扫-->未知情况-->水晶球', NavigationService.gotoCrystalBall],
  ['扫一扫-->未知情况-->水晶球留言板', NavigationService.gotoCrystalBallMessageBoard],
];

/** Opens the screens that scans lead to, without a code. */
export default function ScanIt() {
  // This jump sits in the header and is not part of the table above.
  useHeader({
    title: '扫一扫跳转',
    right: (
      <HeaderPicture
        source={{ uri: `${ImageRoots.MINE_ICON}setting.png` }}
        label="挪车码设置"
        onPress={NavigationService.gotoCarCodeSetting}
      />
    ),
  });
  return (
    <PlaceholderPage
      style={{ alignItems: 'stretch' }}
      buttons={jumps.map(([name, onPress]) => ({ name, onPress }))}
    />
  );
}
