/*
 * Declares the client for activities attached to an object: posting, changing, listing, deleting,
 * and their pictures. Requests and replies share the organiser's fields through `ActivityFacts`,
 * so a field added there travels in both directions. Pictures go up by a call of their own, and an
 * activity names them by id.
 */
import { BaseResponse, listOf, ResponseTexts } from '@/core/records';
import { call, callOnce, picture, serviceClient, uploadWith } from '@/core/serviceClient';

/** What the organiser tells of an activity. */
export class ActivityFacts {
  title = '';
  content = '';
  /** A day, as is the end. */
  start_time = '';
  end_time = '';
  activity_time = '';
  activity_address = '';
  person_num_limit = 0;
}

export class RequestPutGroupActivity extends ActivityFacts {
  common_object_id = '';
  /** `ScanCodeType` */
  common_object_type = 0;
  /** Come back as `upload_image_id`. */
  activity_images_ids: string[] = [];
}

/**
 * Names the activity by its own id alone: the object that it hangs on is not part of a change.
 */
export class RequestUpdateGroupActivity extends ActivityFacts {
  group_activity_id = '';
  activity_images_ids: string[] = [];
}

export class RequestGetGroupActivity {
  common_object_id = '';
  page_size = 0;
  skip_number = 0;
}

export class ResponseGroupActivityData extends ActivityFacts {
  id = '';
  create_time = '';
  update_time = '';
  is_self = false;
  /**
   * To edit a listed activity, copy this into `activity_images_ids` and `id` into
   * `group_activity_id`: the names differ, so a plain spread would fill neither.
   */
  upload_image_id: string[] = [];
}

export class ResponseGetGroupActivity extends BaseResponse {
  data = listOf(ResponseGroupActivityData);
}

export class RequestGroupActivityUploadImage {
  question_type = 0;
}

export class RequestDeleteGroupActivity {
  group_activity_id = '';
}

/** The activities that people post on a scanned thing. */
export class ServiceUserGroupActivity extends serviceClient('serviceUserGroupActivity', {
  PutUserGroupActivity: callOnce(RequestPutGroupActivity, BaseResponse),
  UpdateUserGroupActivity: call(RequestUpdateGroupActivity, BaseResponse),
  GetUserGroupActivity: call(RequestGetGroupActivity, ResponseGetGroupActivity),
  GetImageDownload: picture,
  UploadImage: uploadWith(RequestGroupActivityUploadImage, ResponseTexts),
  DeleteUserGroupActivity: call(RequestDeleteGroupActivity, BaseResponse),
}) {}
