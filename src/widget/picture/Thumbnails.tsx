import { Pressable, StyleSheet, View } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import { Picture } from './Picture';

/** Small pictures in rows, by their addresses. A tap shows one on the whole screen. */
export const Thumbnails = ({ uris }: { uris: string[] }) => (
  <View style={styles.rows}>
    {uris.map((uri, at) => (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand twice
        key={at}
        role="button"
        accessibilityLabel="查看图片"
        onPress={() => NavigationService.gotoShowLargeImage({ imagePath: uri })}
      >
        <Picture uri={uri} size={80} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
