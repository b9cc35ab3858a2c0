/*
 * Shows the kinds of campaign as tiles built from one table. A press opens the screen stored in
 * the entry, or alerts the entry's noun when there is no screen. The page keeps no state, and the
 * count in each tile is a fixed 0.
 */
import { Pressable, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { samplePicture } from '../samplePicture';

/** A campaign without a screen only says what it counts. */
const campaigns: [title: string, noun: string, open?: () => void][] = [
  ['专题活动', '专题活动', NavigationService.gotoThematicActivities],
  ['广告发布', '发布广告', NavigationService.gotoAdvertisingReleaseList],
  ['权益保姆', '权益保姆活动'],
  ['秒杀活动', '秒杀活动'],
];

/** The kinds of campaign. Everything behind this page is a sample, and calls no server. */
export default function MarketingManagement() {
  useHeader({ title: '营销管理' });
  // The default for `open` steps in for entries of two elements, so 秒杀活动 alerts its noun. The
  // title is the key and must be unique.
  return (
    <PageContainer style={styles.page}>
      {campaigns.map(([title, noun, open = () => showAlert(noun)]) => (
        <Pressable key={title} role="button" style={styles.tile} onPress={() => open()}>
          <Picture uri={samplePicture} size={110} />
          <ZText style={TextStyles.heading}>{title}</ZText>
          <ZText style={TextStyles.detail}>现有0个{noun}</ZText>
        </Pressable>
      ))}
    </PageContainer>
  );
}

/**
 * Half the width and half the height for each tile make the four campaigns fill the page as two
 * rows of two. A fifth would start a third row below the page's height.
 */
const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    width: '50%',
    height: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 10,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
});
