/*
 * Lays out a feedback page with two text fields, shared by pages that differ in their tip, length
 * limit and validity test. The texts are held in one array by position, and each change replaces
 * one entry. Submitting shows a toast and leaves the texts as they are.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { toast } from '@/core/events';
import { FormPage } from '@/widget/form/FormPage';
import { TextField } from '@/widget/form/TextField';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The position of a heading is also the index of its text, and the heading serves as the key, so
 * headings must differ.
 */
const headings = ['1、问题描述', '2、具体建议'];

interface FeedbackFormProps {
  tip: string;
  /**
   * Holds for each of the two texts separately.
   */
  limit: number;
  limitText?: string;
  /**
   * Is given the present length and words the counter.
   */
  countOf: (length: number) => string;
  /** Both texts must pass before the button can be pressed. */
  isValid?: (text: string) => boolean;
  /**
   * Reaches the first field only.
   */
  autoFocus?: boolean;
}

/** No service takes feedback, and nobody must believe that theirs was sent. */
const submit = () => toast('意见反馈暂未开放');

export function FeedbackForm(props: FeedbackFormProps) {
  // Without isValid the button is never disabled, even when both texts are empty.
  const { tip, limit, limitText, countOf, isValid, autoFocus } = props;
  // One entry for each heading, in the same order.
  const [texts, setTexts] = useState(['', '']);
  useHeader({ title: '其他问题' });
  return (
    <FormPage action="提交" disabled={isValid && !texts.every(isValid)} onSubmit={submit}>
      <ZText style={styles.tip}>{tip}</ZText>
      {headings.map((heading, at) => (
        <TextField
          key={heading}
          label={heading}
          placeholder="请输入"
          isMultiline
          autoFocus={autoFocus && at === 0}
          maxLength={limit}
          limitText={limitText}
          countText={countOf(texts[at]?.length ?? 0)}
          value={texts[at] ?? ''}
          onChangeText={(text) => setTexts((held) => held.map((old, i) => (i === at ? text : old)))}
        />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  tip: { ...TextStyles.detail, padding: 15, paddingBottom: 0, fontSize: 13, lineHeight: 20 },
});
