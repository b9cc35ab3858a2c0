import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface PersonHeaderProps {
  picture: ReactNode;
  name: string;
  /** A line under the name. */
  detail?: string;
}

/** Whom a page is about, at its top. */
export const PersonHeader = ({ picture, name, detail }: PersonHeaderProps) => (
  <View style={styles.person}>
    {picture}
    <View style={styles.texts}>
      <ZText style={styles.name}>{name}</ZText>
      {detail ? <ZText style={styles.detail}>{detail}</ZText> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  person: {
    padding: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    backgroundColor: Colors.surface,
  },
  texts: { flex: 1, rowGap: 6 },
  name: { fontSize: 20, fontWeight: '500' },
  detail: { fontSize: 14, color: Colors.muted },
});
