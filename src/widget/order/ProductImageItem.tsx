/*
 * Fills a box in one of three ways: with the picture if there is an `imageUrl`, else with a
 * coloured tile if there is at least one text, else with nothing. The box is 80 by 80 unless
 * `viewStyle` changes it, and the texts are not shown beside a picture.
 */
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Picture } from '../picture/Picture';
import { Colors } from '../theme';
import { ZText } from '../ZText';

interface ProductImageItemProps {
  /** Empty: the two texts stand in the picture's place. */
  imageUrl?: string;
  imageTitle?: string;
  imageContext?: string;
  viewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contextStyle?: StyleProp<TextStyle>;
  /** Only a picture takes the press. */
  onPress?: () => void;
}

/** The picture of goods, or a tile with their name. */
export function ProductImageItem(props: ProductImageItemProps) {
  const { imageUrl, imageTitle, imageContext, viewStyle, onPress } = props;
  if (imageUrl) {
    // Takes the full size of the box, whose hidden overflow rounds the picture's corners.
    const picture = <Picture uri={imageUrl} style={styles.picture} />;
    if (!onPress) return <View style={[styles.box, viewStyle]}>{picture}</View>;
    return (
      <Pressable
        role="button"
        accessibilityLabel="商品图片"
        style={[styles.box, viewStyle]}
        onPress={() => onPress()}
      >
        {picture}
      </Pressable>
    );
  }
  // The empty box keeps its size, so the texts next to it in a row don't move to the left.
  if (!imageTitle && !imageContext) return <View style={[styles.box, viewStyle]} />;
  return (
    <View style={[styles.box, styles.tile, viewStyle]}>
      <ZText numberOfLines={1} style={[styles.title, props.titleStyle]}>
        {imageTitle}
      </ZText>
      <ZText numberOfLines={1} style={[styles.context, props.contextStyle]}>
        {imageContext}
      </ZText>
    </View>
  );
}

/**
 * Shared by both texts of the tile. `as const` keeps 'center' a literal type, as `textAlign`
 * doesn't accept just any string.
 */
const line = { paddingHorizontal: 4, textAlign: 'center', color: Colors.surface } as const;

const styles = StyleSheet.create({
  box: { width: 80, height: 80, borderRadius: 5, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  tile: { justifyContent: 'center', rowGap: 4, backgroundColor: Colors.brand },
  title: { ...line, fontSize: 14, fontWeight: '600' },
  context: { ...line, fontSize: 11 },
});
