/*
 * Shows a modal card of thanks with two fixed steps, each already bearing its check mark; no
 * progress is tracked. Visibility depends on the owner's `show` and on a local memory of the
 * properties it was closed with, so the dialog vanishes at once even if the owner does not react.
 * `release` is separate and merely shows an alert.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

interface SyncDialogProps {
  show: boolean;
  /**
   * The argument is always `false`, so an owner can pass a boolean state setter as it is.
   */
  closeModal: (show: false) => void;
}

export const release = () => showAlert('发布成功');

/** Thanks whoever has reported a bicycle. */
export function VirtualTicketSyncDialog(props: SyncDialogProps) {
  // Closed, it stays so until its owner gives it properties anew.
  const [closedWith, setClosedWith] = useState<SyncDialogProps>();
  // Compares object identity, not contents. A render caused by the local state keeps the same
  // `props` object, so the dialog stays hidden; a render of the owner makes a new object, and if
  // `show` is still true the dialog appears again.
  if (!props.show || closedWith === props) return null;

  // Reached from the modal's close request and from a press on the cover. The card lies inside
  // that Pressable, so a press on it closes too.
  function closeModal() {
    setClosedWith(props);
    props.closeModal(false);
  }
  return (
    <ModalLayer onRequestClose={closeModal}>
      <Pressable style={styles.cover} onPress={closeModal}>
        <View style={styles.card}>
          <ZText style={styles.heading}>感谢文明城市有你</ZText>
          <ZSplitLine />
          {['正在同步给政府', '正在同步给运营商'].map((step) => (
            <View key={step} style={styles.row}>
              <ZText style={styles.step}>{step}</ZText>
              <ZText style={TextStyles.detail}>......</ZText>
              <Image
                source={{ uri: `${ImageRoots.EXPLORE_ICON}checkMark.png` }}
                style={styles.mark}
              />
            </View>
          ))}
        </View>
      </Pressable>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  card: { width: 300, padding: 20, rowGap: 16, borderRadius: 10, backgroundColor: Colors.surface },
  heading: { ...TextStyles.heading, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  step: { ...TextStyles.detail, flex: 1 },
  mark: { width: 24, height: 24 },
});
