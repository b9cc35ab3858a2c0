/*
 * Loads one receipt by the id in the route and shows its pictures above its bar codes. `useLoaded`
 * holds the request and its result, and `LoadedPage` passes the record to the function that draws
 * both blocks.
 */
import { StyleSheet } from 'react-native';

import type { ToolRoutes } from '@/navigation/params/tool';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceReceipt } from '@/service/ServiceReceipt';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The older page of a receipt: its pictures and bar codes. */
export default function InvoiceDetail({
  route,
}: ScreenProps<Partial<ToolRoutes['InvoiceDetail']>>) {
  // The route's `data` may be absent, which leaves `id` undefined. The loader then resolves to
  // undefined without sending a request. As the id is also the load key, another id means another
  // receipt.
  const id = route.params.data?.id;
  // Asked without an id, the server would begin a new receipt.
  const receipt = useLoaded(
    async () => (id ? new ServiceReceipt().callInvoiceDetail(id) : undefined),
    { keys: [id] },
  );
  useHeader({ title: '小票详情' });
  // Pictures are keyed by their address, so the addresses within one receipt need to differ. Codes
  // may repeat and are therefore keyed by position.
  return (
    <LoadedPage of={receipt} isGrey>
      {({ invoice_pic_list, goods_code_list }) => (
        <>
          <Block title="小票图片" style={styles.list}>
            {invoice_pic_list.map(({ img }) => (
              <Picture key={img} uri={img} label="小票" style={styles.picture} />
            ))}
          </Block>
          <Block title="商品条码" style={styles.list}>
            {goods_code_list.map(({ goods_code }, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand twice
              <ZText key={at} style={TextStyles.body}>
                {goods_code}
              </ZText>
            ))}
          </Block>
        </>
      )}
    </LoadedPage>
  );
}

const styles = StyleSheet.create({ list: { rowGap: 10 }, picture: { width: 80, height: 40 } });
