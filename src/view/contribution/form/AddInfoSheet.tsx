/*
 * Shows a sheet over the whole window with one input for each field of the `Sheet` it was opened
 * with. That `Sheet` arrives through `show` on the ref, while the texts belong to the caller and
 * come down as a prop. Typing goes up at once through `onChange`, so the back button and 确定 both
 * do no more than close.
 */
import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ModalBase, type ModalHandle } from '@/widget/dialog/ModalBase';
import { FormPage } from '@/widget/form/FormPage';
import { FormRow } from '@/widget/form/FormRow';
import { BackButton } from '@/widget/page/BackButton';
import { edges } from '@/widget/page/edges';
import { Section } from '@/widget/row/Section';
import { Colors, TextStyles } from '@/widget/theme';
import { useKeyboardHeight } from '@/widget/useKeyboardHeight';
import { ZText } from '@/widget/ZText';
import type { Sheet, Texts } from './libraryKinds';

interface AddInfoSheetProps {
  /**
   * Keyed by the `sent` name of a field; a name that is missing here shows as an empty input.
   */
  texts: Texts;
  /** Told of every change: what was typed stays, however the sheet is left. */
  onChange: (name: string, text: string) => void;
  ref: Ref<ModalHandle<Sheet>>;
}

/** Covers the form with some of its longer details. */
export function AddInfoSheet({ texts, onChange, ref }: AddInfoSheetProps) {
  const { width, height: whole } = useWindowDimensions();
  // Ends the page above the keyboard: a window of 800 with a keyboard of 300 leaves 500.
  const height = whole - useKeyboardHeight();
  return (
    <ModalBase
      ref={ref}
      renderContent={({ dismiss }, sheet) => (
        <View style={[styles.page, { width, height }]}>
          <View style={styles.header}>
            <ZText style={styles.title}>添加信息</ZText>
            <BackButton onPress={() => dismiss()} />
          </View>
          <FormPage action="确定" onSubmit={() => dismiss()}>
            <Section title={sheet?.line}>
              {sheet?.fields.map(({ sent, label, placeholder = `请输入${label}`, isLong }) => (
                <FormRow
                  key={sent}
                  title={label}
                  placeholder={placeholder}
                  multiline={isLong}
                  value={texts[sent] ?? ''}
                  onChangeText={(text) => onChange(sent, text)}
                />
              ))}
            </Section>
          </FormPage>
        </View>
      )}
    />
  );
}

/**
 * The title is placed absolutely, so it stays centred however wide the back button is.
 */
const styles = StyleSheet.create({
  page: { paddingTop: edges.top, paddingBottom: edges.bottom, backgroundColor: Colors.surface },
  header: { height: 64, justifyContent: 'center' },
  title: { ...TextStyles.heading, position: 'absolute', alignSelf: 'center' },
});
