import { type ReactNode, use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { PageContainer } from '../page/PageContainer';
import { AboveKeyboard } from '../useKeyboardHeight';
import { TitleWidth } from './FormRow';

interface FormPageProps {
  /** Checked before `onSubmit` hears of the button. */
  form?: { check(): boolean };
  /** The button below the rows. Left out where the header has it. */
  action?: string;
  disabled?: boolean;
  onSubmit?: () => unknown;
  /** Stands below the button. */
  footer?: ReactNode;
  /** The `TitleWidth` of all its rows. */
  titleWidth?: number;
  children: ReactNode;
}

/** A page of `Section`s of `FormRow`s. It scrolls out of the keyboard's way, and every tap counts. */
export function FormPage(props: FormPageProps) {
  const usualWidth = use(TitleWidth);
  const { form, action, disabled, onSubmit, footer, titleWidth = usualWidth, children } = props;
  const submit = () => {
    if (!form || form.check()) onSubmit?.();
  };
  return (
    <PageContainer isGrey>
      <ScrollView
        automaticallyAdjustKeyboardInsets={!use(AboveKeyboard)}
        keyboardShouldPersistTaps="handled"
      >
        <TitleWidth value={titleWidth}>{children}</TitleWidth>
        <View style={styles.end}>
          {action ? (
            <Button size="wide" name={action} disabled={disabled} onPress={submit} />
          ) : null}
          {footer}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  // A small control just above takes its touches from this room.
  end: { paddingHorizontal: 15, paddingTop: 8, paddingBottom: 24, pointerEvents: 'box-none' },
});
