/*
 * Lets the user type a code by hand and hands it to the screen that opened this one. The page's
 * button and the keyboard's submit key both call the opener's callback with the text, while the
 * back button calls openQRCode instead. Either way runs through leave, so the first one wins and
 * the page steps back once.
 */
import { useRef, useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import type { ExploreHandInputParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { BackButton } from '@/widget/page/BackButton';
import { useHeader } from '@/widget/page/useHeader';
import { Section } from '@/widget/row/Section';

/** For a code that the camera cannot read. The opener treats the text as if it had been scanned. */
export default function ExploreHandInput({ route }: ScreenProps<Partial<ExploreHandInputParam>>) {
  const { callback, openQRCode } = route.params;
  const [code, setCode] = useState('');
  // A ref rather than state, because a second tap may come before a re-render and must already see
  // true.
  const hasLeft = useRef(false);

  const leave = (tell: () => void) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    tell();
    NavigationService.goBackNum(1);
  };
  // The keyboard can submit while the button is disabled, so the empty check is needed here too.
  const confirm = () => code !== '' && leave(() => callback?.(code));
  const openBarCode = () => leave(() => openQRCode?.());
  useHeader({ title: '手动输入', left: <BackButton isWhite onPress={openBarCode} /> });

  return (
    <FormPage action={'确\u2003定'} disabled={code === ''} onSubmit={confirm}>
      <Section note="说明：您可以输入商品/书籍 /药品/快递单号/车牌/网址编号玩转探索，进行新社交，万物互联，连接你、我、他...">
        <FormRow
          accessibilityLabel="编号"
          placeholder="请输入编号"
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={confirm}
        />
      </Section>
    </FormPage>
  );
}
