/*
 * Fills the page with one multiline input that takes the focus at once. The text is not kept in
 * state here, and the header button just runs `stepBack`.
 */
import { StyleSheet } from 'react-native';
import { ZTextInput } from '@/widget/form/ZTextInput';
import { HeaderButton } from '@/widget/page/HeaderButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { useKeyboardCover } from '@/widget/useKeyboardHeight';
import { stepBack } from './steps';

/** The text of an activity or an advertisement. It is not handed back. */
export default function CopyWritingEdit() {
  useHeader({ title: '文案编辑', right: <HeaderButton text="确定" onPress={stepBack} /> });
  // Used as bottom padding, so the input shrinks to stay above the keyboard.
  const paddingBottom = useKeyboardCover();
  return (
    <PageContainer style={{ paddingBottom }}>
      <ZTextInput
        autoFocus
        multiline
        accessibilityLabel="文案"
        placeholder="请输入文案"
        style={styles.input}
      />
    </PageContainer>
  );
}

/**
 * On Android a tall input would otherwise centre its text vertically.
 */
const styles = StyleSheet.create({
  input: { flex: 1, padding: 15, fontSize: 16, textAlignVertical: 'top' },
});
