/*
 * Collects the picture, title, places, times and remark of an advertisement on one form page.
 * Submitting only navigates to the choice of the release way and passes no input along. The ticked
 * places are held in the `Place` components, one state for each, so the form does not see them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { CheckBox } from '@/widget/form/CheckBox';
import { FormPage } from '@/widget/form/FormPage';
import { FormLine, FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { UploadArea } from './steps';

/**
 * Each name is the text of a check box and its React key, so the names must differ.
 */
const places = ['权益保姆', '启动页', '随机购banner', '探索水晶球'];
/**
 * Five full-width spaces, as wide as the five characters of `上传大小：` in the line above. They make
 * `GIF` start right below `图片`.
 */
const indent = '\u3000'.repeat(5);

/** The form of a new advertisement, which is neither checked nor sent. */
export default function AddAdvertising() {
  useHeader({ title: '广告发布' });
  // `onSubmit` is the navigation function itself, with no check in between, so an empty form moves
  // on as well.
  return (
    <FormPage action="确定" onSubmit={NavigationService.gotoChooseReleaseWay}>
      <Block style={styles.upload}>
        <UploadArea text="上传图片/gif" />
        <ZText style={TextStyles.note}>上传大小：图片：750dpi*1334dpi 250MB</ZText>
        <ZText style={TextStyles.note}>{indent}GIF：750dpi*1334dpi 250MB 3秒</ZText>
      </Block>
      <Section>
        <FormRow title="标题" placeholder="请输入广告标题" />
        <FormLine title="位置">
          <View style={styles.places}>
            {places.map((place) => (
              <Place key={place} name={place} />
            ))}
          </View>
        </FormLine>
        <FormLine title="时间">
          <View style={styles.times}>
            <ZText style={styles.time}>开始时间</ZText>
            <ZText style={styles.time}>结束时间</ZText>
          </View>
        </FormLine>
        <FormRow title="备注" placeholder="备注选填" />
      </Section>
    </FormPage>
  );
}

/**
 * Keeps its own tick, so the places are independent and several can be chosen at once. A form that
 * needs the chosen places would have to move this state up into `AddAdvertising`.
 */
function Place({ name }: { name: string }) {
  const [isOn, setIsOn] = useState(false);
  return <CheckBox text={name} isChoice={isOn} onValueChange={setIsOn} style={styles.place} />;
}

/**
 * `minWidth` of 50% inside the wrapping `places` allows at most two boxes on a line, so the four
 * places take at least two lines. The `lineHeight` of 30 sets the height of the bordered time
 * boxes and centres their text.
 */
const styles = StyleSheet.create({
  upload: { rowGap: 8 },
  places: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { minWidth: '50%', height: 44 },
  times: { flexDirection: 'row', columnGap: 10 },
  time: {
    ...TextStyles.detail,
    flex: 1,
    lineHeight: 30,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.disabled,
  },
});
