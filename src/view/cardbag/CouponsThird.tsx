/*
 * Fills the shared older list with its coupon form and says how a coupon's row looks, leaving the
 * rest to `OlderList`.
 */
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageUrl } from '@/service/ImageUrl';
import { ImageButton } from '@/widget/ImageButton';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { OlderList, OlderRow, olderForms } from './olderLists';

/** The coupons of the older card bag. */
export default function CouponsThird() {
  // The picture and the row lead to different pages, coupon details and membership details, and
  // both receive the whole card. The picture is the first of `img`; a card without any passes
  // `undefined` to the address function.
  return (
    <OlderList
      form={olderForms.coupon}
      rowOf={(card) => (
        <OlderRow
          card={card}
          picture={
            <ImageButton
              source={{ uri: ImageUrl.getCardCouponImage(card.img?.[0]) }}
              label="优惠券详情"
              style={styles.picture}
              onPress={() => NavigationService.gotoCouponsDetail({ data: card })}
            />
          }
          marketText="共享权益市场"
          onOpen={() => NavigationService.gotoMemberShipDetail({ data: card })}
        >
          <ZText style={styles.content}>{card.club_card_context}</ZText>
          <ZText style={TextStyles.note}>有效期至:{card.useful_time}</ZText>
        </OlderRow>
      )}
    />
  );
}

/**
 * `color` stands after the spread so that it overrides whatever colour the note style has.
 */
const styles = StyleSheet.create({
  picture: { width: 80, height: 80, borderRadius: 5 },
  content: { ...TextStyles.note, color: Colors.danger },
});
