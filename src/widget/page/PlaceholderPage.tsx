/*
 * Centres an optional text and a column of buttons in a page container. The caller's style comes
 * after the page's own, so it wins where both set a value.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../Button';
import { ZText } from '../ZText';
import { PageContainer } from './PageContainer';

interface PlaceholderPageProps {
  text?: string;
  /** One below the other. */
  buttons?: readonly Pick<ButtonProps, 'name' | 'onPress' | 'kind'>[];
  style?: StyleProp<ViewStyle>;
}

/** A page that holds no more than a text and buttons that lead on. */
export function PlaceholderPage({ text, buttons = [], style }: PlaceholderPageProps) {
  // An empty text draws nothing, like a missing one. Names serve as keys, so two buttons must not
  // share one.
  return (
    <PageContainer style={[styles.page, style]}>
      {text ? <ZText style={styles.text}>{text}</ZText> : null}
      {buttons.map((button) => (
        <Button key={button.name} {...button} style={styles.button} />
      ))}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 15 },
  text: { fontSize: 18, textAlign: 'center' },
  button: { minWidth: 200 },
});
