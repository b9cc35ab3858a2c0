/*
 * Shows a fixed sample of a comments page: a wrapped row of impression labels above one comment.
 * Nothing is loaded; the texts and counts come from the constants below, and `CommentListItem`
 * draws whatever has the shape of `comment`.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';
import { ImpressionLabel, pill } from './impressions';

/**
 * The seven labels read alike, so the `id` from 0 to 6 is what tells them apart as a key.
 */
const labels = Array.from({ length: 7 }, (_, id) => ({ id, title: '质量很好', num: '55' }));

const comment = {
  title: '比想象中更好',
  content: '包装很仔细，两天就到了。做工细致，颜色和图片一样，家里人都很喜欢，下次还会再来。',
  comImage: gamePicture('demo.jpg').uri,
  talkNum: '1',
  goodNum: '2',
  commentDate: '2018-04-15',
};

/** What people say of goods, as a sample. */
export default function AllComments() {
  useHeader({ title: '全部评论' });
  return (
    <PageContainer>
      <ScrollView>
        <View style={styles.labels}>
          {labels.map(({ id, title, num }) => (
            <ImpressionLabel key={id} title={title} count={num} style={pill} />
          ))}
        </View>
        <ZSplitLine />
        <CommentListItem data={comment} />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * A plain function and not a component: it is called in place and must not use hooks.
 */
const tally = (picture: string, label: string, count: string) => (
  <View style={[styles.row, pill]}>
    <Image source={gamePicture(picture)} accessibilityLabel={label} style={styles.mark} />
    <ZText style={TextStyles.note}>{count}</ZText>
  </View>
);

/**
 * Takes its type from the sample, so a field added to or removed from `comment` changes what this
 * accepts. The one `comImage` is drawn three times, with the place as key because the addresses
 * are equal.
 */
const CommentListItem = ({ data }: { data: typeof comment }) => (
  <>
    <View style={styles.comment}>
      <View style={styles.row}>
        <Image source={require('@assets/icons/bargain/demo.jpg')} style={styles.avatar} />
        <ZText style={TextStyles.body}>{data.title}</ZText>
      </View>
      <ZText style={TextStyles.note}>{data.commentDate}</ZText>
      <ZText style={styles.content}>{data.content}</ZText>
      <View style={styles.row}>
        {[1, 2, 3].map((place) => (
          <Image key={place} source={{ uri: data.comImage }} style={styles.picture} />
        ))}
      </View>
      <View style={[styles.row, styles.tallies]}>
        {tally('pinglun.png', '回复', data.talkNum)}
        {tally('dianzan.png', '赞', data.goodNum)}
      </View>
    </View>
    <ZSplitLine />
  </>
);

/**
 * Each `picture` takes an equal share of the row and is as high as it is wide: in a row of 360,
 * two gaps of 8 leave 344, or about 115 for each of the three.
 */
const styles = StyleSheet.create({
  labels: { padding: 15, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  comment: { padding: 15, rowGap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  content: { ...TextStyles.body, lineHeight: 23 },
  picture: { flex: 1, aspectRatio: 1, borderRadius: 5 },
  tallies: { justifyContent: 'flex-end' },
  mark: { width: 16, height: 16 },
});
