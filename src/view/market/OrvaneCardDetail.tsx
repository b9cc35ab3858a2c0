/*
 * Shows one market listing and lets a buyer act on it. The route's id loads the record, and the
 * loaded card feeds both the body and the footer with its actions. Writing to the seller,
 * collecting and buying take their data from that record. Collecting also writes back into it, so
 * the footer changes without another load.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { ImageRoots } from '@/core/config';
import { QuestionType, ScanCodeType, UserMarketStoreStatus } from '@/core/enumerations';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { openChat } from '@/navigation/openChat';
import type { CardDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { validityOf } from '@/service/records/CardRule';
import { MyRecommendSourceType, ServiceBargainRecommend } from '@/service/ServiceBargainRecommend';
import { type MarketsCardInfo, ServiceMarket } from '@/service/ServiceMarket';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { CardRuleView } from '@/widget/card/CardRuleView';
import { submitOnce } from '@/widget/form/submitOnce';
import { SellGoodsInfoView } from '@/widget/money/SellGoodsInfoView';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { CommentSummary } from '@/widget/thing/CommentSummary';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';
import { MarketCardActionBar } from './MarketCardActionBar';

/** A card or coupon that somebody offers on the market. */
export default function OrvaneCardDetail({ route }: ScreenProps<Partial<CardDetailParam>>) {
  // Each parameter may be absent. showBotton hides the actions only when it is exactly false; left
  // out, they appear.
  const { id = '', title, timeBucket = '', isBack, showBotton } = route.params;
  const loadListing = () => new ServiceMarket().callGetMarketsCardInfoById({ store_id: id });
  // Another id loads another listing. Coming back to the page reads it again too, since its status
  // or count may have changed in the meantime.
  const listing = useLoaded(loadListing, { keys: [id], reloadsOnReturn: true });
  // The opener's title stands in until the record brings the card's name.
  useHeader({ title: listing.data?.card_name ?? title });
  const tap = useSingleTap();
  const { isFocused } = useNavigation();

  // With isBack the page goes back instead of opening the seller's store anew.
  const enterStore = () =>
    isBack
      ? NavigationService.tapBack(() => NavigationService.goBack())
      : NavigationService.gotoSellerStore({ storeId: id });

  // Asks the server who sells the listing, then opens a chat with that user and hands the card
  // over as its subject.
  const contactSeller = async ({ card_name, card_image }: MarketsCardInfo) => {
    const reply = await new ServiceTemporaryContact().callContactSellerInMarket({ store_id: id });
    const { user_id: userId, nick_name: name, header_image_id: header } = reply.data;
    // The answer can take a while. If the buyer has moved on to another page by then, no chat
    // opens on top of it. A failed reply or a missing user id ends here without a message from
    // this method.
    if (!reply.success || !userId || !isFocused()) return;
    // Not every opener names the card or has its picture.
    const cardDetail = { title: card_name, goodImage: card_image, ...route.params, id };
    // The order of the spread above matters: title and picture from the route win over the
    // record's, and id comes last so that its default is kept.
    await openChat({ id: userId, name, header, params: { userId, cardDetail } });
  };

  // Goes by the loaded record, so a tap on a collected listing only brings the notice and sends
  // nothing. This method never takes a listing out of the collection.
  const collect = ({ is_collected }: MarketsCardInfo) => {
    if (is_collected) return toast('你已收藏此商品');
    const recommend_type = MyRecommendSourceType.MyRecommendSourceType_Store;
    const service = new ServiceBargainRecommend();
    void submitOnce(() => service.callAddMyRecommend({ data_id: id, recommend_type }), {
      onSuccess() {
        toast('收藏成功');
        // Changes the flag alone and keeps the rest of the card. The footer is built from this
        // record, so its text turns from 收藏 to 已收藏 and its picture from Collection.png to
        // Collected.png.
        listing.setData((card) => ({ ...card, is_collected: true }));
      },
    });
  };

  // Hands the order page the listing as it was last loaded. The record's card_count becomes the
  // upper limit for the amount. An empty timeBucket falls back to the period worked out from the
  // card's rule, just like a missing one.
  const buy = (card: MarketsCardInfo) =>
    NavigationService.gotoConfirmedOrder({
      image: card.card_image,
      goodsName: card.card_name,
      goodsContext: card.card_use_shop,
      // Only the market's list passes it.
      timeBucket: timeBucket || validityOf(card.card_rule),
      price: card.sell_price,
      storeId: id,
      maxGoodsCount: card.card_count,
      isNeedLogistics: card.is_need_logistics,
    });

  // The user's own listing gets no footer. For others, buying is enabled only while the status is
  // Shelves; with another status the store, the seller and collecting can still be reached.
  const actions = (card: MarketsCardInfo) =>
    card.is_my || showBotton === false ? null : (
      <MarketCardActionBar
        marketImage={`${ImageRoots.ORVANE_ICON}marketIcon.png`}
        contactImage={`${ImageRoots.BARGAIN_ICON}customerService.png`}
        collectionImage={`${ImageRoots.BARGAIN_ICON}${card.is_collected ? 'Collected' : 'Collection'}.png`}
        collectionText={card.is_collected ? '已收藏' : '收藏'}
        canClick={
          card.user_market_store_status === UserMarketStoreStatus.UserMarketStoreStatus_Shelves
        }
        onGotoStore={enterStore}
        onContactSeller={() => tap(() => contactSeller(card))}
        onCollect={() => collect(card)}
        onGoBuy={() => buy(card)}
      />
    );

  // Footer and body are functions of the loaded card, so neither has to deal with a record that is
  // not there yet.
  return (
    <LoadedPage of={listing} isGrey footer={actions} style={styles.page}>
      {(card) => {
        // May be empty. The && below then passes the empty value on, instead of a label with no
        // period behind it.
        const validity = validityOf(card.card_rule);
        // The postage line appears only for goods that need logistics; there is_free_package
        // chooses between 包邮 and 不包邮.
        return (
          <>
            <SellGoodsInfoView
              shopName={card.card_use_shop}
              cardName={card.card_name}
              timeBucket={validity && `有效期:${validity}`}
              price={card.sell_price}
              placeDelivery={card.place_delivery}
              is_need_logistics={card.is_need_logistics}
              product_description={card.product_description}
            />
            {card.is_need_logistics ? (
              <Block>
                <ZText style={TextStyles.body}>
                  邮费:{card.is_free_package ? '包邮' : '不包邮'}
                </ZText>
              </Block>
            ) : null}
            <CardRuleView cardRule={card.card_rule} />
            <Section>
              <CommentSummary
                goodsID={id}
                objectType={ScanCodeType.ScanCode_Type_LQOrder}
                commentType={QuestionType.market}
              />
            </Section>
          </>
        );
      }}
    </LoadedPage>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 10 } });
