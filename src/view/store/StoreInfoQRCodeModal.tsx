/*
 * Asks the service for the store's code and draws the url it returns as a QR code.
 */
import { StyleSheet } from 'react-native';
import { ServiceGenQRCode } from '@/service/ServiceGenQRCode';
import { useHeader } from '@/widget/page/useHeader';
import { QRCode } from '@/widget/picture/QRCode';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';

/** The code by which others find the user's store. */
export default function StoreInfoQRCodeModal() {
  useHeader({ title: '店铺二维码' });
  // The code is drawn from the loaded answer, so there is no square with an empty value while
  // waiting.
  const code = useLoaded(() => new ServiceGenQRCode().callGetShopQRCode());
  return (
    <LoadedPage of={code} style={styles.page}>
      {({ url }) => <QRCode value={url} size={240} label="店铺二维码" />}
    </LoadedPage>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 70, alignItems: 'center' } });
