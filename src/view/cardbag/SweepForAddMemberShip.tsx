/*
 * Shows a fixed sample card with a bar code, a number and a square code, and puts a question over
 * it on opening; nothing is loaded or stored here.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { PageContainer } from '@/widget/page/PageContainer';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/** The look of a member card that a scan has made, with a made-up card. */
export default function SweepForAddMemberShip() {
  // The empty dependency list ties the alert to the mounting of the screen, so drawing it again
  // doesn't ask a second time.
  useEffect(() => {
    showAlert('提示', '恭喜您生成了一张电子会员卡,是否添加到卡包?', [
      { text: '取消' },
      { text: '确定' },
    ]);
  }, []);
  return (
    <PageContainer style={styles.page}>
      <View style={styles.card}>
        <ZText style={styles.green}>云杉超市电子会员卡</ZText>
        <Image source={{ uri: `${ImageRoots.MINE_ICON}txm.jpg` }} style={styles.bars} />
        <ZText style={TextStyles.body}>3100 **** **** 5528</ZText>
        <Image source={{ uri: `${ImageRoots.MINE_ICON}ewm.jpg` }} style={styles.code} />
        <ZText style={styles.green}>{'管理更多会员卡 >>'}</ZText>
      </View>
    </PageContainer>
  );
}

/**
 * The card takes 90% of the page's width, while both code pictures have fixed sizes and don't grow
 * with it.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 30, alignItems: 'center', backgroundColor: Colors.success },
  card: {
    width: '90%',
    paddingVertical: 30,
    alignItems: 'center',
    rowGap: 20,
    borderRadius: 10,
    backgroundColor: Colors.surface,
  },
  green: { fontSize: 18, color: Colors.success },
  bars: { width: 240, height: 96 },
  code: { width: 100, height: 100 },
});
