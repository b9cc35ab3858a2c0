import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { PageContainer } from '../page/PageContainer';
import { SubmitButton } from './SubmitButton';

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

/** A page of `FormRow`s. It scrolls out of the keyboard's way, and the first tap on a control counts. */
export function FormPage({ form, action, disabled, onSubmit, footer, children }: FormPageProps) {
  const submit = () => {
    if (!form || form.check()) onSubmit?.();
  };
  return (
    <PageContainer isGrey>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        {children}
        <View style={styles.end}>
          {action ? <SubmitButton name={action} disabled={disabled} onPress={submit} /> : null}
          {footer}
        </View>
      </ScrollView>
    </PageContainer>
  );
}

/** Rows that belong together, with a gap above them. */
export const FormSection = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>{children}</View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10 },
  end: { paddingHorizontal: 15, paddingTop: 8, paddingBottom: 24 },
});
