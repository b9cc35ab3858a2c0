/*
 * Builds what a person shares out of their account id: a whole invitation link for WeChat, the
 * bare id for an article.
 */
import { ServiceAppPromotion } from '@/service/ServiceAppPromotion';
import { serve } from '../serve';
import { publicAddress } from '../world/codes';

export default serve(ServiceAppPromotion, {
  WeChatShare: ({ user }) => ({
    url_param: `${publicAddress}/invite?shareCode=${user.accountId}`,
  }),

  ArticleShare: ({ user }) => ({ url_param: String(user.accountId) }),
});
