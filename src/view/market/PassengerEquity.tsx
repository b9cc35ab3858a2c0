import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LQUrl } from '@/core/config';
import { toast, withLoading } from '@/core/events';
import { HttpClient } from '@/core/HttpClient';
import { machine } from '@/core/machine';
import type { PassengerEquityParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceAppPromotion } from '@/service/ServiceAppPromotion';
import { CouponReleaseCode, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { ListSystemArticle, ServiceUserArticle } from '@/service/ServiceUserArticle';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { WebPage } from '@/widget/page/WebPage';
import { WebViewPostShim } from '@/widget/page/WebViewPostShim';
import { useLoaded } from '@/widget/record/useLoaded';
import { shareLink } from '@/widget/shareLink';
import { Colors } from '@/widget/theme';

/** The page marks its coupon buttons by the class; their value names the coupon. */
const takeCoupons = `${WebViewPostShim.postFunction}
for (const button of document.querySelectorAll('.coupon')) {
  button.removeAttribute('onclick');
  button.addEventListener('click', () => sendData(button.value));
}`;

const outcomes: Record<number, string> = {
  [CouponReleaseCode.AlreadyReceived]: '您已经领取过这个优惠券',
  [CouponReleaseCode.NoneLeft]: '优惠券领取已经被领取完',
};

const addressOf = (articleId: string, visitor: string) =>
  `${LQUrl.urlHost}/equityNanny?${visitor}&token_type=${machine.os}&id=${articleId}`;

/** An article with the coupons that it hands out. */
export default function PassengerEquity({ route }: ScreenProps<PassengerEquityParam>) {
  const { data: article = new ListSystemArticle() } = route.params;
  const { article_id, article_name, article_abstract, article_img } = article;
  const [address] = useState(() => addressOf(article_id, `user_token=${HttpClient.userToken}`));
  const detail = useLoaded(() => new ServiceUserArticle().callGetArticleDetail({ id: article_id }));
  useHeader({ title: '权益保姆', right: null });

  const getReceive = async (store_id: string) => {
    // The page may have come although the article's own record has not.
    const known = detail.data ?? (await detail.reload());
    if (!known) return;
    const request = { store_id, activity_id: known.activity_data.id, allow_number: 1 };
    const { success, code } = await new ServiceCardBagManager().callEquityCouponRelease(request);
    if (success) toast(outcomes[code] ?? '领取成功');
  };

  const share = async () => {
    const { data } = await withLoading(() =>
      new ServiceAppPromotion().callArticleShare({ article_id }),
    );
    shareLink({
      link: addressOf(article_id, `share_code=${data.url_param}`),
      title: article_name,
      text: article_abstract,
      picture: ImageUrl.getEquityNannyImage(article_img),
    });
  };

  return (
    <PageContainer>
      <WebPage address={address} title={article_name} script={takeCoupons} onMessage={getReceive} />
      <View style={styles.bar}>
        <HeaderButton text="分享" color={Colors.link} onPress={share} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', borderTopWidth: 0.5, borderTopColor: Colors.line },
});
