import { Pressable, StyleSheet, View } from 'react-native';

import { ModalBase, type ModalProps } from './ModalBase';
import { ZText } from './ZText';

export interface ModalAlertDialogProps extends ModalProps {
  messageText?: string;
  messageTextColor?: string;
  messageTextSize?: number;
  positiveText?: string;
  positiveColor?: string;
  positiveSize?: number;
  negativeText?: string;
  negativeColor?: string;
  negativeSize?: number;
  /** The answer, once the dialog has closed. Closing it in another way is none. */
  onPress?: (isPositive: boolean) => void;
}

export function ModalAlertDialog({
  messageText = '确定删除?',
  messageTextColor = '#444444',
  messageTextSize = 14,
  positiveText = '确定',
  positiveColor = '#1097D5',
  positiveSize = 16,
  negativeText = '取消',
  negativeColor = '#666666',
  negativeSize = 16,
  onPress,
  ...modal
}: ModalAlertDialogProps) {
  return (
    <ModalBase
      {...modal}
      renderContent={({ dismiss }) => (
        <View style={styles.box}>
          <View style={styles.messageArea}>
            <ZText style={[styles.message, { color: messageTextColor, fontSize: messageTextSize }]}>
              {messageText}
            </ZText>
          </View>
          <View style={styles.buttons}>
            <Pressable
              role="button"
              style={styles.button}
              onPress={() => dismiss(() => onPress?.(true))}
            >
              <ZText style={{ color: positiveColor, fontSize: positiveSize }}>{positiveText}</ZText>
            </Pressable>
            <View style={styles.divider} />
            <Pressable
              role="button"
              style={styles.button}
              onPress={() => dismiss(() => onPress?.(false))}
            >
              <ZText style={{ color: negativeColor, fontSize: negativeSize }}>{negativeText}</ZText>
            </Pressable>
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 307, minHeight: 150, borderRadius: 6, backgroundColor: 'white' },
  messageArea: { flex: 1, padding: 15, justifyContent: 'center' },
  message: { lineHeight: 20, fontWeight: '100', textAlign: 'center' },
  buttons: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 0.5,
    borderColor: '#e6e6e6',
  },
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: 28, backgroundColor: '#e6e6e6' },
});
