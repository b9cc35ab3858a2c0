import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors, TextStyles } from '../theme';
import { ZText } from '../ZText';
import { PressRow } from './PressRow';

/** An address, or a picture shipped with the app. */
type RowPicture = string | ImageSourcePropType;

export interface RowProps {
  title: string;
  /** A smaller line under the title. */
  detail?: string;
  icon?: RowPicture;
  iconSize?: number;
  /** Stands at the right, in one line unless `valueLines` allows more; 0 allows any number. */
  value?: string;
  valueLines?: number;
  /** A row that can be pressed has one, unless this says no or names another picture. */
  arrow?: boolean | RowPicture;
  onPress?: () => void;
  /** What stands before the arrow: a picture, a badge, a tag. */
  children?: ReactNode;
  /** What ends the row and takes touches of its own: a switch, a check box, a button. */
  control?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** The row of settings, menus and details. `Section` groups several. */
export function Row(props: RowProps) {
  const { title, detail, icon, iconSize = 24, value, valueLines = 1, onPress, control } = props;
  const { arrow = !!onPress && !control } = props;
  return (
    <PressRow fades holdsControl={!!control} onPress={onPress} style={[styles.row, props.style]}>
      {icon ? (
        <Image
          source={sourceOf(icon)}
          resizeMode="contain"
          style={[styles.icon, { width: iconSize, height: iconSize }]}
        />
      ) : null}
      <View style={[styles.texts, value ? styles.besideValue : styles.alone]}>
        <ZText style={[styles.title, props.titleStyle]}>{title}</ZText>
        {detail ? <ZText style={styles.detail}>{detail}</ZText> : null}
      </View>
      {value ? (
        <ZText style={[styles.value, props.valueStyle]} numberOfLines={valueLines || undefined}>
          {value}
        </ZText>
      ) : null}
      {props.children}
      {control}
      {arrow ? (
        <Image source={arrow === true ? next : sourceOf(arrow)} style={styles.arrow} />
      ) : null}
    </PressRow>
  );
}

const next = require('@assets/icons/explore/next.png');

const sourceOf = (picture: RowPicture) =>
  typeof picture === 'string' ? { uri: picture } : picture;

const styles = StyleSheet.create({
  row: { minHeight: 50, paddingVertical: 7, paddingHorizontal: 15, columnGap: 8 },
  icon: { marginRight: 4 },
  texts: { paddingVertical: 3, rowGap: 3 },
  alone: { flex: 1 },
  besideValue: { maxWidth: '70%' },
  title: { fontSize: 16 },
  detail: { ...TextStyles.detail, fontSize: 13 },
  value: { ...TextStyles.body, flex: 1, textAlign: 'right', color: Colors.muted },
  arrow: { width: 20, height: 20, marginLeft: -4, marginRight: -4 },
});
