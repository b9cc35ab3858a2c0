/*
 * Defines the public facts of a group and draws a page from one fixed sample: picture and name on
 * top, a heading for the introduction, and a button that leads to the application screen. Nothing
 * is loaded, so the page looks the same each time.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Avatar } from '@/widget/people/Avatar';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { groupPicture } from './members';

/** What people outside a group may know of it. */
export class GroupPublicInfo {
  /**
   * The fields start empty instead of undefined, so an instance can be drawn before it is filled.
   */
  group_id = '';
  name = '';
  /**
   * Handed to `Avatar` as the picture.
   */
  face_util = '';
  introduction = '';
  /** `GroupType` */
  type = 0;
}

/**
 * `Object.assign` fills a fresh instance, so the fields not named here keep their defaults:
 * `group_id` stays empty and `type` stays 0.
 */
const sample = Object.assign(new GroupPublicInfo(), {
  name: 'groupName',
  face_util: groupPicture,
});

/** The look of a group's public page, with a made-up group. */
export default function GroupChatInformations() {
  // The title is fixed and does not follow the group's name.
  useHeader({ title: '群聊资料' });
  return (
    <PageContainer isGrey>
      <View style={styles.group}>
        <Avatar picture={sample.face_util} size={64} />
        <ZText style={styles.name}>{sample.name}</ZText>
      </View>
      <View style={styles.about}>
        <ZText>群简介</ZText>
      </View>
      <View style={styles.buttons}>
        <Button
          size="wide"
          name="申请加群"
          onPress={() => NavigationService.gotoGroupVerificationInformation()}
        />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  group: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    backgroundColor: Colors.surface,
  },
  name: { fontSize: 20, fontWeight: '500' },
  about: { marginTop: 10, padding: 15, backgroundColor: Colors.surface },
  buttons: { padding: 15 },
});
