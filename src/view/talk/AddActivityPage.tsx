/*
 * Collects an activity in a form and posts it on the object named by the route. Text and dates
 * live in the form state, the pictures in a hook of their own. Submitting uploads the pictures
 * first, because the activity record refers to them by the ids that the upload returns, and then
 * sends the record. `submitOnce` wraps both steps, so a failure in either takes the same path.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDay } from '@/core/dateFormat';
import { toast } from '@/core/events';
import type { ActivityPageParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceUserGroupActivity } from '@/service/ServiceUserGroupActivity';
import { DateChooser } from '@/widget/form/DateChooser';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { PictureStrip, usePickedPictures } from './PickedPictures';

/** Posts an activity on a thing. */
export default function AddActivityPage({ route }: ScreenProps<Partial<ActivityPageParam>>) {
  const { objectId = '', objectType = 0 } = route.params;
  // Held in state so that the first render's moment stays the same while the form is open, even
  // past midnight.
  const [today] = useState(() => new Date());
  // The last day on offer is the same date one year on. If that date does not exist, `Date` rolls
  // over: from 29 February 2024 it becomes 1 March 2025.
  const maxDate = new Date(today.getFullYear() + 1, today.getMonth(), today.getDate());
  const form = useForm({
    title: '',
    activity_address: '',
    content: '',
    limit: '',
    startDate: today,
    endDate: today,
  });
  // `texts` keeps title, address and content, whose keys are already the names the request uses;
  // limit and dates are taken out because they need converting first.
  const { limit, startDate, endDate, ...texts } = form.values;
  const pictures = usePickedPictures();
  useHeader({ title: '活动发布' });

  // Returns the reply of whichever step came last. A failed upload ends it early, so no activity
  // is posted without the pictures its author picked.
  const post = async () => {
    const service = new ServiceUserGroupActivity();
    const upload = await pictures.upload((paths) => service.callUploadImage({}, paths));
    if (!upload.success) return upload;
    const activity = {
      ...texts,
      common_object_id: objectId,
      common_object_type: objectType,
      start_time: formatDay(startDate),
      end_time: formatDay(endDate),
      activity_time: '',
      person_num_limit: Number(limit),
      activity_images_ids: upload.data,
    };
    return service.callPutUserGroupActivity(activity);
  };
  const submit = async () => {
    // The toast waits for a truthy result; the failure text is left to `submitOnce`.
    if (await submitOnce(post, { back: 1, failure: '发布失败' })) toast('提交成功');
  };

  // Typing the name as one of the two date fields lets a single function serve both ends, reading
  // and writing the same key.
  const renderDay = (name: 'startDate' | 'endDate') => (
    <View style={styles.day}>
      <ZText style={TextStyles.body}>{formatDay(form.values[name])}</ZText>
      <DateChooser
        date={form.values[name]}
        maxDate={maxDate}
        onDateChange={form.field(name).onChange}
      />
    </View>
  );

  // An empty limit turns into 0 and so keeps the button disabled, as does a typed "0"; "12"
  // passes. Content and pictures are optional.
  const isComplete = texts.title !== '' && texts.activity_address !== '' && Number(limit) > 0;
  return (
    <FormPage action="发布" disabled={!isComplete} onSubmit={submit}>
      <Section>
        <FormRow title="活动标题:" placeholder="请填写活动标题" {...form.text('title')} />
        <FormLine title="活动时间:">
          <View style={styles.days}>
            {renderDay('startDate')}
            <ZText style={TextStyles.note}>至</ZText>
            {renderDay('endDate')}
          </View>
        </FormLine>
        <FormRow
          title="活动地点:"
          placeholder="请填写活动地点"
          {...form.text('activity_address')}
        />
        <FormRow
          title="人数限制:"
          placeholder="请填写人数限制"
          isDigits
          maxLength={9}
          {...form.text('limit')}
        />
      </Section>
      <Section title="活动内容:">
        <FormRow multiline placeholder="请填写活动内容" {...form.text('content')} />
        <PictureStrip of={pictures} />
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  days: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
    paddingVertical: 6,
  },
  day: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
});
