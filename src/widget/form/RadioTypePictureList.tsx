import { useState } from 'react';
import {
  Image,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { ZText } from '../ZText';

export interface RadioTypeItem {
  title: string;
  /** The address of the picture while another row is chosen. */
  image?: string;
  /** The address of the picture while this row is chosen. */
  image2?: string;
  /** Kept up by the list. */
  select?: boolean;
}

interface RadioTypePictureListProps {
  data?: RadioTypeItem[];
  /** The row marked at first. One that is not there marks none. */
  selectIndex?: number;
  onPress: (index: number, item: RadioTypeItem) => void;
  style?: StyleProp<ViewStyle>;
  /** The look of each row. */
  conTainStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const sexes: RadioTypeItem[] = [{ title: '男' }, { title: '女' }];

/** Rows of which one is chosen, each shown by its picture. */
export function RadioTypePictureList(props: RadioTypePictureListProps) {
  const { data = sexes, selectIndex = 0, onPress, style } = props;
  const { conTainStyle, imageStyle, textStyle } = props;
  const [marked, setMarked] = useState(selectIndex);

  const choose = (index: number, item: RadioTypeItem) => {
    setMarked(index);
    for (const row of data) row.select = row === item;
    onPress(index, item);
  };

  return (
    <View role="radiogroup" style={style}>
      {data.map((item, index) => {
        const isMarked = index === marked;
        const picture = isMarked ? item.image2 : item.image;
        return (
          <Pressable
            key={item.title}
            role="radio"
            aria-checked={isMarked}
            style={[styles.row, conTainStyle]}
            onPress={() => choose(index, item)}
          >
            {picture ? (
              <Image
                source={{ uri: picture }}
                accessible={false}
                style={[styles.picture, imageStyle]}
              />
            ) : null}
            <ZText style={[styles.title, textStyle]}>{item.title}</ZText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', height: 43, flexDirection: 'row', alignItems: 'center' },
  picture: { width: 20, height: 20 },
  title: { marginLeft: 5 },
});
