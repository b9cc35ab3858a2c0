import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ZText } from '../ZText';
import { PressRow } from './PressRow';

interface ImageTitleRowProps {
  title: string;
  msg?: string;
  /** The address of the picture at the start of the row. */
  image?: string;
  onPress: () => void;
  /** What stands at the end of the row. */
  children?: ReactNode;
}

export function ImageTitleRow({ title, msg, image, onPress, children }: ImageTitleRowProps) {
  return (
    <PressRow fades onPress={onPress} style={styles.row}>
      {image ? <Image source={{ uri: image }} style={styles.picture} /> : null}
      <View style={styles.texts}>
        <ZText style={styles.title} numberOfLines={1}>
          {title}
        </ZText>
        {msg ? (
          <ZText style={styles.msg} numberOfLines={1}>
            {msg}
          </ZText>
        ) : null}
      </View>
      {children}
    </PressRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: 15 },
  picture: { width: 42, height: 42, marginRight: 12 },
  texts: { flex: 1, rowGap: 4 },
  title: { fontSize: 18 },
  msg: { fontSize: 13, color: '#666' },
});
