/*
 * Shows one fixed, centred line of grey text and takes no props.
 */
import { StyleSheet } from 'react-native';

import { ZText } from './ZText';

export const EmptyListView = () => <ZText style={styles.text}>没有数据的时候展示我</ZText>;

const styles = StyleSheet.create({
  text: { marginTop: 60, textAlign: 'center', fontSize: 15, color: '#999' },
});
