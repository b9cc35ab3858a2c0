import { Image, Pressable, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { UserMarketPaymentState } from '@/core/enumerations';
import { openChat } from '@/navigation/openChat';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { Button } from '@/widget/Button';
import { AddToMyCollection } from '@/widget/collect';
import { Colors, TextStyles } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';

async function contact(payment_id: string): Promise<void> {
  const { success, data } = await new ServiceTemporaryContact().callContactSellerByPayment({
    payment_id,
  });
  if (!success || !data.user_id) return;
  const { user_id: id, nick_name: name, header_image_id: header } = data;
  await openChat({ id, name, header, params: { userId: id } });
}

const keep = (id: string) =>
  AddToMyCollection(MyRecommendSourceType.MyRecommendSourceType_Payment, id, '收藏成功');

const sideButtons = [
  ['联系卖家', 'contactSellerIcon.png', contact],
  ['收藏', 'collectIcon.png', keep],
] as const;

interface OfferBarProps {
  paymentId: string;
  offer: { is_mine: boolean; status: number };
  /** The main button. */
  name: string;
  onPress: () => unknown;
}

/** What can be done with somebody else's offer or demand. */
export function OfferBar({ paymentId, offer, name, onPress }: OfferBarProps) {
  const tap = useSingleTap();
  if (offer.is_mine) return null;
  // A collection also leads to offers that are over. A server may leave the state out.
  const isOver = offer.status > UserMarketPaymentState.UserMarketPaymentState_Release;
  return (
    <View style={styles.bar}>
      {sideButtons.map(([text, picture, act]) => (
        <Pressable
          key={text}
          role="button"
          style={styles.side}
          onPress={() => tap(() => act(paymentId))}
        >
          <Image
            source={{ uri: ImageRoots.ORVANE_ICON + picture }}
            accessible={false}
            style={styles.icon}
          />
          <ZText style={TextStyles.note}>{text}</ZText>
        </Pressable>
      ))}
      <Button name={name} disabled={isOver} style={styles.main} onPress={() => tap(onPress)} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  side: { width: '16.7%', rowGap: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 22, height: 22 },
  main: { flex: 1, height: '100%', borderRadius: 0 },
});
