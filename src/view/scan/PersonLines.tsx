/*
 * Draws the short lines that describe a person: the name with an icon for the sex, and a row of
 * age, constellation and profession. PersonLabels makes its row of three IconLines and replaces
 * what is not set with a word for secret. The name of a constellation comes from a helper that
 * returns undefined when unset, so callers can choose their own fallback.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ConstellationType } from '@/core/enumerations';
import { explorePicture } from '@/widget/picture/servedPictures';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * The value 1 gives the girl's icon and label; any other, 0 included, gives the boy's.
 */
export const NameLine = ({ nick_name, sex }: { nick_name: string; sex: number }) => (
  <View style={styles.line}>
    <ZText style={styles.name} numberOfLines={1}>
      {nick_name}
    </ZText>
    <Image
      source={explorePicture(sex === 1 ? 'sexGirl.png' : 'sexBoy.png')}
      accessibilityLabel={sex === 1 ? '女' : '男'}
      style={styles.icon}
    />
  </View>
);

export const IconLine = ({
  icon,
  text,
  lines = 1,
}: {
  icon: string;
  text: string;
  lines?: number;
}) => (
  <View style={styles.line}>
    <Image source={explorePicture(icon)} accessible={false} style={styles.icon} />
    <ZText style={styles.text} numberOfLines={lines}>
      {text}
    </ZText>
  </View>
);

/** Nothing for one that is not set. */
export const constellationName = (at: number) => (at === 0 ? undefined : ConstellationType[at]);

interface PersonLabelsProps {
  age: number;
  /**
   * Not set when 0. A number that ConstellationType lacks also ends up as secret.
   */
  constellation: number;
  profession: string;
  /** The cards of those who met give the age its unit, and a secret no name. */
  isOnCard?: boolean;
}

export function PersonLabels({ age, constellation, profession, isOnCard }: PersonLabelsProps) {
  // On a card a missing profession reads "保密", and elsewhere "职业:保密".
  const secret = (name: string) => (isOnCard ? '保密' : `${name}:保密`);
  return (
    <View style={styles.labels}>
      <IconLine icon="ageNew.png" text={isOnCard ? `${age}岁` : `${age}`} />
      <IconLine
        icon="constellationNew.png"
        text={constellationName(constellation) ?? secret('星座')}
      />
      <IconLine icon="occupationNew.png" text={profession || secret('职业')} />
    </View>
  );
}

/**
 * Name and text may shrink, so a long one is cut short instead of pushing its icon out of the row.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 5 },
  name: { ...TextStyles.heading, flexShrink: 1, fontSize: 19 },
  icon: { width: 16, height: 16 },
  text: { ...TextStyles.detail, flexShrink: 1, fontSize: 13, lineHeight: 18 },
  labels: { flexDirection: 'row', columnGap: 16 },
});
