/*
 * Holds a comment and some pictures until the user publishes, then calls the opener's callback and
 * goes back a screen. The text lives in the form object, whose check decides whether the button is
 * enabled, while the pictures live in a state of their own. The callback is called without
 * arguments, so it receives neither the text nor the pictures.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import type { CommentParam } from '@/navigation/params/order';
import type { ScreenProps } from '@/navigation/stack';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { RequestPoseComment } from '@/service/OrderListApi';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { submitOnce } from '@/widget/form/submitOnce';
import { useForm } from '@/widget/form/useForm';
import { ImageButton } from '@/widget/ImageButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** A simpler form than `Evaluate`. It sends nothing, and only tells its opener. */
export default function Comment({ route }: ScreenProps<Partial<CommentParam>>) {
  // The check gives a message when it fails and false when it passes: an empty text yields the
  // message, any other text yields false.
  const form = useForm(new RequestPoseComment(), { comment: (text) => !text && '请发表评价' });
  // The newest picture comes first. The picker's callback builds on the list held at that moment,
  // so a picture that arrives late does not drop those added meanwhile.
  const [photoData, setPhotoData] = useState<PickedPicture[]>([]);
  useHeader({ title: '发表评论' });

  const poseComment = () =>
    submitOnce(async () => ({ success: true }), {
      onSuccess: () => route.params.callback?.(),
      toast: '评论成功',
      back: 1,
    });

  return (
    <FormPage action={'发\u2003布'} disabled={!form.passes()} onSubmit={poseComment}>
      <Section>
        <FormRow
          multiline
          accessibilityLabel="评论"
          placeholder="宝贝满足您的期待吗？说说他的优点和美中不足的地方吗"
          {...form.text('comment')}
        />
        <View style={styles.photos}>
          {photoData.map(({ uri, data }) => (
            <Image key={uri} source={{ uri: Util.ImageBase64Data(data) }} style={styles.photo} />
          ))}
          <ImageButton
            label="添加图片"
            source={{ uri: `${ImageRoots.MINE_ICON}addMore.png` }}
            style={styles.photo}
            onPress={() => showImagePicker((photo) => setPhotoData((held) => [photo, ...held]))}
          />
        </View>
      </Section>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  photos: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  photo: { width: 80, height: 80, borderRadius: 5 },
});
