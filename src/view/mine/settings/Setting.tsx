/*
 * Builds the settings menu from three sources: the stored phone number, the profile, which decides
 * the WeChat row, and the development flags. Those flags live in three places at once: `LQUrl` for
 * the rest of the program, component state for the screen, and storage for the next start. The
 * functions that change a flag write all three, and the effect brings the stored values back when
 * the page opens.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { DevelopmentReturn, LQUrl } from '@/core/config';
import { withLoading } from '@/core/events';
import { StorageTokens } from '@/core/storage';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { WeChatLoginFlow } from '@/navigation/WeChatLoginFlow';
import { ServicePersonalInfo } from '@/service/ServicePersonalInfo';
import { Button } from '@/widget/Button';
import { CheckBox } from '@/widget/form/CheckBox';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { maskedPhone, useStoredPhone } from '@/widget/people/ownPhone';
import { useLoaded } from '@/widget/record/useLoaded';
import { Row } from '@/widget/row/Row';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { useHasWeChat } from '../useHasWeChat';

/**
 * Merges the event into the shared interface, so its name and payload are type-checked wherever
 * that interface is used.
 */
declare module '@/core/events' {
  interface EventPayloads {
    /**
     * The payload is optional: the event may come with an empty object or with nothing.
     */
    RefreshWXBindState: [empty?: Record<string, never>];
  }
}

/** So long the blank part of the page must be held before it shows the testers' switch. */
const holdTime = 5000;

export default function Setting() {
  useHeader({ title: '设置' });
  const userPhone = useStoredPhone();
  const isWXAppSupported = useHasWeChat();
  const url = useLoaded(StorageTokens.getkeyHostUrl).data;
  // The event makes the profile load again, so a binding or unbinding done elsewhere reaches the
  // WeChat row.
  const profile = useLoaded(
    () => withLoading(() => new ServicePersonalInfo().callGetPersonalInfo()),
    { events: ['RefreshWXBindState'] },
  );
  // Taken at the first render and kept without a setter, so it stays the same while the page
  // lives.
  const [isDebug] = useState(Util.isDebug);
  const [showDebug, setShowDebug] = useState(LQUrl.showDebug);
  const [development, setDevelopment] = useState(LQUrl.Development);

  // Storage answers only after the first render, so the page starts from the values in `LQUrl` and
  // corrects itself when the stored ones arrive. The empty list of dependencies makes this happen
  // once per mount.
  useEffect(() => {
    void StorageTokens.getKeyDebugShow().then(setShowDebug);
    void StorageTokens.getDevelopment().then((isOn) => {
      // Both are needed: assigning to `LQUrl` does not render the page, and the state is not seen
      // outside it.
      LQUrl.Development = isOn;
      setDevelopment(isOn);
    });
  }, []);

  function switchDevelopment(isOn: boolean) {
    LQUrl.Development = isOn;
    setDevelopment(isOn);
    // Without this the effect would bring the old value back at the next opening.
    void StorageTokens.setDevelopment(isOn);
  }

  // Runs after a hold of 5000 ms and only ever turns the flag on; the check box it reveals then
  // switches `Development`, which is a separate flag.
  function revealTests() {
    LQUrl.showDebug = true;
    setShowDebug(true);
    void StorageTokens.setKeyDebugShow(true);
  }

  function weChatRow() {
    // Comes before the test for data: a failed load without data would otherwise give an empty row
    // with no way to retry.
    if (profile.isFailed) return { value: '加载失败，点击重试', onPress: profile.reload };
    // While the profile is loading the row has its title only and cannot be pressed.
    if (!profile.data) return {};
    // A bound account leads to the page that unbinds it, an unbound one starts the WeChat login.
    return profile.data.is_bind_wx
      ? { value: '已绑定', onPress: NavigationService.gotoRelieveWX }
      : { value: '未绑定', onPress: () => void new WeChatLoginFlow().WXLogin('来自设置界面') };
  }

  return (
    <PageContainer isGrey>
      <ScrollView contentContainerStyle={styles.content}>
        <Section>
          <Row title="个人信息" onPress={NavigationService.gotoPersonalInfo} />
          <Row title="绑定手机" value={maskedPhone(userPhone, '****')} />
          {isWXAppSupported ? <Row title="绑定微信" {...weChatRow()} /> : null}
          <Row title="收货地址" onPress={() => NavigationService.gotoMyAddress()} />
        </Section>
        <Section>
          <Row title="账户安全" onPress={NavigationService.gotoAccountSafe} />
          <Row title="推荐码" onPress={NavigationService.gotoRecommendCode} />
          <Row title="隐私" onPress={NavigationService.gotoPrivacy} />
          {DevelopmentReturn(
            <Row title="版本检测与更新" onPress={NavigationService.gotoVersionCheck} />,
            '待测试验收',
          )}
        </Section>
        <Button
          size="wide"
          kind="plain"
          name="退出登录"
          style={styles.logout}
          onPress={NavigationService.gotoLogin}
        />
        {isDebug ? <ZText style={styles.url}>当前测试URL:{url}</ZText> : null}
        {showDebug || isDebug ? (
          <CheckBox
            text="展示测试功能"
            isChoice={development}
            onValueChange={switchDevelopment}
            style={styles.tests}
          />
        ) : null}
        <Pressable
          accessible={false}
          tabIndex={-1}
          delayLongPress={holdTime}
          onLongPress={revealTests}
          style={styles.blank}
        />
      </ScrollView>
    </PageContainer>
  );
}

/**
 * `blank` fills the height left over because `content` may grow to the full page; its minimum of
 * 80 keeps a place to hold when the rows already fill the screen.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  logout: { marginTop: 24, marginHorizontal: 15, color: Colors.danger, borderColor: Colors.line },
  url: { ...TextStyles.note, marginTop: 16, textAlign: 'center' },
  tests: { marginTop: 20, alignSelf: 'center' },
  blank: { flex: 1, minHeight: 80, cursor: 'auto' },
});
