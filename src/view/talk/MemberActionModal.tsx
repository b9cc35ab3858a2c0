/*
 * Offers three actions on a person and leaves the work to the handlers it was given; it keeps no
 * state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/widget/Button';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { Colors } from '@/widget/theme';

interface MemberActionModalProps {
  _dialogVisible: boolean;
  /**
   * The handlers get no argument, so the owner must remember which person is meant.
   */
  _addBlack: () => void;
  _excuse: () => void;
  _Kicking: () => void;
}

/** What can be done about a person. Only its owner closes it. */
export function MemberActionModal(props: MemberActionModalProps) {
  // The layer is unmounted while hidden, not merely made invisible.
  if (!props._dialogVisible) return null;
  return (
    <ModalLayer animationType="slide" onRequestClose={() => {}}>
      <View style={styles.box}>
        <Button kind="link" name="拉黑" onPress={props._addBlack} />
        <Button kind="link" name="禁言" onPress={props._excuse} />
        <Button kind="link" name="踢人" onPress={props._Kicking} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 200,
    margin: 'auto',
    padding: 10,
    borderRadius: 6,
    backgroundColor: Colors.surface,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
});
