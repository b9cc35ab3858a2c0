/*
 * Draws a search bar with a label beside it. The typed text stays in local state and is not
 * reported to the parent; the label has no press handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { SearchBar } from '@/widget/form/SearchBar';
import { Colors, TextStyles } from '@/widget/theme';

import { ZText } from '@/widget/ZText';

interface IdleSearchRowProps {
  placeholder?: string;
  label?: string;
  /** Shown at every change of the text. */
  alert?: string;
}

/** The back office's search row, behind which there is no search. */
export function IdleSearchRow(props: IdleSearchRowProps) {
  // The defaults apply only to omitted props; an empty string is kept.
  const { placeholder = '请输入内容', label = '查询', alert } = props;
  const [text, setText] = useState('');
  // The bar is controlled, so the text has to be stored for typing to show. An omitted or empty
  // `alert` keeps it silent.
  const change = (typed: string) => {
    setText(typed);
    if (alert) showAlert(alert);
  };
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <SearchBar placeholder={placeholder} value={text} onChangeText={change} />
      </View>
      <ZText style={TextStyles.body}>{label}</ZText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingRight: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.ground,
  },
  field: { flex: 1 },
});
