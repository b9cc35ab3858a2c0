/*
 * Loads the dispute steps of one order and lists them, each with a tag for the side that spoke,
 * its reason and its pictures. The steps are fetched as one whole list by order id, and rows are
 * keyed by their position, because no field of a step is used as an id.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderIdentityParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { type DisputeFlow, ServicePaymentOrder } from '@/service/ServicePaymentOrder';
import { useWholeList } from '@/widget/list/usePagedList';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Tag } from '@/widget/Tag';
import { ShownPictures } from './offerParts';

/** What the two sides of an order have said and shown, step by step. */
export default function DisputeList({ route }: ScreenProps<Partial<OrderIdentityParam>>) {
  const { orderId: order_id = '' } = route.params;
  const { list } = useWholeList({
    load: () => new ServicePaymentOrder().callDisputeFlow({ order_id }),
  });
  useHeader({});
  return (
    <PageContainer>
      <ZFlatList
        {...list}
        keyExtractor={(_step, at) => String(at)}
        renderItem={({ item }) => <Step step={item} />}
        ItemSeparatorComponent={SeparatorBar}
      />
    </PageContainer>
  );
}

/**
 * `is_mine` decides both the wording and the tone of the tag. The tighter margin applies only when
 * there are pictures; otherwise the style is false, which React Native ignores.
 */
const Step = ({ step: { is_mine, reason, images } }: { step: DisputeFlow }) => (
  <View>
    <Tag text={is_mine ? '我' : '对方'} tone={is_mine ? 'info' : 'warning'} style={styles.who} />
    <InfoRows
      labelWidth={34}
      style={images.length > 0 && styles.abovePictures}
      rows={[['原因', reason]]}
    />
    <ShownPictures ids={images} addressOf={ImageUrl.getRefuseImage} />
  </View>
);

const styles = StyleSheet.create({
  who: { marginTop: 14, marginHorizontal: 15 },
  abovePictures: { marginBottom: -15 },
});
