import { StyleSheet } from 'react-native';
import { Button } from '../Button';
import { ZText } from '../ZText';
import { PageContainer } from './PageContainer';

interface PlaceholderPageProps {
  text?: string;
  buttons?: { name: string; onPress: () => void }[];
}

/** A page that holds no more than a text and buttons that lead on. */
export function PlaceholderPage({ text, buttons = [] }: PlaceholderPageProps) {
  return (
    <PageContainer style={styles.page}>
      {text ? <ZText style={styles.text}>{text}</ZText> : null}
      {buttons.map(({ name, onPress }) => (
        <Button key={name} name={name} onPress={onPress} />
      ))}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 15 },
  text: { fontSize: 18, textAlign: 'center' },
});
