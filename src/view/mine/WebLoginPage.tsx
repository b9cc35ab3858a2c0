/*
 * Asks the user to confirm a sign-in on the web and passes the scanned address on to the server.
 * One state drives the whole page: it picks the heading, the main button's name and action, and
 * whether cancelling is offered. It goes from waiting to running and then to accepted or failed,
 * and a failed attempt can be started again.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import type { ParamForWebLogin } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { ServiceUser } from '@/service/ServiceUser';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { icon } from './icon';

/**
 * The keys double as the type of the page's state, so a new state needs a text here.
 */
const texts = {
  waiting: 'lumox登录确认',
  running: '正在处理中···',
  accepted: '请在网页版点击登录确认',
  failed: '登录失败，请重试',
};

const leave = () => NavigationService.tapBack(NavigationService.goBack);

/** Lets the web page whose code was scanned sign in as the user. */
export default function WebLoginPage({ route }: ScreenProps<Partial<ParamForWebLogin>>) {
  // Without an address in the route, an empty one is sent.
  const { requestUrl: url = '' } = route.params;
  const [state, setState] = useState<keyof typeof texts>('waiting');
  useHeader({});

  async function accept() {
    // Set before the call goes out, since this state disables the button and so keeps a second
    // press from sending another request.
    setState('running');
    const { success } = await new ServiceUser().callAppWebScanLoginAccept({ url });
    // Accepted is not yet the end: its text sends the user back to the web page to confirm there.
    setState(success ? 'accepted' : 'failed');
  }

  // Name and action are chosen together. After a failure the button still signs in, which makes it
  // the retry.
  const main =
    state === 'accepted' ? { name: '返回', onPress: leave } : { name: '登录', onPress: accept };
  return (
    <PageContainer style={styles.page}>
      <Image source={icon('webLogin')} accessible={false} style={styles.picture} />
      <ZText role="heading" style={styles.text}>
        {texts[state]}
      </ZText>
      <View style={styles.buttons}>
        <Button size="wide" {...main} disabled={state === 'running'} style={styles.main} />
        {/* An acceptance that has gone out cannot be called back. */}
        {state === 'waiting' || state === 'failed' ? (
          <Button kind="link" name="取消登录" style={styles.cancel} onPress={leave} />
        ) : null}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 90, alignItems: 'center', rowGap: 20 },
  picture: { width: 120, height: 120 },
  text: { ...TextStyles.heading, fontSize: 20 },
  buttons: { width: 220, height: 200, marginTop: 'auto', rowGap: 14 },
  main: { backgroundColor: Colors.success },
  cancel: { color: Colors.muted },
});
