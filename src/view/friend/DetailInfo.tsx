/*
 * Draws a profile page from fixed texts and a built-in picture, without loading or keeping
 * anything. Its header button, the remark row and the message button lead on to other screens,
 * while the remaining rows only show text.
 */
import { Image, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { ChatIcons } from '@/widget/chat/ChatIcons';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { PersonHeader } from './PersonHeader';

/**
 * The alert is not waited for: navigation starts right after the call that shows it. The function
 * uses nothing from the component, so it can live outside and stay the same across renders.
 */
const openSettings = () => {
  showAlert('跟多设置');
  NavigationService.gotoInformationSet();
};

/** The look of a profile, with a made-up person. */
export default function DetailInfo() {
  useHeader({
    title: '详细资料',
    right: <HeaderPicture source={ChatIcons.detailMore} label="更多设置" onPress={openSettings} />,
  });
  // The arrow around `gotoChat` calls it without arguments, whatever the button passes to its
  // handler.
  return (
    <PageContainer isGrey>
      <PersonHeader
        picture={<Image source={ChatIcons.handImageUser1} accessible={false} style={styles.head} />}
        name="小林"
        detail="权益号"
      />
      <Section>
        <Row title="设置备注和标签" onPress={NavigationService.gotoSetRemark} />
        <Row title="地区" value="上海市 徐汇区" />
        <Row title="更多" />
      </Section>
      <View style={styles.buttons}>
        <Button size="wide" name="发消息" onPress={() => NavigationService.gotoChat()} />
      </View>
    </PageContainer>
  );
}

/**
 * The radius of 6.4 is a tenth of the picture's side of 64.
 */
const styles = StyleSheet.create({
  head: { width: 64, height: 64, borderRadius: 6.4 },
  buttons: { padding: 15 },
});
