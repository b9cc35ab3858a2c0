import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { ZText } from '../ZText';
import { PressRow } from './PressRow';

interface ArrowRowProps {
  title: string;
  tips?: string;
  /** Stands in place of the arrow at the end of the row. */
  image?: ImageSourcePropType;
  onPress: () => void;
}

export function ArrowRow({ title, tips, image = arrow, onPress }: ArrowRowProps) {
  return (
    <PressRow onPress={onPress} style={styles.row}>
      <ZText style={styles.title}>{title}</ZText>
      <ZText style={styles.tips} numberOfLines={1}>
        {tips}
      </ZText>
      <Image source={image} style={styles.image} />
    </PressRow>
  );
}

const arrow = require('@assets/icons/explore/next.png');

const styles = StyleSheet.create({
  row: { minHeight: 50, paddingVertical: 10, paddingHorizontal: 15 },
  title: { flexShrink: 0, maxWidth: '70%', fontSize: 18 },
  tips: { flex: 1, marginHorizontal: 8, fontSize: 12, color: '#999' },
  image: { width: 20, height: 20 },
});
