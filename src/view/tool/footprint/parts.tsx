/*
 * Supplies the building blocks of the footprint and crystal ball pages, from the coloured box and
 * its contents to the whole page frame. FootprintPage puts scrolling content above a BottomBar
 * that stays in place. CrystalBox fills a Box with the shared pieces and keeps the typed text in a
 * form of its own. The page using it decides through onUpload what a press does, but is not handed
 * the text.
 */
import type { ReactNode } from 'react';
import {
  Image,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Util } from '@/core/Util';
import { Button } from '@/widget/Button';
import { useForm } from '@/widget/form/useForm';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { PageContainer } from '@/widget/page/PageContainer';
import { explorePicture } from '@/widget/picture/servedPictures';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

// What the pages of footprints and crystal balls are made of. None of them sends anything.

export const boxColors = { orange: '#FFDDB0', yellow: '#FFFBE0' };

/**
 * The keys are also the spoken names of the icons and the labels that FootPrintTab looks up, and
 * their order is the order in the default bar.
 */
export const kindPictures = {
  文字: explorePicture('handwriting.png'),
  图片: explorePicture('footprintPicture.png'),
  语音: explorePicture('footprintVoice.png'),
};

export const SamplePicture = () => (
  <Image source={explorePicture('shareBike.jpg')} style={styles.sample} />
);

export const Heading = () => (
  <>
    <ZText style={styles.heading}>留下你的足迹</ZText>
    <ZSplitLine />
  </>
);

export const VoiceLengthBubble = ({ text }: { text: string }) => (
  <View style={styles.bubble}>
    <Image source={explorePicture('voice.png')} style={styles.voice} />
    <ZText style={styles.length}>{text}</ZText>
  </View>
);

/**
 * The caller's props come after the placeholder but before the style, so a caller can replace the
 * placeholder but not the style. The flex in that style lets the input fill what is left of a box
 * with a fixed height.
 */
export const FootprintInput = (input: TextInputProps) => (
  <ZTextInput multiline placeholder="请填写你的足迹" {...input} style={styles.input} />
);

/**
 * The caller's style comes second, so it can override the padding and the gap between rows.
 */
export const Box = (props: { style: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[styles.box, props.style]}>{props.children}</View>
);

export const PictureHint = () => (
  <>
    <SamplePicture />
    <ZText style={styles.hint}>点击上传图片</ZText>
  </>
);

export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

/**
 * This runs while the module loads, before the styles constant further down is initialised.
 * Reading styles here would throw, so the size has to stand inline.
 */
const kinds = Object.entries(kindPictures).map(([name, source]) => (
  <Image key={name} source={source} accessibilityLabel={name} style={{ width: 60, height: 60 }} />
));

/** The page around a box. Its bar shows the three kinds of footprints, unless it is given another. */
export const FootprintPage = ({
  bar = kinds,
  children,
}: {
  bar?: ReactNode;
  children: ReactNode;
}) => (
  <PageContainer>
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    <BottomBar>{bar}</BottomBar>
  </PageContainer>
);

interface CrystalBoxProps {
  height: number;
  hasHeading?: boolean;
  onUpload: () => void;
}

/** A crystal ball's box and its button. The text's rule only advises: any text can be uploaded. */
export function CrystalBox({ height, hasHeading, onUpload }: CrystalBoxProps) {
  // The name footprint ties the start value, the rule and the field together. The rule returns a
  // message when IsChinese is false for the text, and false when there is nothing to say.
  const form = useForm(
    { footprint: '' },
    { footprint: (text) => !Util.IsChinese(text) && '请填写你的足迹' },
  );
  // Only the value decides whether the button works: '' disables it, while 'abc' enables it
  // whatever the rule says.
  const { value, onChangeText, onBlur } = form.text('footprint');
  return (
    <>
      <Box style={{ height, backgroundColor: boxColors.yellow }}>
        {hasHeading ? <Heading /> : null}
        <VoiceLengthBubble text="10s" />
        <PictureHint />
        <FootprintInput {...{ value, onChangeText, onBlur }} />
      </Box>
      <Button
        size="wide"
        name="上传"
        disabled={!value}
        style={styles.upload}
        ableStyle={{ backgroundColor: Colors.amber }}
        onPress={onUpload}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: { padding: 15, rowGap: 14 },
  heading: { ...TextStyles.heading, textAlign: 'center', color: Colors.success },
  sample: { width: 80, height: 80, borderRadius: 5 },
  hint: { color: Colors.success },
  input: { flex: 1, fontSize: 16, textAlignVertical: 'top' },
  bubble: {
    width: 180,
    height: 40,
    marginTop: 6,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    borderRadius: 5,
    backgroundColor: Colors.line,
  },
  voice: { width: 20, height: 20 },
  length: { color: '#000' },
  upload: { marginHorizontal: 15, marginBottom: 16 },
  bar: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: '#646464',
  },
});
