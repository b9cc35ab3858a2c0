/*
 * Shows a member card's number in a modal, as a barcode and as a QR code. Closing only dismisses
 * the modal, while reporting hands a callback to dismiss, so that the feedback page is opened by
 * way of the closing dialog and not straight from the press. The caller's modal properties are
 * spread after the animation type and can replace it.
 */
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { ModalBase, type ModalProps } from '@/widget/dialog/ModalBase';
import { ImageButton } from '@/widget/ImageButton';
import { Barcode } from '@/widget/picture/Barcode';
import { QRCode } from '@/widget/picture/QRCode';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface MemberCodeDialogProps extends ModalProps {
  /**
   * May be missing. The empty default does not pass isPlainText, so the barcode is left out. The
   * same goes for a number with Chinese characters, which gets the QR code alone.
   */
  cardNumber?: string;
  /**
   * Goes into the report only; the dialog does not show it.
   */
  cardId: string;
}

/** What bars can hold. */
const isPlainText = (text: string) => /^[ -~]+$/.test(text);

/** A card's number over the page, with a way to report that it does not work. */
export function MemberCodeDialog({ cardNumber = '', cardId, ...modal }: MemberCodeDialogProps) {
  // Comes from a hook, so the panel follows a rotation: in a window 400 wide it takes 320.
  const { width } = useWindowDimensions();
  const report = () => NavigationService.gotoQRFeedBack({ CardId: cardId });
  return (
    <ModalBase
      showAnimationType="timing"
      {...modal}
      renderContent={({ dismiss }) => (
        <View style={styles.content}>
          <View style={[styles.panel, { width: width * 0.8 }]}>
            {isPlainText(cardNumber) ? (
              <Barcode value={cardNumber} height={50} barWidth={2} />
            ) : null}
            <QRCode value={cardNumber} size={150} label="会员二维码" />
          </View>
          <View style={styles.string} />
          <ImageButton
            source={{ uri: `${ImageRoots.ORVANE_ICON}close.png` }}
            label="关闭"
            style={styles.close}
            onPress={() => dismiss()}
          />
          <Pressable role="button" style={styles.report} onPress={() => dismiss(report)}>
            <Image source={{ uri: `${ImageRoots.ORVANE_ICON}warning.png` }} style={styles.sign} />
            <ZText style={styles.reportText}>问题反馈</ZText>
          </Pressable>
        </View>
      )}
    />
  );
}

/**
 * The string is a line one unit wide that joins the panel to the close button.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  panel: {
    padding: 24,
    alignItems: 'center',
    rowGap: 20,
    borderRadius: 10,
    backgroundColor: Colors.surface,
  },
  string: { width: 1, height: 30, backgroundColor: Colors.surface },
  close: { width: 25, height: 25, tintColor: Colors.surface },
  report: { height: 44, marginTop: 80, flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  sign: { width: 18, height: 18 },
  reportText: { fontSize: 15, color: Colors.surface },
});
