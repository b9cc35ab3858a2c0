/*
 * Shows one advertisement whose title and link can be changed through a dialog. Pressing either
 * row calls `edit`, which opens `EditAdvertisingDialog` and waits for its answer. A confirmed text
 * goes to the state setter that was passed in, and the row then shows it. Cancelling answers with
 * undefined and leaves the state as it was.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { openDialog } from '@/widget/dialog/DialogHost';
import { ModalBase } from '@/widget/dialog/ModalBase';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useHeader } from '@/widget/page/useHeader';
import { Picture } from '@/widget/picture/Picture';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { samplePicture } from '../samplePicture';
import { sampleAdvertisingTitle } from './campaigns';

/**
 * The line break puts two lines into one value, and its row is given `valueLines={0}` for it.
 */
const times = '期望开始时间 2017-07-07 12:00:00\n期望结束时间 2017-07-08 12:00:00';

/** The sample advertisement. A changed title or link lasts as long as the screen. */
export default function AdvertisingReleaseItemDetail() {
  useHeader({ title: '广告详情' });
  // Starts from the sample title and is replaced as a whole by a confirmed text.
  const [title, changeTitle] = useState(sampleAdvertisingTitle);
  // An empty link is shown as 无, so confirming an empty text brings 无 back.
  const [link, changeLink] = useState('');
  return (
    <FormPage action="提交审核">
      <Block style={styles.top}>
        <Picture uri={samplePicture} style={styles.picture} />
        <ZText style={TextStyles.detail}>修改图片</ZText>
      </Block>
      <Section>
        <Row title={title} onPress={() => edit('标题', '请输入想修改的标题', changeTitle)} />
      </Section>
      <Section>
        <Row arrow title="位置" value="启动页" />
        <Row arrow title="时间" value={times} valueLines={0} />
        <Row arrow title="状态" value="无" />
        <Row
          title="链接"
          value={link || '无'}
          onPress={() => edit('链接', '请输入想修改的链接', changeLink)}
        />
      </Section>
    </FormPage>
  );
}

/**
 * Serves both rows: the caller passes the words to show and the setter that takes the result.
 */
async function edit(title: string, placeholder: string, change: (text: string) => void) {
  const text = await openDialog<string | undefined>((answer) => (
    <EditAdvertisingDialog {...{ title, placeholder, answer }} />
  ));
  // Compares with undefined and not for truth, because an empty text is a valid answer. Confirming
  // without typing calls `change('')`, while cancelling calls nothing.
  if (text !== undefined) change(text);
}

interface EditProps {
  title: string;
  placeholder: string;
  /**
   * Ends the dialog's promise: a string confirms, undefined cancels.
   */
  answer: (text: string | undefined) => void;
}

/**
 * `answer` is taken out so that `field` holds just the title and placeholder, which are spread
 * into the `FormRow`.
 */
function EditAdvertisingDialog({ answer, ...field }: EditProps) {
  const { width } = useWindowDimensions();
  // Starts empty and not with the current value, so the user types the new text in full.
  const [text, setText] = useState('');
  // Used for the cancel button, a press on the cover and the back press. Each way out has to
  // answer, or the `await` in `edit` would stay pending.
  const cancel = () => answer(undefined);
  const buttons = [
    { text: '取消', color: Colors.muted, onPress: cancel },
    { text: '确定', onPress: () => answer(text) },
  ];
  // The width follows the window, so a window 400 wide gives a box of 320.
  return (
    <ModalBase
      startsOpen
      onCoverPress={cancel}
      onPressBack={cancel}
      renderContent={() => (
        <DialogBox style={{ width: width * 0.8 }} buttons={buttons}>
          <FormRow {...field} value={text} onChangeText={setText} style={styles.field} />
        </DialogBox>
      )}
    />
  );
}

/**
 * `field` drops the side padding of the form row inside the dialog box.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center', rowGap: 10 },
  picture: { width: '80%', height: 160 },
  field: { paddingHorizontal: 0 },
});
