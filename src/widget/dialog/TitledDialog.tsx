import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { DialogBox } from './DialogBox';
import { ModalBase, type ModalProps } from './ModalBase';

interface TitledDialogProps extends ModalProps {
  title: string;
  lines?: string[];
  /** From left to right; the last one leads on. Each acts once, when the dialog has closed. */
  buttons: { text: string; onPress?: () => void }[];
  /** Stands below the lines. */
  children?: ReactNode;
}

/** A dialog with a heading, some lines and buttons that close it. */
export const TitledDialog = ({ title, lines, buttons, children, ...modal }: TitledDialogProps) => (
  <ModalBase
    {...modal}
    renderContent={({ dismiss }) => (
      <DialogBox
        buttons={buttons.map(({ text, onPress }, at) => ({
          text,
          color: at < buttons.length - 1 ? Colors.muted : undefined,
          onPress: () => dismiss(onPress),
        }))}
      >
        <ZText role="heading" style={styles.title}>
          {title}
        </ZText>
        {lines?.map((line) => (
          <ZText key={line} style={styles.line}>
            {line}
          </ZText>
        ))}
        {children}
      </DialogBox>
    )}
  />
);

const styles = StyleSheet.create({
  title: { ...TextStyles.heading, marginVertical: 4, textAlign: 'center' },
  line: { ...TextStyles.body, marginTop: 6, lineHeight: 22, textAlign: 'center' },
});
