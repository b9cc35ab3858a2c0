/*
 * Shows an article as a web page and turns taps inside it into actions of the app. A script in the
 * page sends either a coupon's value or the address of a link to another site; the message handler
 * tells them apart and claims the coupon or opens the address. The article's own record is loaded
 * alongside, because a claim needs the activity id from it. Sharing builds the same address with a
 * share code in place of the user's token.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LQUrl } from '@/core/config';
import { toast, withLoading } from '@/core/events';
import { HttpClient } from '@/core/HttpClient';
import { machine } from '@/core/machine';
import type { PassengerEquityParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { openAddress } from '@/platform/openAddress';
import { ServiceAppPromotion } from '@/service/ServiceAppPromotion';
import { CouponReleaseCode, ServiceCardBagManager } from '@/service/ServiceCardBagManager';
import { type ListSystemArticle, ServiceUserArticle } from '@/service/ServiceUserArticle';
import { shareLink } from '@/widget/dialog/shareLink';
import { submitOnce } from '@/widget/form/submitOnce';
import { ListNotice } from '@/widget/list/ListNotice';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { WebPage } from '@/widget/page/WebPage';
import { WebViewPostShim } from '@/widget/page/WebViewPostShim';
import { originOf } from '@/widget/page/webAddress';
import { useLoaded } from '@/widget/record/useLoaded';
import { Colors } from '@/widget/theme';

/**
 * The page marks its coupon buttons by the class; their value names the coupon. Links to other
 * sites are handed to the app as well, so that none of them ever stands in the article's place.
 */
const takeTaps = `${WebViewPostShim.postFunction}
for (const button of document.querySelectorAll('.coupon')) {
  button.removeAttribute('onclick');
  button.addEventListener('click', () => sendData(button.value));
}
addEventListener('click', (tap) => {
  const link = tap.target.closest('a[href^="http" i], a[href^="//"]');
  if (!link || link.origin === new URL(document.baseURI).origin) return;
  tap.preventDefault();
  sendData(link.href);
});`;

/**
 * A code that is missing here gets the text for success in getReceive, so a further refusal needs
 * an entry of its own.
 */
const outcomes: Record<number, string> = {
  [CouponReleaseCode.AlreadyReceived]: '您已经领取过这个优惠券',
  [CouponReleaseCode.NoneLeft]: '优惠券领取已经被领取完',
};

/**
 * visitor is a whole name=value pair and goes into the query as it stands: user_token for reading
 * in the app, share_code for a link that is passed on.
 */
const addressOf = (articleId: string, visitor: string) =>
  `${LQUrl.urlHost}/equityNanny?${visitor}&token_type=${machine.os}&id=${articleId}`;

/** An article with the coupons that it hands out. */
export default function PassengerEquity({ route }: ScreenProps<PassengerEquityParam>) {
  const { data } = route.params;
  useHeader({ title: '权益保姆', right: null });
  // Article is a component of its own, so its hooks and its request run only once there is an id
  // to ask for.
  return data?.article_id ? <Article article={data} /> : <ListNotice>暂时没有相关数据</ListNotice>;
}

function Article({ article }: { article: ListSystemArticle }) {
  const { article_id, article_name, article_abstract } = article;
  // Kept in state, so the address stays as it was at the first render. A token that changes later
  // does not alter it and so gives the page no reason to load again.
  const [address] = useState(() => addressOf(article_id, `user_token=${HttpClient.userToken}`));
  const detail = useLoaded(() => new ServiceUserArticle().callGetArticleDetail({ id: article_id }));

  // Takes the value of the tapped coupon button as store_id and claims one piece.
  const getReceive = async (store_id: string) => {
    // The page may have come although the article's own record has not.
    const known = detail.data ?? (await detail.reload());
    // Without the record there is no activity id to send, so the claim stops here.
    if (!known) return;
    const request = { store_id, activity_id: known.activity_data.id, allow_number: 1 };
    await submitOnce(() => new ServiceCardBagManager().callEquityCouponRelease(request), {
      onSuccess: ({ code }) => toast(outcomes[code] ?? '领取成功'),
    });
  };

  // The share code comes from the server at each tap, and the link can only be built once it is
  // there.
  const share = async () => {
    const { data } = await withLoading(() =>
      new ServiceAppPromotion().callArticleShare({ article_id }),
    );
    shareLink({
      link: addressOf(article_id, `share_code=${data.url_param}`),
      title: article_name,
      text: article_abstract,
    });
  };

  // A message with an origin is a link and is opened. One without, such as a coupon value of 128,
  // goes to getReceive.
  return (
    <PageContainer>
      <WebPage
        address={address}
        title={article_name}
        script={takeTaps}
        onMessage={(text) => (originOf(text) ? openAddress(text) : getReceive(text))}
      />
      <View style={styles.bar}>
        <HeaderButton text="分享" color={Colors.link} onPress={share} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', borderTopWidth: 0.5, borderTopColor: Colors.line },
});
