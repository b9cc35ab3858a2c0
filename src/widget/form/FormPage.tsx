import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { PageContainer } from '../page/PageContainer';

interface FormPageProps {
  /** Checked before `onSubmit` hears of the button. */
  form?: { check(): boolean };
  /** The button below the rows. Left out where the header has it. */
  action?: string;
  disabled?: boolean;
  onSubmit?: () => unknown;
  /** Stands below the button. */
  footer?: ReactNode;
  children: ReactNode;
}

/** A page of `Section`s of `FormRow`s. It scrolls out of the keyboard's way, and every tap counts. */
export function FormPage({ form, action, disabled, onSubmit, footer, children }: FormPageProps) {
  const submit = () => {
    if (!form || form.check()) onSubmit?.();
  };
  return (
    <PageContainer isGrey>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        {children}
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
