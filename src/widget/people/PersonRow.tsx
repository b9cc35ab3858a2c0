import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '../form/CheckBox';
import { letterIndexWidth } from '../list/LetterIndex';
import { PressRow } from '../row/PressRow';
import { Colors } from '../theme';
import { ZSplitLine } from '../ZSplitLine';
import { ZText } from '../ZText';
import { Avatar } from './Avatar';

export interface PersonView {
  id: string;
  name: string;
  /** A picture's id or address. */
  picture: string;
  /** Stands after the name. */
  note?: string;
  /** A second line. */
  detail?: ReactNode;
}

interface PersonRowProps extends PersonView {
  /** A long second line goes on below. */
  wrapsDetail?: boolean;
  /** Leaves room for the letters at the side of the list, and a band below. */
  isUnderLetters?: boolean;
  onPress?: () => void;
  /** What stands at the row's end. */
  right?: ReactNode;
  /** Left out where nobody is chosen. */
  isSelected?: boolean;
  isFixed?: boolean;
  onSelect?: (isSelected: boolean) => void;
}

const height = 64;
const roomyHeight = 70;
const gap = 10;
/** What strangers write must not push the next row out of reach. */
const mostLines = 10;

/** For lists that place their rows without measuring them. */
export const personRowHeight = ({ detail }: PersonView, isUnderLetters = false) =>
  (detail === undefined ? height : roomyHeight) + (isUnderLetters ? gap : 0);

/** One person in a list: picture, name, and what can be done with them. */
export const PersonRow = memo(function PersonRow(props: PersonRowProps) {
  const { name, picture, note, detail, wrapsDetail, isUnderLetters, right } = props;
  const { isSelected, isFixed, onSelect } = props;
  const isRoomy = detail !== undefined;
  const isChoice = isSelected !== undefined;
  return (
    <PressRow
      onPress={props.onPress}
      holdsControl={isChoice || right !== undefined}
      style={[
        styles.row,
        { height: personRowHeight(props, isUnderLetters) },
        isRoomy && wrapsDetail && styles.growing,
        isUnderLetters && styles.underLetters,
      ]}
    >
      {isUnderLetters ? null : <ZSplitLine style={styles.line} />}
      <Avatar picture={picture} size={42} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <ZText style={styles.name} numberOfLines={1}>
            {name}
          </ZText>
          {note ? <ZText style={[styles.note, styles.whole]}>{note}</ZText> : null}
        </View>
        {detail ? (
          <ZText style={styles.note} numberOfLines={wrapsDetail ? mostLines : 1}>
            {detail}
          </ZText>
        ) : null}
      </View>
      {right}
      {isChoice ? (
        <CheckBox
          label={`选择${name}`}
          isChoice={!!(isSelected || isFixed)}
          canNotClicked={isFixed}
          onValueChange={(value) => onSelect?.(value)}
          style={isFixed && styles.fixed}
        />
      ) : null}
    </PressRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, columnGap: 12 },
  line: { position: 'absolute', bottom: 0, left: 0 },
  growing: { height: 'auto', minHeight: roomyHeight, paddingVertical: 10 },
  underLetters: {
    paddingRight: letterIndexWidth,
    borderBottomWidth: gap,
    borderBottomColor: Colors.ground,
  },
  texts: { flex: 1, rowGap: 4 },
  title: { flexDirection: 'row', alignItems: 'baseline' },
  name: { flexShrink: 1, fontSize: 16 },
  note: { fontSize: 13, color: Colors.muted },
  whole: { flexShrink: 0 },
  fixed: { opacity: 0.4 },
});
