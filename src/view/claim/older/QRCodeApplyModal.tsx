import { Pressable, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { ClaimApi, type ClaimCodeRequest } from '@/service/ClaimApi';
import { Button } from '@/widget/Button';
import { ModalLayer } from '@/widget/dialog/ModalLayer';
import { QRCode } from '@/widget/picture/QRCode';
import { NotLoaded } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';

interface QRCodeApplyModalProps {
  data: ClaimCodeRequest;
  show: boolean;
  closeModal: (show: false) => void;
}

/** A claim's code. It is asked for once, before it is shown. */
export function QRCodeApplyModal({ data, show, closeModal }: QRCodeApplyModalProps) {
  const code = useLoaded(() => new ClaimApi().callGetQRCode(data));
  const urlStr = code.data?.url ?? '';
  // This return has to stay below useLoaded: React needs the same hooks on each render, shown or
  // hidden.
  if (!show) return null;
  const close = () => closeModal(false);
  const apply = () => {
    // Closing comes first, so the layer is not still open over this page when the user returns.
    close();
    NavigationService.gotoGetQRCode({ urlStr, claimId: data.id });
  };
  return (
    <ModalLayer onRequestClose={close}>
      <View style={styles.veil}>
        <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={close} />
        <View style={styles.box}>
          {code.data ? <QRCode value={urlStr} size={230} /> : <NotLoaded of={code} />}
        </View>
        <Button name="免费申请" onPress={apply} />
      </View>
    </ModalLayer>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  veil: { ...centred, flex: 1, rowGap: 20, backgroundColor: Colors.veil },
  box: { ...centred, width: 260, height: 260, borderRadius: 5, backgroundColor: Colors.surface },
});
