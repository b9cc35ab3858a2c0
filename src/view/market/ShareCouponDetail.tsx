/*
 * Shows a shared coupon or member card and lets a coupon be marked as used. The route names the
 * record by id and kind, and both go into the loading call and the marking call. After a success
 * the held record is changed without another load, which also takes the button away.
 */
import { StyleSheet } from 'react-native';
import { CardCouponType } from '@/core/enumerations';
import type { ShareCouponDetailParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { DefaultImages } from '@/service/ImageUrl';
import { ShareCardApi } from '@/service/ShareCardApi';
import { Button } from '@/widget/Button';
import { submitOnce, succeeding } from '@/widget/form/submitOnce';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors } from '@/widget/theme';

const { CardCouponType_Coupon: coupon, CardCouponType_MemberCard: memberCard } = CardCouponType;

/** A shared coupon of the older kind, which its holder can mark as used. */
export default function ShareCouponDetail({ route }: ScreenProps<Partial<ShareCouponDetailParam>>) {
  // An opener that gives no type means a coupon.
  const { couponId = '', typeId = coupon, image, couponName } = route.params;
  // The type may arrive as text. Turned into a number, '1' becomes 1 and can be compared with ===
  // below.
  const kind = Number(typeId);
  useHeader({ title: couponName });
  const detail = useLoaded(() => new ShareCardApi().callShareDetail(couponId, kind));

  const markUsed = () =>
    submitOnce(() => succeeding(new ShareCardApi().callSetCouponUsed(couponId, kind, true)), {
      // Copies the record with the flag set, so that the state row changes to 已使用 and the button
      // disappears.
      onSuccess: () => detail.setData((held) => ({ ...held, is_used: true })),
      toast: '设置成功',
    });

  // An empty image gets the default picture as well as a missing one. The number row is left out
  // for coupons and the button for member cards, so a further kind would show both while unused.
  return (
    <LoadedPage of={detail} isGrey>
      {({ regulation, club_card_number, is_used }) => (
        <>
          <Picture
            uri={image || DefaultImages.CouponsDefaultImage}
            resizeMode="contain"
            style={styles.picture}
          />
          <Section>
            <Row title="使用规则" detail={regulation} />
            {kind === coupon ? null : <Row title="会员卡号" value={club_card_number} />}
            <Row title="使用状态" value={is_used ? '已使用' : '未使用'} />
          </Section>
          {is_used || kind === memberCard ? null : (
            <Button name="已使用" style={styles.mark} onPress={markUsed} />
          )}
        </>
      )}
    </LoadedPage>
  );
}

/**
 * The picture is fitted whole into a box 150 high, so the tint shows wherever it leaves room.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 150, borderRadius: 0, backgroundColor: Colors.dangerTint },
  mark: { width: '70%', marginTop: 24, alignSelf: 'center' },
});
