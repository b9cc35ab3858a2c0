/*
 * Wraps the radio list widget in a row layout of its own and passes the other props through. The
 * caller's two styles come after the built-in ones, so they win where both set a value.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { RadioTypePictureList } from '@/widget/form/RadioTypePictureList';
import { Colors } from '@/widget/theme';

type RadioChoiceListProps = Partial<ComponentProps<typeof RadioTypePictureList>>;

/** Radio rows with the title at the left and the picture at the right. */
export const RadioChoiceList = ({
  onPress = () => {},
  conTainStyle,
  textStyle,
  ...list
}: RadioChoiceListProps) => (
  <RadioTypePictureList
    {...list}
    onPress={onPress}
    conTainStyle={[styles.row, conTainStyle]}
    textStyle={[styles.title, textStyle]}
  />
);

/**
 * row-reverse turns the order of the children round, and the flexible title fills the space that
 * the picture leaves.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    paddingHorizontal: 15,
    flexDirection: 'row-reverse',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  title: { flex: 1, marginLeft: 0, fontSize: 16 },
});
