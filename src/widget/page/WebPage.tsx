import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface WebPageProps {
  address: string;
  title: string;
  /** Runs in the page once it has loaded. Browsers let nobody in: there the page speaks by itself. */
  script?: string;
  /** Told of every text that the page hands out. */
  onMessage?: (text: string) => void;
}

/** A page of the web that fills its place. */
export function WebPage({ address, title, script, onMessage }: WebPageProps) {
  return (
    <WebView
      source={{ uri: address }}
      accessibilityLabel={title}
      originWhitelist={['*']}
      startInLoadingState
      renderError={() => (
        <View style={styles.failed}>
          <ZText>页面加载失败，请检查您的网络！</ZText>
        </View>
      )}
      injectedJavaScript={script}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.surface,
  },
});
