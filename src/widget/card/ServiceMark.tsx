/*
 * Shows a card's service as on or off, by one of two remote pictures above a word. A screen reader
 * gets both as one image, whose label spells out the state.
 */
import { Image, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { Colors } from '../theme';
import { ZText } from '../ZText';

/**
 * Off comes first and on second, as the component picks by index 0 or 1.
 */
const pictures = {
  share: ['unShare.png', 'share.png'],
  sale: ['unMarket.png', 'market.png'],
} as const;

interface ServiceMarkProps {
  service: keyof typeof pictures;
  isOn: boolean;
  text: string;
  color?: string;
}

/** Whether a card is shared, or on the market: a picture above a word. */
export const ServiceMark = ({ service, isOn, text, color = Colors.muted }: ServiceMarkProps) => (
  <View
    role="img"
    accessibilityLabel={`${text}：${isOn ? '已开启' : '未开启'}`}
    style={styles.mark}
  >
    <Image
      source={{ uri: ImageRoots.MINE_ICON + pictures[service][isOn ? 1 : 0] }}
      style={styles.picture}
    />
    <ZText style={[styles.text, { color }]}>{text}</ZText>
  </View>
);

const styles = StyleSheet.create({
  mark: { alignItems: 'center', rowGap: 2 },
  picture: { width: 20, height: 20 },
  text: { fontSize: 12 },
});
