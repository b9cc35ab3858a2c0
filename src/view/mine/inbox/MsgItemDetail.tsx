/*
 * Shows one message in full: title, time and text. The message comes whole with the route, so
 * nothing is loaded here, and a route without one gets a notice instead of an empty page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { PushMessageServiceRef } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ListNotice } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { messageTime } from './messageTime';

export default function MsgItemDetail({ route }: ScreenProps<Partial<PushMessageServiceRef>>) {
  // May be undefined, as the route's parameters are partial; the branch below depends on that.
  const { data } = route.params;
  useHeader({ title: '消息详情' });
  return (
    <PageContainer>
      {data ? (
        <ScrollView contentContainerStyle={styles.content}>
          <ZText style={styles.title}>{data.title}</ZText>
          <ZText style={styles.time}>{messageTime(data)}</ZText>
          <ZSplitLine />
          <ZText selectable style={styles.text}>{`\u2003\u2003${data.context}`}</ZText>
        </ScrollView>
      ) : (
        <ListNotice>消息不存在</ListNotice>
      )}
    </PageContainer>
  );
}

/**
 * The content is padded inside the scroll view, so the padding scrolls along with the text.
 */
const styles = StyleSheet.create({
  content: { padding: 20, rowGap: 12 },
  title: { ...TextStyles.heading, fontSize: 20, textAlign: 'center' },
  time: { ...TextStyles.note, textAlign: 'right' },
  text: { ...TextStyles.body, fontSize: 16, lineHeight: 26 },
});
