/*
 * Explains a procedure with four captioned pictures in two rows, joined by three arrows. The
 * captions of the first and third step are fixed, the other two come from the caller, as does the
 * folder of the step pictures. The arrows come from a folder of their own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { TextStyles } from '../theme';
import { ZText } from '../ZText';

const Arrow = ({ picture, isDown }: { picture: string; isDown?: boolean }) => (
  <Image
    source={{ uri: ImageRoots.CHAT_ICON + picture }}
    resizeMode="contain"
    style={[styles.arrow, isDown ? styles.down : styles.between]}
  />
);

interface ExploreStepsProps {
  /** Where the steps' pictures lie. */
  root: string;
  /** The captions of the second and the last step. */
  codes: string;
  outcome: string;
}

/** How people meet by scanning, in four steps that run clockwise. */
export function ExploreSteps({ root, codes, outcome }: ExploreStepsProps) {
  // `root` and the file name are joined as they are, so `root` must end with its own separator.
  const step = (picture: string, caption: string) => (
    <View style={styles.step}>
      <Image source={{ uri: root + picture }} resizeMode="contain" style={styles.picture} />
      <ZText style={styles.caption}>{caption}</ZText>
    </View>
  );
  // The lower row is written last step first: the path goes right, down and then back left.
  return (
    <>
      <View style={styles.row}>
        {step('explainFirstStep.png', '扫一扫探索功能')}
        <Arrow picture="arrowOne.png" />
        {step('explainSecondStep.png', codes)}
      </View>
      <Arrow picture="arrowTwo.png" isDown />
      <View style={styles.row}>
        {step('explainFouthStep.png', outcome)}
        <Arrow picture="arrowThree.png" />
        {step('explainThirdStep.png', '进入探索功能页面')}
      </View>
    </>
  );
}

/**
 * `between` centres an arrow beside a picture: (150 − 26) / 2 = 62. It has to follow when either
 * height changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 8 },
  step: { flex: 1, rowGap: 8 },
  picture: { height: 150 },
  caption: { ...TextStyles.note, lineHeight: 17, textAlign: 'center' },
  arrow: { width: 26, height: 26 },
  between: { marginTop: 62 },
  down: { alignSelf: 'flex-end', marginRight: '18%', marginVertical: 8 },
});
