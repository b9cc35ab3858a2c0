import { StyleSheet } from 'react-native';

import { Colors } from '../theme';
import { ZText } from '../ZText';

/** For lists that place their rows without measuring them. */
export const sectionHeadingHeight = 26;

/** Heads a section of a list. */
export const SectionHeading = ({ children }: { children: string }) => (
  <ZText style={styles.heading}>{children}</ZText>
);

const styles = StyleSheet.create({
  heading: {
    height: sectionHeadingHeight,
    lineHeight: sectionHeadingHeight,
    paddingHorizontal: 15,
    fontSize: 13,
    color: Colors.muted,
    backgroundColor: Colors.ground,
  },
});
