/*
 * Draws a table of names with a running number from a constant list. It keeps no state, and each
 * row is built from two cells of fixed proportion.
 */
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * `id` serves only as the React key. The number shown comes from the position, so the first row
 * reads 1 whatever its id.
 */
const signUps = [
  { id: '2018123100000001', nick_name: '海边的风' },
  { id: '2018123100000002', nick_name: '小海豚' },
  { id: '2018123100000003', nick_name: '周末出发' },
];

/** Who has signed up for the sample activity. */
export default function CheckRegistrationStatus() {
  useHeader({ title: '报名情况' });
  // The flex values 1 and 4 give the number a fifth of the width and the name four fifths in each
  // row, which keeps the columns aligned.
  return (
    <PageContainer>
      <View style={styles.table}>
        {signUps.map(({ id, nick_name }, at) => (
          <View key={id} style={styles.row}>
            <ZText style={[styles.cell, { flex: 1 }]}>{at + 1}</ZText>
            <ZText style={[styles.cell, { flex: 4 }]}>{nick_name}</ZText>
          </View>
        ))}
      </View>
    </PageContainer>
  );
}

/**
 * The table draws the top and left edges, and each cell its right and bottom ones. Lines between
 * cells are therefore drawn once and not doubled.
 */
const styles = StyleSheet.create({
  table: { margin: 15, borderTopWidth: 1, borderLeftWidth: 1, borderColor: Colors.line },
  row: { flexDirection: 'row' },
  cell: {
    ...TextStyles.body,
    lineHeight: 44,
    textAlign: 'center',
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
});
