/*
 * Shows the number of one member card as a barcode and a QR code, with a row of actions below it.
 * The card comes in through the route, and useMemberCode turns it into a code, a notice or an
 * unanswered state, of which the panel shows one at a time. Asking for another card goes through a
 * question for the reason, and the answer is handed back to the same hook. The actions at the
 * bottom stand outside the scrolled part and do not wait for the code.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import type { CardQRCodeParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { Button } from '@/widget/Button';
import { LoadFailure } from '@/widget/list/ListNotice';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Barcode } from '@/widget/picture/Barcode';
import { QRCode } from '@/widget/picture/QRCode';
import { shopPicture } from '@/widget/picture/shopPicture';
import { SelectableText } from '@/widget/SelectableText';
import { Colors } from '@/widget/theme';
import { useSingleTap } from '@/widget/useSingleTap';
import { ZText } from '@/widget/ZText';
import { askNextCardReason } from './askNextCardReason';
import { useMemberCode } from './useMemberCode';

/** Longer numbers get thinner bars. */
const longestWithThickBars = 20;

/**
 * The step back is passed on as a callback, so tapBack decides when it runs.
 */
const leave = () => NavigationService.tapBack(() => NavigationService.goBackNum(1));

/** The number of a member card, for the cashier of a shop to read. */
export default function CardQRCode({ route }: ScreenProps<CardQRCodeParam>) {
  const { title, shopName, POIID, isMy } = route.params;
  // The hook gets the whole params, not only the four names read above. While code is missing,
  // isUnanswered chooses between the retry and the notice.
  const { code, notice, isUnanswered, load, takeNext, draw } = useMemberCode(route.params);
  const tap = useSingleTap();

  // Offered only for a card that is not the user's own, since the header leaves the picture out
  // when isMy is set.
  const giveUp = async () => {
    const reason = await askNextCardReason();
    // An empty answer ends it here: the card on screen stays and nothing is taken.
    if (reason) await takeNext(reason);
  };
  useHeader({
    title: '向商家出示会员码',
    right: isMy ? null : (
      <HeaderPicture
        source={{ uri: `${ImageRoots.ORVANE_ICON}nextCard.png` }}
        label="换一张卡"
        onPress={giveUp}
      />
    ),
  });

  // Serves both 代付 and 拼单, which differ only in their mark. The shop name is the title without its
  // first '会员卡', so '示例会员卡' becomes '示例', and a title without that word goes through unchanged.
  const openOffers = () =>
    NavigationService.gotoApplyPayShopList({
      POIId: POIID,
      shopName: title.replace('会员卡', ''),
    });
  // imageUrl comes after the spread, so it wins over a field of that name in the params. It is the
  // same picture as the logo in the panel.
  const recommend = () =>
    NavigationService.gotoChoseFriend({
      cardInfo: { ...route.params, imageUrl: shopPicture(shopName) },
    });

  // The order of the cases matters: a code that is there is shown even if isUnanswered is set, and
  // the notice is what remains. The draw goes through tap, unlike the other buttons. The marks
  // read code with a question mark because the actions are drawn before there is a code, and then
  // carry no dot.
  return (
    <PageContainer style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.panel}>
          {code ? (
            <>
              <Image
                source={{ uri: shopPicture(shopName) }}
                accessible={false}
                style={styles.logo}
              />
              <SelectableText style={styles.title}>{title}</SelectableText>
              <CardNumber number={code.number} />
              <ZText style={styles.hint}>出示二维码、条码参与会员优惠</ZText>
              {code.showLottery ? (
                <Button name="点击抽奖" onPress={() => tap(draw)} style={styles.draw} />
              ) : null}
            </>
          ) : isUnanswered ? (
            <LoadFailure onRetry={load} />
          ) : (
            <ZText style={styles.notice}>{notice}</ZText>
          )}
        </View>
      </ScrollView>
      <View style={styles.actions}>
        <Action text="推荐" icon="share.png" onPress={recommend} />
        <Action text="代付" icon="payment.png" isMarked={code?.isPayment} onPress={openOffers} />
        <Action
          text="拼单"
          icon="share_bill.png"
          isMarked={code?.isShareBill}
          onPress={openOffers}
        />
        <Action text="退出" icon="exit.png" onPress={leave} />
      </View>
    </PageContainer>
  );
}

