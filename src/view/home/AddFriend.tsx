/*
 * Offers four ways to a new friend: searching by phone number, showing one's own code, scanning a
 * code and picking from the phone's contacts. Each only navigates to another screen. The search
 * and, outside iOS, the contact list first pass a check of the contacts permission.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { toast } from '@/core/events';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { AccessRight } from '@/platform/AccessRight';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ImageTitleRow } from '@/widget/row/ImageTitleRow';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

/**
 * Takes the navigation as a function so that it runs only after the check has answered. When
 * access is refused the user stays here and a toast points to the settings.
 */
async function withContacts(open: () => void): Promise<void> {
  if (await AccessRight.accessRightCheck(AccessRight.contacts)) open();
  else toast('请在设置中允许访问通讯录权限');
}

/** The ways to find new friends. */
export default function AddFriend() {
  useHeader({ title: '添加朋友' });
  return (
    <PageContainer style={styles.page}>
      <PressRow
        onPress={() => withContacts(NavigationService.gotoSearchFriend)}
        style={styles.search}
      >
        <Image source={{ uri: `${ImageRoots.CHAT_ICON}search.png` }} style={styles.magnifier} />
        <ZText style={styles.hint}>手机号</ZText>
      </PressRow>
      <Pressable role="button" style={styles.ownCode} onPress={NavigationService.gotoMineQRCode}>
        <ZText style={styles.ownCodeText}>我的二维码</ZText>
        <Image source={{ uri: `${ImageRoots.HOME_ICON}QRcode1.png` }} style={styles.code} />
      </Pressable>
      <ImageTitleRow
        image={`${ImageRoots.HOME_ICON}scanAddFriend.png`}
        title="扫一扫"
        msg="扫描二维码名片"
        onPress={() => NavigationService.gotoQRcode({ addFriend: true })}
      />
      <ZSplitLine />
      <ImageTitleRow
        image={`${ImageRoots.HOME_ICON}contactsAddFriend.png`}
        title="手机联系人"
        msg="添加或邀请通讯录朋友"
        onPress={() => {
          // On iOS the list opens at once, without a check on this screen. Elsewhere the check
          // comes first, and void marks that its promise is deliberately not awaited.
          if (Util.isIOSPlatform()) NavigationService.gotoMailList();
          else void withContacts(NavigationService.gotoMailList);
        }}
      />
    </PageContainer>
  );
}

/**
 * The page's grey shows through the margins of 20 above and below the code row, which sets it
 * apart from the rows around it.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 20, backgroundColor: '#E4E4E4' },
  search: { height: 44, justifyContent: 'center', columnGap: 4 },
  magnifier: { width: 25, height: 25 },
  hint: { fontSize: 16, color: Colors.disabled },
  ownCode: {
    height: 60,
    marginVertical: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 30,
    backgroundColor: Colors.surface,
  },
  ownCodeText: { fontSize: 20 },
  code: { width: 20, height: 20 },
});
