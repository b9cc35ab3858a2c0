/*
 * Draws a wrapping grid of picture tiles with titles and leaves what a press does to each item.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

interface MenuGridProps {
  /**
   * Sets the width of a cell: 4 columns give 25% each, so a fifth item wraps into a second row.
   */
  columns: number;
  /**
   * The title is also the React key, so two items of one grid must not share it.
   */
  items: { title: string; picture: ImageSourcePropType; onPress: () => void }[];
}

/** What can be sent besides text: pictures with their names below. */
export const MenuGrid = ({ columns, items }: MenuGridProps) => (
  <View style={styles.grid}>
    {items.map(({ title, picture, onPress }) => (
      <Pressable
        key={title}
        role="button"
        style={[styles.cell, { width: `${100 / columns}%` }]}
        onPress={onPress}
      >
        <View style={styles.tile}>
          <Image source={picture} style={styles.picture} />
        </View>
        <ZText style={styles.title}>{title}</ZText>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 10, rowGap: 12 },
  cell: { alignItems: 'center', rowGap: 6 },
  tile: {
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.surface,
  },
  picture: { width: 30, height: 30 },
  title: { fontSize: 12, color: Colors.muted },
});