/**
 * The QR code is drawn for any number, the barcode only for one that passes IsLetterOrNumber.
 * Without a barcode the number is written out as text that can be selected, so the cashier can
 * still type it in.
 */
function CardNumber({ number }: { number: string }) {
  const hasBarcode = Util.IsLetterOrNumber(number);
  // A number of 20 characters still gets bars of 1.5, one of 21 gets bars of 1.
  return (
    <>
      {hasBarcode ? (
        <Barcode
          value={number}
          height={60}
          barWidth={number.length > longestWithThickBars ? 1 : 1.5}
        />
      ) : null}
      <QRCode value={number} size={150} label="会员二维码" />
      {hasBarcode ? null : <SelectableText style={styles.number}>{number}</SelectableText>}
    </>
  );
}

interface ActionProps {
  text: string;
  /**
   * Only the file name: Action puts ImageRoots.HOME_ICON in front of it.
   */
  icon: string;
  /**
   * Left out or undefined means no dot, which is the case as long as the code has not come.
   */
  isMarked?: boolean;
  onPress: () => void;
}

/**
 * The icon is hidden from screen readers because the text below names the button. The dot carries
 * a label of its own, since nothing else says that there is an offer.
 */
const Action = ({ text, icon, isMarked, onPress }: ActionProps) => (
  <Pressable role="button" style={styles.action} onPress={onPress}>
    <View>
      <Image source={{ uri: ImageRoots.HOME_ICON + icon }} accessible={false} style={styles.icon} />
      {isMarked ? <View role="img" accessibilityLabel="有优惠" style={styles.mark} /> : null}
    </View>
    <ZText style={styles.label}>{text}</ZText>
  </Pressable>
);

/**
 * Half of the logo stands out above the panel, so three places depend on this size. With 70 the
 * logo starts 35 above the panel, the content leaves 30 + 35 = 65 at the top, and the panel begins
 * its text at 35 + 10 = 45, which is 10 below the logo.
 */
const logoSize = 70;

/**
 * The automatic margins of notice centre it in the panel, which is at least 360 high even when it
 * holds one line of text.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.brand },
  content: { paddingTop: 30 + logoSize / 2, paddingBottom: 20, paddingHorizontal: 20 },
  panel: {
    minHeight: 360,
    paddingTop: logoSize / 2 + 10,
    paddingBottom: 20,
    paddingHorizontal: 15,
    rowGap: 18,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: Colors.surface,
  },
  logo: {
    position: 'absolute',
    top: -logoSize / 2,
    width: logoSize,
    height: logoSize,
    borderWidth: 3,
    borderColor: Colors.surface,
    borderRadius: logoSize / 2,
    backgroundColor: Colors.ground,
  },
  title: { fontSize: 18, fontWeight: '500', textAlign: 'center' },
  number: { maxWidth: '100%', fontSize: 20, letterSpacing: 3, textAlign: 'center' },
  hint: { fontSize: 13, color: Colors.muted },
  notice: { marginVertical: 'auto', fontSize: 15, color: Colors.muted, textAlign: 'center' },
  draw: { backgroundColor: Colors.red },
  actions: { flexDirection: 'row', paddingVertical: 12, backgroundColor: Colors.surface },
  action: { flex: 1, alignItems: 'center', rowGap: 5 },
  icon: { width: 36, height: 36 },
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 9,
    height: 9,
    borderRadius: 4.5,
    backgroundColor: Colors.red,
  },
  label: { fontSize: 13 },
});
