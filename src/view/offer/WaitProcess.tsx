/*
 * Counts a minute down on a ring while the user waits. The count changes the display alone:
 * nothing is sent from here, and reaching zero sets nothing off.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { twoDigits } from '@/core/dateFormat';

import { showAlert } from '@/platform/alert';
import { Button } from '@/widget/Button';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { useCountdown } from '@/widget/useCountdown';
import { ZText } from '@/widget/ZText';
import { Ring } from './Ring';

const wait = 60;

/** A minute's wait for an answer to a request. */
export default function WaitProcess() {
  // Until the effect below has started the count there is no value, so the first render falls back
  // to 60 and shows 01:00.
  const { secondsLeft = wait, start } = useCountdown();
  // Runs again if `start` changes, which would begin the minute anew.
  useEffect(() => start(wait), [start]);
  useHeader({ title: '等待处理' });
  return (
    <PageContainer style={styles.page}>
      <ZText style={TextStyles.heading}>您的请求已提交，请耐心等待</ZText>
      <Ring clock={`${twoDigits(Math.floor(secondsLeft / 60))}:${twoDigits(secondsLeft % 60)}`} />
      <Button
        kind="link"
        name="等待时间过长，试试其他玩法"
        onPress={() => showAlert('去看其他玩法')}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 64, alignItems: 'center' } });
