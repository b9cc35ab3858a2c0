import { StyleSheet, View, type ViewProps } from 'react-native';

import { Colors } from '../theme';

interface PageContainerProps extends ViewProps {
  /** For pages made of white blocks. */
  isGrey?: boolean;
}

/** The body of a screen. */
export const PageContainer = ({ isGrey, style, ...props }: PageContainerProps) => (
  <View {...props} style={[styles.page, isGrey && styles.grey, style]} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.surface },
  grey: { backgroundColor: Colors.ground },
});
