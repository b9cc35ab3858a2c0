/*
 * Draws the form for claiming a move-car code: three document pictures that open the image picker,
 * four text fields, and a footer with two buttons. `useForm` holds the texts and their rules, each
 * field binds to it by name, and the confirm button follows its verdict.
 */
import { StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { phoneRule } from '@/widget/form/phoneRule';
import { useForm } from '@/widget/form/useForm';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { useHeader } from '@/widget/page/useHeader';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { noAction } from '../standIns';
import { DocumentPhotoButton } from './DocumentPhotoButton';

/**
 * Field name, title and placeholder, in page order. The name must match a key of the form's
 * starting values, and `as const` keeps it a literal so that `form.text` can check it.
 */
const fields = [
  ['driveName', '姓名(行驶证)', '请输入姓名'],
  ['cardName', '姓名(其他证件)', '请输入姓名'],
  ['phone', '手机号码', '请输入手机号码'],
  ['carCode', '车牌号', '请输入车牌号'],
] as const;

/**
 * No `onFileUpload` is passed, so a photo picked here does not reach the form and has no effect on
 * whether it passes.
 */
const Document = ({ label, picture }: { label: string; picture: string }) => (
  <DocumentPhotoButton
    label={label}
    source={{ uri: ImageRoots.EXPLORE_ICON + picture }}
    style={styles.document}
  />
);

/** Checks the claim of a move-car code. The server has no method that would take it. */
export default function TrafficCodeRecognition() {
  // A rule answers a message when the value is wrong and `false` when it is right. For a name that
  // `Util.IsChinese` accepts, `!true && message` gives `false`, so nothing is reported.
  const form = useForm(
    { driveName: '', cardName: '', phone: '', carCode: '' },
    {
      driveName: (name) => !Util.IsChinese(name) && '请输入行驶证姓名',
      cardName: (name) => !Util.IsChinese(name) && '请输入真实姓名',
      phone: phoneRule,
      carCode: (plate) => !Util.IsCarCode(plate) && '请输入有效车牌号',
    },
  );
  useHeader({
    title: '挪车码领取',
    right: (
      <HeaderPicture
        label="设置"
        size={25}
        source={{ uri: `${ImageRoots.MINE_ICON}setting.png` }}
        onPress={NavigationService.gotoCarCodeSetting}
      />
    ),
  });

  // `form.passes()` is asked again on each render, so the confirm button is enabled or disabled as
  // the texts change.
  const buttons = (
    <View style={[styles.pair, styles.buttons]}>
      <Button
        kind="plain"
        name="重置"
        style={styles.button}
        onPress={NavigationService.gotoTrafficCodeRecognition}
      />
      <Button
        name="确认"
        disabled={!form.passes()}
        style={styles.button}
        ableStyle={{ backgroundColor: Colors.brand }}
        onPress={noAction}
      />
    </View>
  );
  // The props of `form.text(name)` are spread last, so they win over any of the same name written
  // before them. Only the phone field asks for a special keyboard.
  return (
    <FormPage footer={buttons}>
      <Block style={styles.documents}>
        <Document label="行驶证" picture="xingshiz.png" />
        <ZSplitLine />
        <View style={styles.pair}>
          <Document label="驾驶证" picture="jiashizheng.png" />
          <Document label="身份证" picture="shenfenzhengshibie.png" />
        </View>
        <ZText style={TextStyles.detail}>请再识别其中一种证件</ZText>
      </Block>
      <Section>
        {fields.map(([name, title, placeholder]) => (
          <FormRow
            key={name}
            title={title}
            placeholder={placeholder}
            keyboardType={name === 'phone' ? 'phone-pad' : undefined}
            inputStyle={styles.input}
            {...form.text(name)}
          />
        ))}
      </Section>
    </FormPage>
  );
}

/**
 * Two documents side by side take 138 + 14 + 138 = 290 points, which has to fit the width of the
 * block. Both footer buttons have `flex: 1` and share their row equally.
 */
const styles = StyleSheet.create({
  documents: { alignItems: 'center', rowGap: 14 },
  pair: { flexDirection: 'row', columnGap: 14 },
  document: { width: 138, height: 86 },
  input: { textAlign: 'right' },
  buttons: { marginTop: 16 },
  button: { flex: 1 },
});
