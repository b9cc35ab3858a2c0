/*
 * Fetches what a seller delivered for an order, decrypts it and shows it as a barcode, a QR code
 * or text that can be selected. openEnvelope reduces the reply to a type and a content, and
 * LoadedPage passes these on to Content. Content rules out an unusable type first, then an empty
 * content, and only then picks the form.
 */
import { StyleSheet } from 'react-native';

import { VirtualType } from '@/core/orderStates';
import { Util } from '@/core/Util';
import type { OrderIdentityParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceOrderList } from '@/service/ServiceOrderList';
import { ListNotice } from '@/widget/list/ListNotice';
import { useHeader } from '@/widget/page/useHeader';
import { Barcode } from '@/widget/picture/Barcode';
import { QRCode } from '@/widget/picture/QRCode';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { SelectableText } from '@/widget/SelectableText';
import { TextStyles } from '@/widget/theme';

/** The content is empty when it does not decrypt: the envelope is another user's work. */
async function openEnvelope(order_id: string) {
  const reply = await new ServiceOrderList().callGetVirtualMessageByOrderIdAndUser({ order_id });
  // Two failures are kept apart: a failed request gives no value at all, while content that does
  // not decrypt still gives its type, so that Content can tell the buyer to turn to the seller.
  if (!reply.success) return undefined;
  const { type, secretKey, data } = reply.data;
  try {
    return { type, content: Util.getAESDecodeCardNumber(secretKey, data) };
  } catch {
    return { type, content: '' };
  }
}

/** The virtual goods that a seller has delivered. */
export default function VirtualMessage({ route }: ScreenProps<Partial<OrderIdentityParam>>) {
  const { orderId = '' } = route.params;
  const delivery = useLoaded(() => openEnvelope(orderId), { keys: [orderId] });
  useHeader({ title: '发货信息' });
  return (
    <LoadedPage of={delivery} style={styles.page}>
      {(opened) => <Content {...opened} />}
    </LoadedPage>
  );
}

/**
 * The list of known types, against which a number from the server is checked. An unknown one is
 * treated like a type that was not set.
 */
const kinds: number[] = Object.values(VirtualType);

function Content({ type, content }: { type: number; content: string }) {
  // This comes before the check for content. In the other order, an order without any card data
  // would be reported as unreadable.
  if (type === VirtualType.VirtualType_NoSet || !kinds.includes(type)) {
    return <ListNotice>该订单没有卡密信息</ListNotice>;
  }
  if (!content) return <ListNotice>发货内容无法读取,请及时联系卖家</ListNotice>;
  switch (type) {
    case VirtualType.VirtualType_BarCode:
      // Content that fails this check does not reach Barcode: the buyer gets a notice in place of
      // the bars.
      if (!Util.IsLetterOrNumber(content)) {
        return <ListNotice>该条码不可用,请及时联系卖家</ListNotice>;
      }
      return <Barcode value={content} height={50} barWidth={2} />;
    case VirtualType.VirtualType_QRCode:
      return <QRCode value={content} size={150} />;
    // Any other known type is shown as text, so a member added to VirtualType ends up here until
    // it gets a case of its own.
    default:
      return <SelectableText style={styles.text}>{content}</SelectableText>;
  }
}

const styles = StyleSheet.create({
  page: { padding: 24, alignItems: 'center', justifyContent: 'center' },
  text: { ...TextStyles.heading, maxWidth: '100%', fontSize: 22, textAlign: 'center' },
});
