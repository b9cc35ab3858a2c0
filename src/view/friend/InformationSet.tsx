/*
 * Draws a settings page whose switches live in local state and whose delete button only shows a
 * message and goes back. No service is called, so leaving the page forgets the switches.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { SwitchRow } from '@/widget/row/SwitchRow';

/**
 * Shows the message and goes back in one go, without waiting for the alert or changing any friend.
 */
const remove = () => {
  showAlert('删除成功');
  NavigationService.goBack();
};

/** The look of a friend's settings: nothing is kept. */
export default function InformationSet() {
  // Both switches start off at each mounting, as no stored value is read.
  const [isStarred, setStarred] = useState(false);
  const [isBlocked, setBlocked] = useState(false);
  return (
    <PageContainer isGrey>
      <Section>
        <Row title="设置备注及标签" />
        <Row title="把他推荐给朋友" />
      </Section>
      <Section>
        <SwitchRow title="设为新标朋友" value={isStarred} onValueChange={setStarred} />
        <SwitchRow title="加入黑名单" value={isBlocked} onValueChange={setBlocked} />
      </Section>
      <Section>
        <Row title="投诉" />
      </Section>
      <View style={styles.buttons}>
        <Button size="wide" kind="danger" name="删除" onPress={remove} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  buttons: { padding: 15 },
});
