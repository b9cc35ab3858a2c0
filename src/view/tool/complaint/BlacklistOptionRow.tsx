/*
 * Draws a titled row with an explanation and a tick box. A change of the tick is only written to
 * the console, so the parent does not learn of it; `onPress` concerns the row.
 */
import { StyleSheet } from 'react-native';
import { CheckBox } from '@/widget/form/CheckBox';
import { Row } from '@/widget/row/Row';

interface BlacklistOptionRowProps {
  title: string;
  textMsg: string;
  onPress?: () => void;
}

/** An option whose tick cannot be taken off. */
export const BlacklistOptionRow = ({ title, textMsg, onPress }: BlacklistOptionRowProps) => (
  <Row
    title={title}
    titleStyle={styles.title}
    detail={textMsg}
    onPress={onPress}
    control={
      <CheckBox isChoice label={title} onValueChange={(value) => console.log(title, value)} />
    }
  />
);

const styles = StyleSheet.create({ title: { fontSize: 14 } });
