import { BaseResponse, listOf } from '@/core/records';
import { ask, call, serviceClient } from '@/core/serviceClient';

export class RequestSessionSetup {
  /** The other user's id, the group's chat id, or nothing for the app's own lists. */
  session_object_id = '';
  /** `TIMConversationType` */
  session_type = 0;
  is_top = false;
  /** Muted; comes back as `is_mute`. */
  is_shield = false;
}

export class SessionSetupData {
  succ = false;
}

export class ResponseSessionSetup extends BaseResponse {
  data = new SessionSetupData();
}

/** The newest article of the equity nanny. */
export class ArticleData {
  not_read_count = 0;
  article_name = '';
  article_create_time = 0;
}

export class SessionConfig {
  /** `TIMConversationType` */
  type = 0;
  is_top = false;
  is_mute = false;
}

export class SessionData {
  article_data = new ArticleData();
  friend_application_no_read_count = 0;
  session_config = listOf(SessionConfig);
}

export class ResponseGetSessionList extends BaseResponse {
  data = new SessionData();
}

export class ServiceIMSession extends serviceClient('serviceIMSession', {
  SessionSetup: call(RequestSessionSetup, ResponseSessionSetup),
  GetSessionList: ask(ResponseGetSessionList),
}) {}
