/*
 * Holds what the sample wish pages share: the data, the scrolling page, the line with the goods
 * and the card styles. `WishCards` hands each id to the caller's `card`, which usually turns it
 * into data and draws it.
 */
import type { ReactElement } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';

import type { WishedGoods } from '@/navigation/params/game';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';
import { gamePicture } from '../pictures';

export const sampleWish = (id: number): WishedGoods => ({
  id,
  shopName: `${id}手作陶瓷餐具四件套`,
  shopPrice: '89',
  friendAddress: '木屿家居 上海',
  aboutFriend: '您的好友曼曼把它加入了心愿购',
  image: gamePicture('demo.jpg').uri,
});

/**
 * Kept outside the component so that the list gets the same array on every render. The ids run
 * from 0 to 19 and serve as keys too.
 */
const ids = Array.from({ length: 20 }, (_, id) => id);

/** A page of twenty sample cards. */
export function WishCards({ title, card }: { title: string; card: (id: number) => ReactElement }) {
  useHeader({ title });
  return (
    <PageContainer isGrey>
      <FlatList data={ids} keyExtractor={String} renderItem={({ item }) => card(item)} />
    </PageContainer>
  );
}

/**
 * A string is taken as an address and wrapped for `Image`; other values pass as they are. Without
 * an image the texts take the whole width.
 */
export const GoodsLine = ({ of: { image, ...goods } }: { of: WishedGoods }) => (
  <View style={styles.goods}>
    {image ? (
      <Image source={typeof image === 'string' ? { uri: image } : image} style={styles.picture} />
    ) : null}
    <View style={styles.texts}>
      <ZText style={TextStyles.body}>{goods.shopName}</ZText>
      <ZText style={TextStyles.price}>¥{goods.shopPrice}</ZText>
      <ZText style={TextStyles.note}>{goods.friendAddress}</ZText>
    </View>
  </View>
);

export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 15,
    rowGap: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.line,
    backgroundColor: Colors.surface,
  },
  link: { alignSelf: 'flex-end', fontSize: 14, color: Colors.link },
});

/**
 * The texts are stretched to the height of the row, so beside a picture of 80 the name is at the
 * top and the address at the bottom.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', columnGap: 12 },
  picture: { width: 80, height: 80, borderRadius: 5 },
  texts: { flex: 1, justifyContent: 'space-between', rowGap: 4 },
});
