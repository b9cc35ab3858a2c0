import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Section } from '../row/Section';
import { ZText } from '../ZText';

/** The pictures with which one side of a refund proves its case. */
export const Evidence = ({ title, children }: { title: string; children: ReactNode }) => (
  <Section>
    <View>
      <ZText style={styles.title}>{title}</ZText>
      {children}
    </View>
  </Section>
);

const styles = StyleSheet.create({
  title: { fontSize: 16, paddingHorizontal: 15, paddingTop: 15 },
});
