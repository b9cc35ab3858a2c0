/*
 * Shows a merchant's page with a strip of offers floating at the right edge. The strip is either a
 * handle or the list of tags, and choosing a tag folds it back and records that tag. The recorded
 * tag alone decides which dialog is visible, and closing a dialog clears it. So two pieces of
 * state run the screen: one for the strip, one for the dialogs.
 */
import { useState } from 'react';
import { Image, ImageBackground, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { DrawnArrow } from '@/widget/page/DrawnArrow';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ThumbRoom } from '@/widget/ThumbRoom';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { MerchantPayDialog, MerchantShareDialog, type MerchantTag } from './merchantDialogs';
import { homePicture, layout, Mark } from './shared';

/**
 * The values are also positions in `tagPictures`, so the two lines have to keep the same order:
 * `coupon` is 1 and gets redTag.png.
 */
const [memberCard, coupon, pooledBill] = [0, 1, 2];
const tagPictures = ['blueTag.png', 'redTag.png', 'yellowTag.png'];

/**
 * Several tags share a type, so the type can't serve as a key. The id is made from the position
 * instead, '0' to '4', and all tags get the same detail text.
 */
const tagList = [
  { type: memberCard, name: '会员卡8.5折' },
  { type: coupon, name: '10元优惠券' },
  { type: coupon, name: '20元优惠券' },
  { type: coupon, name: '50元优惠券' },
  { type: pooledBill, name: '拼单' },
].map((tag, id): MerchantTag => ({ ...tag, id: String(id), detail: '到店出示即可享受本优惠。' }));

/**
 * The picture's file name is also the React key, so each may occur only once.
 */
const facilities = [
  ['colock.png', '全天'],
  ['wifi.png', 'wifi'],
  ['toilet.png', '卫生间'],
] as const;

/**
 * Used three times: beside the merchant's name and for both banners.
 */
const picture = homePicture('order.jpg');

/** A sample merchant, with its offers behind a handle at the right edge. */
export default function MerchantShow() {
  useHeader({
    title: '店铺名称',
    right: <HeaderButton text="分享" onPress={() => showAlert('分享')} />,
  });
  const [showDetail, setShowDetail] = useState(false);
  // Undefined means that no dialog is open. As both dialogs compare the type of this one value,
  // they can't be visible together.
  const [currentInfo, setCurrentInfo] = useState<MerchantTag>();
  // Takes the tag away in the same step that hides the dialog, so `MerchantPayDialog` gets an
  // undefined `info` whenever nothing is chosen.
  const close = () => setCurrentInfo(undefined);
  // Folding the strip here means that the handle, not the list, is there once the dialog closes.
  const open = (tag: MerchantTag) => {
    setCurrentInfo(tag);
    setShowDetail(false);
  };

  // The strip stands outside the `ScrollView` and after it, so it stays in place while the page
  // scrolls and is drawn on top. An empty name replaces the picture of a type that `tagPictures`
  // does not cover.
  return (
    <PageContainer>
      <ScrollView>
        <Merchant />
        <Image source={picture} accessible={false} style={styles.banner} />
        <View style={styles.spread}>
          <ZText style={TextStyles.heading}>点 单</ZText>
          <ZText style={TextStyles.heading}>预 约</ZText>
        </View>
        <ZSplitLine />
        <View style={styles.spread}>
          {facilities.map(([name, label]) => (
            <View key={name} style={layout.line}>
              <Mark name={name} size={22} />
              <ZText style={TextStyles.detail}>{label}</ZText>
            </View>
          ))}
        </View>
        <Image source={picture} accessible={false} style={styles.banner} />
      </ScrollView>
      <View style={styles.strip}>
        {showDetail ? (
          tagList.map((tag) => (
            <Pressable key={tag.id} role="button" onPress={() => open(tag)}>
              <ImageBackground source={homePicture(tagPictures[tag.type] ?? '')} style={styles.tag}>
                <ZText style={styles.tagName}>{tag.name}</ZText>
              </ImageBackground>
            </Pressable>
          ))
        ) : (
          <Pressable
            role="button"
            accessibilityLabel="查看优惠"
            style={styles.handle}
            onPress={() => setShowDetail(true)}
          >
            <ThumbRoom />
            <DrawnArrow tintColor={Colors.surface} />
          </Pressable>
        )}
      </View>
      <MerchantPayDialog
        show={currentInfo?.type === memberCard}
        info={currentInfo}
        closeModal={close}
      />
      <MerchantShareDialog show={currentInfo?.type === pooledBill} closeModal={close} />
    </PageContainer>
  );
}

/**
 * Takes no props. The three numbers only set how many stars are drawn and serve as their keys.
 */
const Merchant = () => (
  <View style={[layout.beside, styles.merchant]}>
    <Image source={picture} accessible={false} style={styles.picture} />
    <View style={layout.texts}>
      <ZText style={TextStyles.heading}>商家名称</ZText>
      <View style={layout.line}>
        {[1, 2, 3].map((star) => (
          <Mark key={star} name="star.png" />
        ))}
        <ZText style={TextStyles.note}>68/人</ZText>
      </View>
      <View style={layout.line}>
        <Mark name="address.png" />
        <ZText style={TextStyles.note}>1.2km</ZText>
      </View>
      <View style={layout.line}>
        <ZText style={TextStyles.note}>上海市徐汇区梧桐路18号</ZText>
        <Mark name="phone.png" size={16} />
      </View>
    </View>
  </View>
);

/**
 * The strip has no width of its own and aligns to the right, so the handle of 26 and the tags of
 * 114 both touch the screen's edge. That is why the handle is rounded on its left corners alone.
 */
const styles = StyleSheet.create({
  merchant: { padding: 15 },
  picture: { width: 90, height: 90, borderRadius: 5 },
  banner: { width: '100%', height: 170 },
  spread: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  strip: { position: 'absolute', top: 135, right: 0, rowGap: 6, alignItems: 'flex-end' },
  handle: {
    width: 26,
    height: 70,
    justifyContent: 'center',
    borderTopLeftRadius: 9,
    borderBottomLeftRadius: 9,
    backgroundColor: Colors.red,
  },
  tag: { width: 114, height: 44, paddingLeft: 14, alignItems: 'center', justifyContent: 'center' },
  tagName: { fontSize: 14, fontWeight: '600', color: Colors.surface },
});
