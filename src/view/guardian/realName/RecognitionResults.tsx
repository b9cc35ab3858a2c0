/*
 * Shows a fixed example of a read identity card: a picture of the front, rows of made-up details
 * and a reminder to check them. Nothing is loaded or handed in, and the button only opens an
 * alert.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { showAlert } from '@/platform/alert';
import { DefaultImages } from '@/service/ImageUrl';
import { FormPage } from '@/widget/form/FormPage';
import { useHeader } from '@/widget/page/useHeader';
import { InfoRows } from '@/widget/record/InfoRows';
import { Block, Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { Side } from './IdentityRows';

/** A sample of how a read identity card is shown. */
export default function RecognitionResults() {
  useHeader({ title: '证件识别' });
  // The name row holds an element instead of a string, because a portrait stands beside the text.
  const holder = (
    <View style={styles.line}>
      <ZText style={TextStyles.body}>张样本</ZText>
      <Image source={{ uri: DefaultImages.defaultUserImage }} style={styles.mark} />
    </View>
  );
  // The empty `picture` makes `Side` fall back to its sample image of the front.
  return (
    <FormPage action="确定" onSubmit={() => showAlert('点击')}>
      <Block>
        <Side side="Front" picture="" />
      </Block>
      <Section>
        <InfoRows
          hasLines
          labelWidth={108}
          rows={[
            ['姓名', holder],
            ['性别', '女'],
            ['民族', '汉'],
            ['出生', '1990-06-15'],
            ['住址', '上海市徐汇区样张路1号'],
            ['公民身份证号码', '310100199006150000'],
          ]}
        />
      </Section>
      <View style={[styles.line, styles.hint]}>
        <Image source={{ uri: `${ImageRoots.CHAT_ICON}stateTrue.png` }} style={styles.mark} />
        <ZText style={TextStyles.detail}>请核对证件信息，确认无误!</ZText>
      </View>
    </FormPage>
  );
}

/**
 * `mark` serves the portrait and the tick; a radius of 11 on a side of 22 makes both round.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  hint: { paddingHorizontal: 15, paddingTop: 12 },
  mark: { width: 22, height: 22, borderRadius: 11 },
});
