import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { ImageRow } from '@/widget/row/ImageRow';
import { SwitchRow } from '@/widget/row/SwitchRow';
import { ZSplitLine } from '@/widget/ZSplitLine';

const remove = () => {
  showAlert('删除成功');
  NavigationService.goBack();
};

/** The look of a friend's settings: nothing is kept. */
export default function InformationSet() {
  const [isStarred, setStarred] = useState(false);
  const [isBlocked, setBlocked] = useState(false);
  return (
    <PageContainer isGrey>
      <ImageRow title="设置备注及标签" />
      <ZSplitLine />
      <ImageRow title="把他推荐给朋友" />
      <View style={styles.gap} />
      <SwitchRow title="设为新标朋友" value={isStarred} onValueChange={setStarred} />
      <ZSplitLine />
      <SwitchRow title="加入黑名单" value={isBlocked} onValueChange={setBlocked} />
      <View style={styles.gap} />
      <ImageRow title="投诉" />
      <View style={styles.buttons}>
        <Button size="wide" kind="danger" name="删除" onPress={remove} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  gap: { height: 10 },
  buttons: { padding: 15 },
});
