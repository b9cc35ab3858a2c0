import { type ImageSourcePropType, StyleSheet } from 'react-native';

import { Row } from './Row';

interface ArrowRowProps {
  title: string;
  tips?: string;
  /** Stands in place of the arrow at the end of the row. */
  image?: ImageSourcePropType;
  onPress: () => void;
}

/** A row that leads somewhere, with a hint after its title. */
export const ArrowRow = ({ tips, image, ...row }: ArrowRowProps) => (
  <Row {...row} value={tips} valueStyle={styles.tips} arrow={image} />
);

const styles = StyleSheet.create({ tips: { textAlign: 'left', fontSize: 12 } });
