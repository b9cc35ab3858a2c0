/*
 * Draws a form for claiming a benefit: frames for two scans, fixed details of a holder, and two
 * folds of optional fields. What is typed lives in useForm and is not read on submitting, which
 * just opens the success dialog through its ref.
 */
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { withLoading } from '@/core/events';
import { showAlert } from '@/platform/alert';
import { RequestPoseFillInformation } from '@/service/ServiceEquityNanny';
import { DialogBox } from '@/widget/dialog/DialogBox';
import { ModalBase, type ModalHandle, type ModalProps } from '@/widget/dialog/ModalBase';
import { Fold } from '@/widget/form/Fold';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { useForm } from '@/widget/form/useForm';
import { useHeader } from '@/widget/page/useHeader';
import { Row } from '@/widget/row/Row';
import { Block, Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Each heading is the title of a fold and also its key, and the order here is the order on screen.
 * The first entry of each triple is the name under which the form keeps the text, so it has to
 * match a field of RequestPoseFillInformation.
 */
const optionalFields = {
  '紧急联系人(选填)': [
    ['contact_name', '姓\u2003名:', '请输入姓名'],
    ['contact_phone', '电\u2003话:', '请输入电话'],
  ],
  '发票信息(选填)': [
    ['company_name', '公司名称:', '请输入公司名称'],
    ['duty_paragraph', '税\u2003号:', '请输入税号'],
    ['address', '地\u2003址:', '请输入地址'],
    ['invoice_phone', '电\u2003话:', '请输入电话'],
    ['open_bank', '开户银行:', '请输入开户银行'],
    ['bank_account', '开户行账号:', '请输入开户行账号'],
  ],
} as const;

/** The look of claiming a benefit, with a made-up holder. Nothing is sent: no user may be led here. */
export default function FillInformation() {
  useHeader({ title: '领取' });
  // No rules go in with the starting values, as both groups of fields are marked optional.
  const form = useForm(new RequestPoseFillInformation());
  // The dialog is opened by its handle and not by state. The handle is null until the modal is
  // mounted, hence the question mark in the call below.
  const success = useRef<ModalHandle>(null);
  const submitInformation = () => withLoading(async () => success.current?.show());

  return (
    <FormPage action={'提\u2003交'} onSubmit={submitInformation}>
      <Block style={styles.scans}>
        {['身份证扫描', '护照扫描'].map((caption) => (
          <View key={caption} style={styles.scan}>
            <View style={styles.frame} />
            <ZText style={TextStyles.detail}>{caption}</ZText>
          </View>
        ))}
      </Block>
      <Section title="信息核对">
        <Row title={'手\u2002机\u2002号: '} value="138****0000" />
      </Section>
      <Section>
        <Row title={'名\u2003\u2003字: '} value="示例用户" />
        <Row title="身份证号: " value="000000********0000" />
      </Section>
      {Object.entries(optionalFields).map(([heading, fields]) => (
        <Fold key={heading} title={heading} arrow={showOpen} openArrow={showOpen}>
          {fields.map(([name, title, placeholder]) => (
            <FormRow key={name} {...{ title, placeholder }} {...form.text(name)} />
          ))}
        </Fold>
      ))}
      <ReceiveSuccessModal ref={success} />
    </FormPage>
  );
}

/**
 * Stands below the component that uses it, which works because it is read only on rendering, when
 * the whole module has run. Read by a constant further up, it would throw.
 */
const showOpen = `${ImageRoots.CHAT_ICON}showOpen.png`;

/**
 * The spread also hands the ref on to ModalBase. Without it success.current would stay null and
 * submitting would show nothing. Of the two buttons, only 返回 calls dismiss.
 */
const ReceiveSuccessModal = (modal: ModalProps) => (
  <ModalBase
    {...modal}
    renderContent={({ dismiss }) => (
      <DialogBox
        buttons={[
          { text: '返回', color: Colors.muted, onPress: () => dismiss() },
          { text: '立即使用', onPress: () => showAlert('', '立即使用') },
        ]}
      >
        <Image source={{ uri: `${ImageRoots.CHAT_ICON}bgTop.png` }} style={styles.top} />
        <ZText style={styles.title}>领取成功</ZText>
        <ZText style={styles.text}>您权益优惠已经领取成功，可在对应的功能区查看！</ZText>
      </DialogBox>
    )}
  />
);

/**
 * Both scans have a flex of 1 and share the width equally, less the gap of 15.
 */
const styles = StyleSheet.create({
  scans: { flexDirection: 'row', columnGap: 15 },
  scan: { flex: 1, alignItems: 'center', rowGap: 8 },
  frame: {
    width: '100%',
    height: 100,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: Colors.disabled,
    backgroundColor: Colors.ground,
  },
  top: { height: 110, borderRadius: 6 },
  title: { ...TextStyles.heading, marginVertical: 12, textAlign: 'center' },
  text: { ...TextStyles.detail, lineHeight: 20, textAlign: 'center' },
});
