/*
 * Draws a title with optional lines of detail beside an optional picture. The picture prop chooses
 * both the image's style and whether an arrow closes the band, while the image itself is the same
 * for both shapes.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageRoots } from '@/core/config';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export interface LabelsHeadProps {
  title: string;
  /**
   * Empty texts are skipped, so a company without a telephone shows just its activity. Each text
   * is also its line's key, so the texts of one head must differ.
   */
  details?: string[];
  /** A round one comes with an arrow. */
  picture?: 'round' | 'square';
}

/** The band at the top of a labels page. */
export const LabelsHead = ({ title, details = [], picture }: LabelsHeadProps) => (
  <View style={styles.band}>
    {picture ? (
      <Image source={{ uri: `${ImageRoots.EXPLORE_ICON}shareBike.jpg` }} style={styles[picture]} />
    ) : null}
    <View style={styles.texts}>
      <ZText style={TextStyles.heading}>{title}</ZText>
      {details.filter(Boolean).map((text) => (
        <ZText key={text} numberOfLines={1} style={TextStyles.detail}>
          {text}
        </ZText>
      ))}
    </View>
    {picture === 'round' ? (
      <Image source={{ uri: `${ImageRoots.MINE_ICON}right.png` }} style={styles.arrow} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  band: {
    height: 120,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 15,
    backgroundColor: Colors.surface,
  },
  round: { width: 60, height: 60, borderRadius: 30 },
  square: { width: 80, height: 80 },
  texts: { flex: 1, rowGap: 6 },
  arrow: { width: 16, height: 16 },
});
