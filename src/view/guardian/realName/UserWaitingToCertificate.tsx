/*
 * Shows how far the real-name application has come, as four steps and one button. The record comes
 * from the server through `useLoaded`, and `LoadedPage` draws it by way of `content`, where
 * `status` alone decides the marks, the wording and where the button leads. A successful
 * application reaches this screen as an event, which both reloads the record and opens the success
 * screen.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Certified_Status } from '@/core/enumerations';
import { EventNames } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { CertifiedInfo } from '@/service/ServiceUserCertifiedInfo';
import { Button } from '@/widget/Button';
import { useHeader } from '@/widget/page/useHeader';
import { LoadedPage } from '@/widget/record/LoadedPage';
import { useLoaded } from '@/widget/record/useLoaded';
import { TextStyles } from '@/widget/theme';
import { useAppEvent } from '@/widget/useAppEvent';
import { ZText } from '@/widget/ZText';
import { loadRealName, Purpose } from './application';

const { Certified_Status_NotCertified, Certified_Status_Passed, Certified_Status_Denied } =
  Certified_Status;

/** By `Certified_Status`. */
const actions = ['实名认证', '等待认证审核', '认证通过', '审核失败'];

/**
 * With a record that has no `_id`, `handIn` inserts instead of saving, and under this purpose it
 * then emits the event that the screen below listens for.
 */
const apply = () =>
  NavigationService.gotoUserApplyAdmin({
    status: Purpose.apply,
    certificateInfo: new CertifiedInfo(),
  });

/** The steps towards a certified seller. It asks the server: what its opener knows may be old. */
export default function UserWaitingToCertificate() {
  useHeader({ title: '实名认证' });
  const record = useLoaded(loadRealName, {
    events: [EventNames.UserAddCertificateInfoSuccess],
    reloadsOnReturn: true,
  });
  // `handIn` emits this only after its form has closed, so the next screen opens from here.
  useAppEvent(EventNames.UserAddCertificateInfoSuccess, () =>
    NavigationService.gotoUserAddCertificateInfoSucc(),
  );

  const content = ({ status }: CertifiedInfo) => {
    // A denied application counts as applied too: its second and third steps are marked, and the
    // last one is not.
    const hasApplied = status !== Certified_Status_NotCertified;
    const isPassed = status === Certified_Status_Passed;
    // An em space on each side brings the four characters to the width of six, the length of the
    // other labels, so the rows line up in the centred block.
    const review = status === Certified_Status_Denied ? '\u2003审核失败\u2003' : '等待认证审核';
    return (
      <>
        <ZText role="heading" style={styles.notice}>
          您的小店还没有开启呦！
        </ZText>
        <View style={styles.steps}>
          <Step text="打开我的小店" isReached />
          <Step text="填写身份信息" isReached={hasApplied} />
          <Step text={review} isReached={hasApplied} />
          <Step text={'\u2003审核成功\u2003'} isReached={isPassed} />
        </View>
        <Button
          size="wide"
          name={actions[status] ?? '查看'}
          onPress={hasApplied ? NavigationService.gotoUserAddCertificateInfoSucc : apply}
        />
      </>
    );
  };
  return (
    <LoadedPage of={record} style={styles.page}>
      {content}
    </LoadedPage>
  );
}

/**
 * The two marks differ only as pictures, so the label puts the state into words for a screen
 * reader.
 */
const Step = ({ text, isReached }: { text: string; isReached: boolean }) => (
  <View style={styles.step}>
    <Image
      source={{ uri: `${ImageRoots.CHAT_ICON}${isReached ? 'stateTrue' : 'stateFlase'}.png` }}
      accessibilityLabel={isReached ? '已完成' : '未完成'}
      style={styles.mark}
    />
    <ZText style={styles.text}>{text}</ZText>
  </View>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 15, paddingVertical: 60, rowGap: 44 },
  notice: { ...TextStyles.heading, fontSize: 20, textAlign: 'center' },
  steps: { alignSelf: 'center', rowGap: 28 },
  step: { flexDirection: 'row', alignItems: 'center', columnGap: 14 },
  mark: { width: 28, height: 28 },
  text: { ...TextStyles.body, fontSize: 17 },
});
