/*
 * Draws one wish of a friend as a card that can be pressed, with a button to buy. Both presses
 * only show an alert.
 */
import { Pressable } from 'react-native';

import type { FriendWishParam } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { cardStyles, GoodsLine, sampleWish } from './WishCards';

type Props = Partial<FriendWishParam & ScreenProps<Partial<FriendWishParam>>>;

/** What a friend has wished for. A row, which has a route as well. */
export default function FriendWishListItem({
  route,
  data = route?.params.data ?? sampleWish(0),
}: Props) {
  // `data` given by a list wins, then the data of the route, then sample 0. The card is not
  // `accessible` itself, as that would merge its content into one element for a screen reader and
  // hide the button inside.
  return (
    <Pressable
      accessible={false}
      style={cardStyles.card}
      onPress={() => showAlert(`点击了${data.id}个item`)}
    >
      {data.aboutFriend ? <ZText style={TextStyles.detail}>{data.aboutFriend}</ZText> : null}
      <GoodsLine of={data} />
      <ZText style={cardStyles.link}>查看详情</ZText>
      <ZSplitLine />
      <ZText style={TextStyles.body}>是否为您的好友购买?</ZText>
      <Button name="立即购买" onPress={() => showAlert('点击了立即购买')} />
    </Pressable>
  );
}
