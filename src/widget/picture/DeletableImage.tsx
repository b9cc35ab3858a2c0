import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { ImageButton } from '../ImageButton';
import { WidgetIcons } from './WidgetIcons';

interface DeletableImageProps {
  source: ImageSourcePropType;
  /** The badge was pressed. */
  cornerPress: () => void;
  onPress?: () => void;
  style?: StyleProp<ImageStyle>;
}

/** A picture of a form, with a badge on its corner that takes it away. */
export const DeletableImage = ({ source, cornerPress, onPress, style }: DeletableImageProps) => (
  <View style={styles.place}>
    <ImageButton source={source} label="查看图片" style={style} onPress={onPress} />
    <View style={[styles.corner, Util.isIOSPlatform() && styles.beyond]}>
      <ImageButton
        source={WidgetIcons.redDelete}
        label="删除图片"
        style={styles.badge}
        onPress={() => NavigationService.isTapMeant && cornerPress()}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start' },
  corner: { position: 'absolute', top: 0, right: 0 },
  // Android cuts off what stands out of its parent.
  beyond: { top: -5, right: -5 },
  badge: { width: 20, height: 20, borderRadius: 10 },
});
