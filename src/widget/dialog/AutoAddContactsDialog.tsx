/*
 * Reads a stored flag when mounted and, if it is not set, shows a dialog whose second button leads
 * to the privacy page. The flag is written as soon as the offer is made, so mounting this again
 * later shows nothing.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MineStorage } from '@/core/featureStorage';
import { NavigationService } from '@/navigation/NavigationService';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { DialogBox } from './DialogBox';
import { ModalBase } from './ModalBase';

/** Offers each user once to become friends with the people in the phone's contacts. */
export function AutoAddContactsDialog() {
  // Stays false until the storage has answered, so the dialog cannot flash up for someone who has
  // already seen it.
  const [isOffered, setOffered] = useState(false);
  useEffect(() => {
    void MineStorage.getFirstFriend().then((wasOffered) => {
      if (wasOffered) return;
      setOffered(true);
      // Set on showing, not on an answer: closing by the cover or the back key also counts as
      // having been asked.
      void MineStorage.setFirstFriend(true);
    });
  }, []);

  // `ModalBase` is mounted only now, and `startsOpen` opens it at once. After closing it stays
  // mounted but draws nothing, so `isOffered` need not be reset.
  if (!isOffered) return null;
  return (
    <ModalBase
      startsOpen
      renderContent={({ dismiss }) => (
        <DialogBox
          buttons={[
            { text: '暂\u2003不', color: Colors.muted, onPress: () => dismiss() },
            { text: '去设置', onPress: () => dismiss(() => NavigationService.gotoPrivacy()) },
          ]}
        >
          <ZText style={styles.title}>自动添加通讯录好友</ZText>
          <ZText style={styles.text}>
            如果你和好友的手机通讯录中互存了手机号码，即可直接发起聊天，无需手动添加好友。是否开启此功能？
          </ZText>
          <ZText style={styles.text}>你也可以稍后在"个人中心"-"聊天管理"中进行设置</ZText>
        </DialogBox>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 4, fontSize: 16, fontWeight: '500', textAlign: 'center' },
  text: { marginTop: 6, fontSize: 14, lineHeight: 21, color: Colors.muted },
});
