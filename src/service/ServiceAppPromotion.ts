import { BaseResponse } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export const ShareTexts = {
  AppName: 'Lumo',
  ForRecommend:
    '这是一款兴趣社交APP，很不错哦！找同兴趣的人，发现身边优惠和会员卡共享，赶快下载吧！',
  ForInvitation:
    '我也在用，很有意思，邀请你一起！这个app可以发现同趣的人和发现身边的优惠，等你哦！',
} as const;

export class RespDownUrl {
  /** The user's own link, or the share code of an article. */
  url_param = '';
}

export class ResponseWeChatShare extends BaseResponse {
  data = new RespDownUrl();
}

export class RequestArticleShare {
  article_id = '';
}

export class ResponseArticleShare extends BaseResponse {
  data = new RespDownUrl();
}

export class ServiceAppPromotion extends serviceClient('serviceAppPromotion', {
  WeChatShare: ask(ResponseWeChatShare),
  ArticleShare: call(RequestArticleShare, ResponseArticleShare),
}) {}
