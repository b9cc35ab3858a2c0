/*
 * Shows one activity in full: title, pictures and text in a block, then time, place and limit of
 * people as rows. It loads no record of its own; the whole activity arrives in the route params,
 * and the service is used here just to turn picture ids into download addresses.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { ActivityDetailsParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import {
  ResponseGroupActivityData,
  ServiceUserGroupActivity,
} from '@/service/ServiceUserGroupActivity';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { InfoRows } from '@/widget/record/InfoRows';
import { Block } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export default function ActivityDetails({ route }: ScreenProps<Partial<ActivityDetailsParam>>) {
  // A new data object supplies the fields that the param lacks, so the reads below find its
  // defaults. A key that the param does carry wins, even if its value is undefined. Spreading an
  // absent `activityDetails` adds nothing and leaves the defaults alone.
  const activity = { ...new ResponseGroupActivityData(), ...route.params.activityDetails };
  useHeader({ title: '活动详情' });
  return (
    <PageContainer isGrey>
      <ScrollView>
        <Block style={styles.block}>
          <ZText style={styles.title}>{activity.title}</ZText>
          {activity.upload_image_id.map((id) => (
            <Picture
              key={id}
              uri={new ServiceUserGroupActivity().getUrlGetImageDownload(id)}
              label="活动图片"
              style={styles.picture}
            />
          ))}
          {activity.content ? <ZText style={styles.text}>{activity.content}</ZText> : null}
        </Block>
        <InfoRows
          labelWidth={72}
          style={styles.facts}
          rows={[
            ['活动时间: ', `${activity.start_time} 至 ${activity.end_time}`],
            ['活动地点: ', activity.activity_address],
            ['人数限制: ', activity.person_num_limit],
          ]}
        />
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  block: { rowGap: 12 },
  facts: { marginTop: 10 },
  title: { ...TextStyles.heading, fontSize: 20 },
  picture: { width: '100%', height: 200 },
  text: { ...TextStyles.body, lineHeight: 22 },
});
