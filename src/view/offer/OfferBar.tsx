/*
 * Draws the bar under somebody else's offer or demand: contacting its owner, collecting it, and a
 * main action supplied by the page. All its buttons go through one `useSingleTap`, so they share a
 * single guard against repeated taps. Contacting first asks the service who the owner is and then
 * opens the chat with that person.
 */
import { useNavigation } from '@react-navigation/native';

import { ImageRoots } from '@/core/config';
import { UserMarketPaymentState } from '@/core/enumerations';
import { openChat } from '@/navigation/openChat';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { ActionBar, PictureAction, WideAction } from '@/widget/ActionBar';
import { Colors } from '@/widget/theme';
import { AddToMyCollection } from '@/widget/thing/collect';
import { useSingleTap } from '@/widget/useSingleTap';

/**
 * `isInFront` is a function rather than a value because it has to be asked after the reply has
 * come.
 */
async function contact(payment_id: string, isInFront: () => boolean): Promise<void> {
  const { success, data } = await new ServiceTemporaryContact().callContactSellerByPayment({
    payment_id,
  });
  // Without this check a slow reply would open a chat over whatever page the user has moved on to.
  // A reply without a user id opens nothing either.
  if (!success || !data.user_id || !isInFront()) return;
  const { user_id: id, nick_name: name, header_image_id: header } = data;
  await openChat({ id, name, header, params: { userId: id } });
}

/**
 * Called with the focus function as well, like `contact`, but has no use for it.
 */
const keep = (id: string) =>
  AddToMyCollection(MyRecommendSourceType.MyRecommendSourceType_Payment, id, '收藏成功');

const sideButtons = [
  ['联系卖家', 'contactSellerIcon.png', contact],
  ['收藏', 'collectIcon.png', keep],
] as const;

interface OfferBarProps {
  paymentId: string;
  /**
   * If `status` is missing at run time, the comparison below is false and the main button stays
   * enabled.
   */
  offer: { is_mine: boolean; status: number };
  /** The main button. */
  name: string;
  onPress: () => unknown;
}

/** What can be done with somebody else's offer or demand. */
export function OfferBar({ paymentId, offer, name, onPress }: OfferBarProps) {
  const tap = useSingleTap();
  const { isFocused } = useNavigation();
  // Stands after the hooks, since React needs them to run in the same order on every render.
  if (offer.is_mine) return null;
  // A collection also leads to offers that are over. A server may leave the state out.
  const isOver = offer.status > UserMarketPaymentState.UserMarketPaymentState_Release;
  return (
    <ActionBar>
      {sideButtons.map(([text, picture, act]) => (
        <PictureAction
          key={text}
          text={text}
          source={{ uri: ImageRoots.ORVANE_ICON + picture }}
          onPress={() => tap(() => act(paymentId, isFocused))}
        />
      ))}
      <WideAction
        text={name}
        color={Colors.button}
        width={4}
        disabled={isOver}
        onPress={() => tap(onPress)}
      />
    </ActionBar>
  );
}
