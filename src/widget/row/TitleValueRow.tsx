import { Colors } from '../theme';
import { Row, type RowProps } from './Row';

/** A setting's name and its current value. */
export const TitleValueRow = (row: Pick<RowProps, 'title' | 'value' | 'onPress' | 'style'>) => (
  <Row {...row} arrow={false} valueStyle={{ color: Colors.text }} />
);
