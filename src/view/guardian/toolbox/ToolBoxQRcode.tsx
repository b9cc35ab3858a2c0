/*
 * Shows one fixed picture with two buttons below it. No params are read, so the picture is the
 * same whichever scene led here. The name of a button is its key, its caption and part of its
 * alert, so no two may be alike.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';

/** A sample of a scene's code. */
export default function ToolBoxQRcode() {
  useHeader({ title: '我的二维码' });
  return (
    <PageContainer style={styles.page}>
      <Image
        source={{ uri: `${ImageRoots.MINE_ICON}ewm.jpg` }}
        accessibilityLabel="二维码"
        style={styles.code}
      />
      <View style={styles.buttons}>
        {['打印', '编辑'].map((name) => (
          <Button key={name} name={name} onPress={() => showAlert(`点击了${name}`)} />
        ))}
      </View>
    </PageContainer>
  );
}

/**
 * A picture loaded from an address has no size of its own in React Native: without width and
 * height it would not be seen.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 60, alignItems: 'center', rowGap: 40 },
  code: { width: 200, height: 200 },
  buttons: { flexDirection: 'row', columnGap: 24 },
});
