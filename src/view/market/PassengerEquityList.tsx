/*
 * Describes the rows of a feed of travel benefits and leaves the list itself to UnfilledList. A
 * row has its time above a box with a picture, a caption and a text, followed by a coupon and an
 * offer if it has them. The message and the offer open the same page with different parameters.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Row } from '@/widget/row/Row';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { feedStyles, UnfilledList } from './UnfilledList';

interface TravellerRow {
  date: string;
  time: string;
  msg_img: string;
  msg_tit: string;
  msg_text: string;
  /** Empty without a coupon. */
  coupon_img: string;
  /**
   * Shown only along with coupon_img; a title without a picture does not appear.
   */
  coupon_tit: string;
  /** Empty without an offer. */
  coupon_point: string;
  /**
   * Depends on coupon_point in the same way.
   */
  coupon_discount_tit: string;
}

/** These rows name no article, so the article's page is handed none. */
const openArticle = () => NavigationService.gotoPassengerEquity({ articleNum: 0 });
/**
 * Opens the page with a coupon number and hands over no article record either.
 */
const openOffer = () => NavigationService.gotoPassengerEquity({ couponNum: 1 });

/**
 * A plain function without hooks, so the list can call it for a row directly. The en space after
 * coupon_point sets it apart from the discount title, as the offer's style has no gap.
 */
const rowOf = (row: TravellerRow) => (
  <>
    <ZText style={feedStyles.time}>{`${row.date} ${row.time}`}</ZText>
    <View style={feedStyles.box}>
      <View>
        <Picture uri={row.msg_img} style={styles.picture} />
        <ZText role="button" numberOfLines={1} style={styles.caption} onPress={openArticle}>
          {row.msg_tit}
        </ZText>
      </View>
      <ZText role="button" style={TextStyles.body} onPress={openArticle}>
        {row.msg_text}
      </ZText>
      <ZSplitLine />
      {row.coupon_img ? (
        <>
          <Row icon={row.coupon_img} iconSize={50} title={row.coupon_tit} />
          <ZSplitLine />
        </>
      ) : null}
      {row.coupon_point ? (
        <Pressable role="button" style={styles.offer} onPress={openOffer}>
          <ZText style={TextStyles.price}>{`${row.coupon_point}\u2002`}</ZText>
          <ZText style={TextStyles.body}>{row.coupon_discount_tit}</ZText>
        </Pressable>
      ) : null}
    </View>
  </>
);

/** Benefits for people who travel often. */
export default function PassengerEquityList() {
  useHeader({ title: '常旅客权益' });
  return <UnfilledList rowOf={rowOf} />;
}

/**
 * The caption lies over the lower edge of the picture. Its parent holds just these two, and the
 * caption takes no room in the layout, so bottom: 0 is the picture's own bottom.
 */
const styles = StyleSheet.create({
  picture: { height: 160 },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 10,
    color: Colors.surface,
    backgroundColor: Colors.veil,
  },
  offer: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
});
