import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { ImageButton } from '@/widget/ImageButton';
import { Colors, ScreenDimensions, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

const Step = ({ picture, caption }: { picture: string; caption: string }) => (
  <View style={styles.step}>
    <Image
      source={{ uri: ImageRoots.EXPLORE_ICON + picture }}
      resizeMode="contain"
      style={styles.picture}
    />
    <ZText style={styles.caption}>{caption}</ZText>
  </View>
);

const Arrow = ({ picture, isDown }: { picture: string; isDown?: boolean }) => (
  <Image
    source={{ uri: ImageRoots.CHAT_ICON + picture }}
    resizeMode="contain"
    style={[styles.arrow, isDown ? styles.down : styles.between]}
  />
);

/** What exploring is about, in four steps that run clockwise. */
export const Explanation = ({ onClose }: { onClose: () => void }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <ZText style={TextStyles.heading}>
      探索说明<ZText style={styles.note}> (使用该功能需要获取相机权限)</ZText>
    </ZText>
    <ZText style={styles.paragraph}>
      我们通过扫二维码、条形码、车牌，去建立新型社交，因为共同的爱好，它可能是一款产品、一本书、一段广告，让我们在这里相遇...
    </ZText>
    <View style={styles.row}>
      <Step picture="explainFirstStep.png" caption="扫一扫探索功能" />
      <Arrow picture="arrowOne.png" />
      <Step
        picture="explainSecondStep.png"
        caption="扫描商品条码、书籍条码、共享单车码、车牌、点餐码、列车码..."
      />
    </View>
    <Arrow picture="arrowTwo.png" isDown />
    <View style={styles.row}>
      <Step picture="explainFouthStep.png" caption="可以聊天、评论..." />
      <Arrow picture="arrowThree.png" />
      <Step picture="explainThirdStep.png" caption="进入探索功能页面" />
    </View>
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

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.surface },
  content: { padding: 20, paddingBottom: 40 },
  note: { ...TextStyles.note, fontWeight: '400' },
  paragraph: { ...TextStyles.body, marginTop: 10, marginBottom: 20, fontSize: 14, lineHeight: 22 },
  row: { flexDirection: 'row', columnGap: 8 },
  step: { flex: 1, rowGap: 8 },
  picture: { height: 150 },
  caption: { ...TextStyles.note, lineHeight: 17, textAlign: 'center' },
  arrow: { width: 26, height: 26 },
  between: { marginTop: 62 },
  down: { alignSelf: 'flex-end', marginRight: '18%', marginVertical: 8 },
  end: { marginTop: 24, alignItems: 'center' },
  close: { width: ScreenDimensions().width * 0.4, height: 44, objectFit: 'contain' },
});
