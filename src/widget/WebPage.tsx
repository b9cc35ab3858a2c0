/*
 * Shows a web address in a native web view that takes the space its parent leaves, with a loading
 * state at the start.
 */
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

interface WebPageProps {
  address: string;
  title: string;
}

/** A page of the web that fills its place. */
export function WebPage({ address, title }: WebPageProps) {
  return (
    <WebView
      source={{ uri: address }}
      accessibilityLabel={title}
      originWhitelist={['*']}
      startInLoadingState
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
