/*
 * Draws a claim as a row to press, with its picture, texts and marks. Without `isChosen` it is a
 * button; with true or false it is a checkbox with a ring at its end. It keeps no choice itself: a
 * press calls `onPress`, and the parent passes the new `isChosen`.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import type { ListedClaim } from './claimKinds';

interface ClaimEntryProps {
  claim: ListedClaim;
  /** Only where several can be chosen. */
  isChosen?: boolean;
  /**
   * Called without the press event, so a handler with optional parameters does not receive one.
   */
  onPress: () => void;
}

/** A claim with the marks of what its kind can do. */
export function ClaimEntry({ claim, isChosen, onPress }: ClaimEntryProps) {
  // False is a choice as well, an entry not chosen yet, so only undefined makes a button.
  const isChoice = isChosen !== undefined;
  // An empty `chooserMarks` list counts as given and shows no marks; only a missing one falls back
  // to `marks`.
  const marks = (isChoice && claim.chooserMarks) || claim.marks;
  return (
    <Pressable
      role={isChoice ? 'checkbox' : 'button'}
      aria-checked={isChosen}
      style={styles.entry}
      onPress={() => onPress()}
    >
      <Image source={claim.picture} accessible={false} style={styles.picture} />
      <View style={styles.texts}>
        <ZText style={styles.title}>{claim.title}</ZText>
        {claim.detail?.trim() ? <ZText style={TextStyles.detail}>{claim.detail}</ZText> : null}
        <View style={styles.marks}>
          {marks.map(([picture, text]) => (
            <View key={text} style={styles.mark}>
              <Image source={picture} accessible={false} style={styles.picture} />
              <ZText style={TextStyles.note}>{text}</ZText>
            </View>
          ))}
        </View>
      </View>
      {isChoice ? <View style={[styles.ring, isChosen && styles.filled]} /> : null}
    </Pressable>
  );
}

const choice = '#64b4fc';

const styles = StyleSheet.create({
  entry: {
    padding: 15,
    flexDirection: 'row',
    columnGap: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  picture: { width: 22, height: 22 },
  texts: { flex: 1, rowGap: 4 },
  title: { fontSize: 16, lineHeight: 22 },
  marks: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 },
  mark: { alignItems: 'center', rowGap: 4 },
  ring: {
    width: 20,
    height: 20,
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: choice,
  },
  filled: { backgroundColor: choice },
});
