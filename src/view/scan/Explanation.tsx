/*
 * Explains scanning in a scrolling page: a heading with a note on the camera right, a paragraph,
 * the illustrated steps and a closing picture button. It keeps no state and does not hide itself;
 * the parent has to stop rendering it when `onClose` is called.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ImageButton } from '@/widget/ImageButton';
import { Colors, ScreenDimensions, TextStyles } from '@/widget/theme';
import { ExploreSteps } from '@/widget/thing/ExploreSteps';
import { ZText } from '@/widget/ZText';

/** What exploring is about. */
export const Explanation = ({ onClose }: { onClose: () => void }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <ZText style={TextStyles.heading}>
      探索说明<ZText style={styles.note}> (使用该功能需要获取相机权限)</ZText>
    </ZText>
    <ZText style={styles.paragraph}>
      我们通过扫二维码、条形码、车牌，去建立新型社交，因为共同的爱好，它可能是一款产品、一本书、一段广告，让我们在这里相遇...
    </ZText>
    <ExploreSteps
      root={ImageRoots.EXPLORE_ICON}
      codes="扫描商品条码、书籍条码、共享单车码、车牌、点餐码、列车码..."
      outcome="可以聊天、评论..."
    />
    <View style={styles.end}>
      <ImageButton
        source={{ uri: `${ImageRoots.EXPLORE_ICON}explainFiveStep.png` }}
        label="我知道了"
        style={styles.close}
        onPress={onClose}
      />
    </View>
  </ScrollView>
);

/**
 * The button's width is worked out once, when the module loads: 160 on a screen 400 wide.
 * `contain` fits the picture into that frame without distorting it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.surface },
  content: { padding: 20, paddingBottom: 40 },
  note: { ...TextStyles.note, fontWeight: '400' },
  paragraph: { ...TextStyles.body, marginTop: 10, marginBottom: 20, fontSize: 14, lineHeight: 22 },
  end: { marginTop: 24, alignItems: 'center' },
  close: { width: ScreenDimensions().width * 0.4, height: 44, objectFit: 'contain' },
});
