/*
 * Lays out a title and a column of actions in a `BottomPopDialog`. Whether it is open is the
 * owner's state: a press runs the row's action and then `close`, and the owner must answer that by
 * clearing `isOpen`. The title is a `Pressable` without a handler, so a tap on it ends there
 * instead of reaching the cover around the sheet.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { BottomPopDialog } from './BottomPopDialog';

/**
 * The texts serve as React keys, so they must differ from each other and from '取消'.
 */
interface ActionSheetProps {
  isOpen: boolean;
  close: () => void;
  /** What the actions are about. */
  title?: string;
  /** From top to bottom; "取消" follows them. */
  actions: { text: string; onPress: () => void }[];
}

/** What can be done, at the bottom edge. */
export const ActionSheet = ({ isOpen, close, title, actions }: ActionSheetProps) => (
  <BottomPopDialog
    showModal={isOpen}
    pressDarkArea={close}
    renderItem={
      <ScrollView style={styles.sheet}>
        {title ? (
          <Pressable accessible={false} style={[styles.row, styles.choice]}>
            <ZText style={styles.title} numberOfLines={2}>
              {title}
            </ZText>
          </Pressable>
        ) : null}
        {[...actions, { text: '取消', onPress: undefined }].map(({ text, onPress }) => (
          <Pressable
            key={text}
            role="button"
            style={[styles.row, onPress ? styles.choice : styles.cancel]}
            onPress={() => {
              // '取消' has no action and only closes. An action that returns a promise is not
              // awaited, so the sheet closes while it still runs.
              onPress?.();
              close();
            }}
          >
            <ZText style={styles.label}>{text}</ZText>
          </Pressable>
        ))}
      </ScrollView>
    }
  />
);

/**
 * With rows 54 high, ten need 540, more than `maxHeight`, and the sheet scrolls.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: 500,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Colors.ground,
  },
  row: {
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.surface,
  },
  choice: { marginBottom: StyleSheet.hairlineWidth },
  cancel: { marginTop: 8 },
  title: { paddingHorizontal: 15, fontSize: 13, color: Colors.muted },
  label: { fontSize: 17 },
});
