/*
 * Draws a picture beside two lines of text, with a line below them; it keeps no state and answers
 * no press.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';

interface PayWay {
  /** The address of the picture. */
  icon: string;
  wayName: string;
  /**
   * Appears exactly as given, so any masking or grouping of digits is up to the caller.
   */
  accountNumber: string;
}

export function PayWayItem({ data }: { data: PayWay }) {
  return (
    <View>
      <View style={styles.row}>
        <Image source={{ uri: data.icon }} style={styles.icon} />
        <View style={styles.texts}>
          <ZText style={styles.wayName}>{data.wayName}</ZText>
          <ZText style={styles.accountNumber}>{data.accountNumber}</ZText>
        </View>
      </View>
      <ZSplitLine style={styles.line} />
    </View>
  );
}

/**
 * `texts` takes the width left beside the picture, while the row stays 80 high however long they
 * are.
 */
const styles = StyleSheet.create({
  row: {
    height: 80,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.surface,
  },
  icon: { width: 50, height: 50 },
  texts: { flex: 1, marginLeft: 12, rowGap: 4 },
  wayName: { fontSize: 18 },
  accountNumber: { fontSize: 15, color: Colors.muted },
  line: { borderTopWidth: 0.6, borderTopColor: '#999' },
});
