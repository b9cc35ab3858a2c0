/*
 * Draws a single centred line of text in the detail style, padded on all sides.
 */
import { StyleSheet } from 'react-native';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

export const ComplaintTerms = () => <ZText style={styles.text}>投诉须知</ZText>;

const styles = StyleSheet.create({
  text: { ...TextStyles.detail, padding: 20, textAlign: 'center' },
});
