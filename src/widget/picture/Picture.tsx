import { useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType, StyleSheet } from 'react-native';

import { Colors } from '../theme';
import { WidgetIcons } from './WidgetIcons';

interface PictureProps extends Pick<ImageProps, 'style' | 'resizeMode'> {
  uri?: string;
  /** Makes it a square; without it the style gives the size. */
  size?: number;
  /** Shown when there is no picture, or when it cannot be loaded. */
  fallback?: ImageSourcePropType;
  /** What it shows, where no text beside it says so. */
  label?: string;
}

/** The picture of goods, a card or a shop. It never leaves a hole. */
export function Picture(props: PictureProps) {
  const { uri, size, fallback = WidgetIcons.defaultImage, label, style, resizeMode } = props;
  const [missing, setMissing] = useState<string>();
  return (
    <Image
      source={uri && uri !== missing ? { uri } : fallback}
      onError={() => setMissing(uri)}
      resizeMode={resizeMode}
      accessible={!!label}
      accessibilityLabel={label}
      style={[styles.picture, size !== undefined && { width: size, height: size }, style]}
    />
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: 5, backgroundColor: Colors.ground } });
