import { StyleSheet, useWindowDimensions } from 'react-native';
import { ZText } from '../ZText';
import { DialogBox } from './DialogBox';
import { ModalBase, type ModalProps } from './ModalBase';

interface ConfirmModalContentProps extends ModalProps {
  text: string;
  /** Called when the button is pressed; closing the notice otherwise calls nothing. */
  onPress?: () => void;
}

/** A notice with one button. `tell` does the same without a dialog of the screen's own. */
export function ConfirmModalContent({ text, onPress, ...modal }: ConfirmModalContentProps) {
  const { width } = useWindowDimensions();
  return (
    <ModalBase
      {...modal}
      renderContent={({ dismiss }) => (
        <DialogBox
          style={{ width: width * 0.7 }}
          buttons={[{ text: '确定', onPress: () => dismiss(onPress) }]}
        >
          <ZText style={styles.text}>{text}</ZText>
        </DialogBox>
      )}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 17, lineHeight: 25, textAlign: 'center' },
});
