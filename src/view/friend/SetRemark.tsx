import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { showAlert } from '@/platform/alert';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const save = () => {
  showAlert('保存成功');
  NavigationService.goBack();
};

/** The look of describing a friend: nothing is kept. */
export default function SetRemark() {
  useHeader({ title: '设置备注及标签', right: <HeaderButton text="完成" onPress={save} /> });
  return (
    <PageContainer isGrey>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <ZText style={styles.caption}>备注名</ZText>
        <ZTextInput accessibilityLabel="备注名" style={styles.field} />
        <ZText style={styles.caption}>标签</ZText>
        <ZText style={[styles.field, styles.hint, styles.line]}>
          {' 通过标签给联系人进行分类'}
        </ZText>
        <ZText style={styles.caption}>电话号码</ZText>
        <ZTextInput placeholder="添加电话号码" style={styles.field} />
        <ZText style={styles.caption}>描述</ZText>
        <ZTextInput placeholder="添加更多备注信息" style={styles.field} />
        <View style={styles.pictures}>
          <ZText style={styles.hint}>添加名片或者相关照片</ZText>
        </View>
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  caption: {
    paddingHorizontal: 15,
    paddingTop: 15,
    paddingBottom: 8,
    fontSize: 14,
    color: Colors.muted,
  },
  field: {
    height: 48,
    paddingHorizontal: 15,
    fontSize: 16,
    backgroundColor: Colors.surface,
  },
  hint: { color: Colors.muted },
  line: { lineHeight: 48 },
  pictures: {
    height: 120,
    margin: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.disabled,
    borderRadius: 6,
  },
});
