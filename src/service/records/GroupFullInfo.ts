/** All that the backend keeps about one group. */
export class GroupFullInfo {
  /** `AddGroupOption` */
  apply_join_option = '';
  create_time = '';
  face_url = '';
  group_id = '';
  info_seq = 0;
  introduction = '';
  last_info_time = '';
  last_msg_time = '';
  max_member_num = 0;
  member_num = 0;
  name = '';
  next_msg_seq = 0;
  notification = '';
  owner_account = '';
  shut_up_all_member = '';
  /** `GroupType` */
  type = '';
}
