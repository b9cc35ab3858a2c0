import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import { StyleSheet } from 'react-native';

import { stack } from '@/navigation/stack';
import { thumbSize } from '../ThumbRoom';

/** The header's own arrow, on the screens from which one can go back. */
export const backArrow = ({ onPress, ...arrow }: HeaderBackButtonProps) =>
  onPress ? (
    <HeaderBackButton {...arrow} onPress={() => stack.tapBack(onPress)} style={styles.arrow} />
  ) : null;

const styles = StyleSheet.create({
  arrow: { minWidth: thumbSize, minHeight: thumbSize, marginVertical: 0, borderRadius: 0 },
});
