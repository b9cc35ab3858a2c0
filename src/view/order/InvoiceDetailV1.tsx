/*
 * Shows a recorded receipt: its total at once, and its goods and ticket pictures after they are
 * loaded. The total and the title come from the row in the route params, so the total stands
 * outside LoadedPage and does not depend on the request. The details are loaded by id, and each
 * picture id in them is turned into an address that serves both the thumbnail and the large view.
 */
import { StyleSheet, View } from 'react-native';

import { shortYuan } from '@/core/money';
import { NavigationService } from '@/navigation/NavigationService';
import type { InvoiceDetailParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceInvoice } from '@/service/ServiceInvoice';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SelectableText } from '@/widget/SelectableText';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** A shopping receipt that the user has recorded. Its total comes with the row that was tapped. */
export default function InvoiceDetailV1({ route }: ScreenProps<Partial<InvoiceDetailParam>>) {
  // The row may be absent; then the id and the name are undefined and the total counts as 0.
  const { id, shop_name, pay_price = 0 } = route.params.data ?? {};
  // Asked without an id, the server would begin a new receipt.
  const receipt = useLoaded(
    async () => (id ? new ServiceInvoice().callInvoiceDetail({ id }) : undefined),
    { keys: [id] },
  );
  useHeader({ title: shop_name });
  // Pictures are keyed by their address, so the ids in ticket_data need to differ from one
  // another.
  return (
    <PageContainer isGrey>
      <Section>
        <Row title="总价" value={`￥ ${shortYuan(pay_price)}`} valueStyle={TextStyles.price} />
      </Section>
      <LoadedPage of={receipt} isGrey>
        {({ goods_code_id_list: goods, ticket_data: pictures }) => (
          <>
            <Section>
              {goods.map(({ goods_name, code_id }, at) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand twice
                <View key={at} style={styles.goods}>
                  <ZText numberOfLines={1} style={styles.name}>
                    {goods_name}
                  </ZText>
                  <SelectableText style={TextStyles.detail}>条码: {code_id}</SelectableText>
                </View>
              ))}
            </Section>
            <View style={styles.pictures}>
              {pictures.map(showImageUri).map((imagePath) => (
                <ImageButton
                  key={imagePath}
                  label="查看小票"
                  source={{ uri: imagePath }}
                  style={styles.picture}
                  onPress={() => NavigationService.gotoShowLargeImage({ imagePath })}
                />
              ))}
            </View>
          </>
        )}
      </LoadedPage>
    </PageContainer>
  );
}

/**
 * map also passes an index and the array; taking just the id keeps those from reaching
 * getUrlInvoiceImage. The constant can stand below its use because it is read during a render,
 * after the module has been evaluated.
 */
const showImageUri = (id: string) => new ServiceInvoice().getUrlInvoiceImage(id);

/**
 * name takes the free width of the row, so a long name is cut within its single line while the
 * code stays beside it.
 */
const styles = StyleSheet.create({
  goods: { height: 50, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...TextStyles.body, flex: 1 },
  pictures: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  picture: { width: 110, height: 110, borderRadius: 5 },
});
