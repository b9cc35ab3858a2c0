import { StyleSheet, View } from 'react-native';
import { PageContainer } from '../page/PageContainer';
import { QRCode } from '../picture/QRCode';
import { Colors } from '../theme';
import { ZText } from '../ZText';
import { Avatar } from './Avatar';

interface QRCardPageProps {
  name: string;
  picture: string;
  /** Shown when there is no picture. */
  fallback?: string;
  /** What the code says. */
  code: string;
  /** What a scan is good for. */
  hint: string;
}

/** The body of a screen that shows whom or what a code leads to, and the code to be scanned. */
export function QRCardPage({ name, picture, fallback, code, hint }: QRCardPageProps) {
  return (
    <PageContainer isGrey style={styles.page}>
      <View style={styles.card}>
        <View style={styles.owner}>
          <Avatar picture={picture} fallback={fallback} />
          <ZText style={styles.name} numberOfLines={2}>
            {name}
          </ZText>
        </View>
        <QRCode value={code} label={`${name}的二维码`} />
      </View>
      <ZText style={styles.hint}>{hint}</ZText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  card: {
    width: 290,
    marginTop: 50,
    padding: 20,
    rowGap: 25,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: Colors.surface,
  },
  owner: { width: '100%', flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  name: { flex: 1, fontSize: 18, fontWeight: '500' },
  hint: { position: 'absolute', bottom: 100, fontSize: 14, color: Colors.muted },
});
