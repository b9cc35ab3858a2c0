import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ZText } from '../ZText';

interface ListNoticeProps {
  onPress?: () => void;
  children: ReactNode;
}

/** What stands where a list has no rows, as its footer does in a `ZFlatList`. */
export const ListNotice = ({ onPress, children }: ListNoticeProps) => (
  <ZText role={onPress && 'button'} onPress={onPress} style={styles.text}>
    {children}
  </ZText>
);

const styles = StyleSheet.create({
  text: { padding: 12, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#555' },
});
