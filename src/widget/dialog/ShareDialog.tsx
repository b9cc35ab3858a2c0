/*
 * Shows a sheet at the bottom edge with a row of places to share to and a cancel button. The
 * caller owns whether it is shown: the cover, the back key, the cancel button and the WeChat
 * targets report the wish to close through closeModal. The optional targets are put in by flags,
 * while the width of each comes from numMethod and not from their count.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { edges } from '../page/edges';
import { Colors } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';
import { ModalLayer } from './ModalLayer';

interface ShareDialogProps {
  show: boolean;
  /** How many places to share to stand side by side. */
  numMethod: number;
  showLumo?: boolean;
  showWeiBo?: boolean;
  wxShareTimeLine: () => void;
  wxShareFri: () => void;
  /** Called with false when the sheet wants to close. */
  closeModal: (show: boolean) => void;
}

/** Asks where a link is to go. */
export function ShareDialog({ show, numMethod, closeModal, ...props }: ShareDialogProps) {
  // Unmounts the layer and with it the back key's listener. A hook added to this component must
  // stand above this line.
  if (!show) return null;
  const close = () => closeModal(false);
  // Builds a press handler that starts the sharing and then closes the sheet at once, without
  // waiting for a result.
  const thenClose = (share: () => void) => () => {
    share();
    close();
  };
  // A flag that is off leaves false or undefined in the list, which the filter drops. The order
  // stays fixed: with showWeiBo alone it is 朋友圈, 微博, 微信好友.
  const targets = [
    props.showLumo && { name: 'Lumo', icon: 'LumoICon1', share: () => showAlert('分享', 'Lumo') },
    { name: '朋友圈', icon: 'friendCricleIcon', share: thenClose(props.wxShareTimeLine) },
    props.showWeiBo && { name: '微博', icon: 'wbIcon', share: () => showAlert('分享', '微博') },
    { name: '微信好友', icon: 'wxIcon', share: thenClose(props.wxShareFri) },
  ].filter((target) => target !== false && target !== undefined);
  // Anything but 2, 3 or 4 falls back to one target across the full width: 2 gives each 50%, 5
  // gives each 100%.
  const columns = [2, 3, 4].includes(numMethod) ? numMethod : 1;

  return (
    <ModalLayer animationType="fade" onRequestClose={close}>
      <Pressable accessibilityLabel="关闭分享" style={styles.cover} onPress={close} />
      <View style={[styles.panel, edges.bottom > 0 && styles.clearOfBar]}>
        <View style={styles.targets}>
          {targets.map(({ name, icon, share }) => (
            <Pressable
              key={name}
              role="button"
              style={[styles.target, { width: `${100 / columns}%` }]}
              onPress={share}
            >
              <Image
                source={{ uri: `${ImageRoots.MINE_ICON}${icon}.png` }}
                accessible={false}
                style={styles.icon}
              />
              <ZText style={styles.name}>{name}</ZText>
            </Pressable>
          ))}
        </View>
        <ZSplitLine />
        <Pressable role="button" style={styles.cancel} onPress={close}>
          <ZText style={styles.cancelText}>取消</ZText>
        </Pressable>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  panel: { position: 'absolute', bottom: 0, width: '100%', backgroundColor: Colors.surface },
  clearOfBar: { paddingBottom: 10 },
  targets: { flexDirection: 'row', paddingVertical: 22 },
  target: { alignItems: 'center', rowGap: 8 },
  icon: { width: 50, height: 50 },
  name: { fontSize: 14, color: Colors.muted },
  cancel: { height: 50, alignItems: 'center', justifyContent: 'center' },
  cancelText: { fontSize: 16 },
});
