/*
 * Lays out one page for two kinds of scanned object: ScannerForBooks and ScannerForMedicine fill
 * in the texts, the object's id and type, and the action for more details. The first block shows
 * those props, while the people, the comment and its counts are fixed samples. The device's place
 * is read once after mounting and shown as plain numbers. Id and type are used only to open the
 * comment thread.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { QuestionType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { StateService } from '@/platform/StateService';
import { Button } from '@/widget/Button';
import { choose } from '@/widget/dialog/choose';
import { useHeader } from '@/widget/page/useHeader';
import { ExploreImages } from '@/widget/picture/ExploreImages';
import { SeparatorBar } from '@/widget/SeparatorBar';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The texts arrive ready to show, labels included, so this page needs no knowledge of books or
 * medicines.
 */
interface SampleMeetPageProps {
  /**
   * Goes into the header only; the callers repeat the name in lines.
   */
  title: string;
  /** Beside the picture. */
  lines: string[];
  /** Under it. */
  summary: string;
  /**
   * The caller supplies this because each kind has its own details screen and its own data to hand
   * over.
   */
  onMore: () => void;
  /**
   * Has to belong to the same object as objectType, since the thread is opened with the pair.
   */
  objectId: string;
  /** `ScanCodeType` */
  objectType: number;
}

/**
 * Offers five options and waits for the choice. Only '记账' leads anywhere, with data null; after
 * another answer nothing more happens.
 */
async function openMenu(): Promise<void> {
  const option = await choose(['问问', '活动', '群聊', '群主权益', '记账']);
  // The answer is compared by its text, so this literal must stay equal to the one in the list
  // above.
  if (option === '记账') NavigationService.gotoAddInVoice({ data: null });
}

/**
 * The picture is the same for each person; only the name differs.
 */
const SamplePerson = ({ name }: { name: string }) => (
  <View style={styles.row}>
    <Image source={ExploreImages.scanphoto} style={styles.head} />
    <ZText style={TextStyles.detail}>{name}</ZText>
  </View>
);

/** A book or a medicine, with a sample of the people who met there and of their comments. */
export function SampleMeetPage(props: SampleMeetPageProps) {
  const { title, lines, summary, onMore, objectId, objectType } = props;
  // Zeros stand in until a location arrives, so the page shows 经度：0 纬度：0 at first, and keeps
  // showing it if the location is not initialised.
  const [{ longitude, latitude }, setPlace] = useState({ longitude: 0, latitude: 0 });
  // The empty dependency list makes this run on mounting and not after each render. The state it
  // sets would otherwise cause another render and another read.
  useEffect(() => {
    // An effect may not return a promise, so the result is handled with then, and void marks it as
    // deliberately not awaited.
    void StateService.getLocationData().then(({ hasInit, location }) => {
      // Without hasInit the location is ignored and the zeros remain.
      if (hasInit) setPlace(location);
    });
  }, []);
  useHeader({ title });

  // Built from the props of the current render, so the thread follows a change of object. The
  // question type is fixed to comment.
  const openThread = () =>
    NavigationService.gotoCommentDetails({
      objectId,
      objectType,
      questionType: QuestionType.comment,
    });

  return (
    <ScrollView style={styles.page}>
      <View style={styles.block}>
        <View style={styles.row}>
          <Image source={ExploreImages.scanphoto} style={styles.picture} />
          <ZText style={[styles.text, styles.rest]}>{lines.join('\n')}</ZText>
        </View>
        <ZText style={styles.text}>{summary}</ZText>
        <Button kind="outline" size="small" name="更多" style={styles.atRight} onPress={onMore} />
      </View>
      <SeparatorBar />
      <View style={styles.block}>
        <View style={styles.row}>
          <ZText style={TextStyles.heading}>遇见</ZText>
          <ZText style={[TextStyles.note, styles.rest]}>
            {`经度：${longitude} 纬度：${latitude}`}
          </ZText>
          <ZText style={TextStyles.detail}>更多</ZText>
        </View>
        <SamplePerson name="路过的小鹿" />
      </View>
      <SeparatorBar />
      <View style={styles.block}>
        <View style={styles.row}>
          <ZText style={[TextStyles.heading, styles.rest]}>评价</ZText>
          <Button kind="link" size="small" name="+" style={styles.plus} onPress={openMenu} />
        </View>
        <SamplePerson name="晚风" />
        <ZText style={styles.text}>很不错，已经推荐给朋友了。</ZText>
        <View style={[styles.row, styles.atRight]}>
          <Image source={ExploreImages.scanlike} accessibilityLabel="赞" style={styles.icon} />
          <ZText style={TextStyles.note}>12</ZText>
          <Image source={ExploreImages.scancomment} accessibilityLabel="回复" style={styles.icon} />
          <ZText style={TextStyles.note}>3</ZText>
        </View>
        <Button kind="outline" name="查看更多" style={styles.inMiddle} onPress={openThread} />
      </View>
    </ScrollView>
  );
}

/**
 * In a row, rest takes the width the other children leave. This keeps long text beside the picture
 * from running out of the row and pushes what follows to the right edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.surface },
  block: { padding: 15, rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  rest: { flex: 1 },
  text: { ...TextStyles.body, lineHeight: 26 },
  picture: { width: 80, height: 80 },
  head: { width: 36, height: 36, borderRadius: 18 },
  icon: { width: 16, height: 16 },
  plus: { width: 30, fontSize: 24 },
  atRight: { alignSelf: 'flex-end' },
  inMiddle: { alignSelf: 'center' },
});
