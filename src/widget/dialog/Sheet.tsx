import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Colors } from '../theme';
import { ZText } from '../ZText';

/** The white body of a sheet at the bottom edge. A tap between its controls does not close it. */
export const Sheet = ({ children }: { children: ReactNode }) => (
  <Pressable accessible={false} style={styles.sheet}>
    {children}
  </Pressable>
);

interface ConfirmSheetProps {
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** A sheet whose choice counts only when it is confirmed. */
export function ConfirmSheet({ onCancel, onConfirm, children }: ConfirmSheetProps) {
  return (
    <Sheet>
      <View style={styles.buttons}>
        <Pressable role="button" style={styles.button} onPress={onCancel}>
          <ZText style={styles.cancel}>取消</ZText>
        </Pressable>
        <Pressable role="button" style={styles.button} onPress={onConfirm}>
          <ZText style={styles.confirm}>确定</ZText>
        </Pressable>
      </View>
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingBottom: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.surface,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { paddingHorizontal: 20, paddingVertical: 14 },
  cancel: { fontSize: 16, color: Colors.muted },
  confirm: { fontSize: 16, color: Colors.link },
});
