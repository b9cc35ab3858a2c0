/*
 * Draws a fixed list of sample shops in one section, a row for each. There is no state and no
 * request, and the rows do not react to touch.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PageContainer } from '@/widget/page/PageContainer';
import { Section } from '@/widget/row/Section';
import { TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Distance and time may be missing; their text elements are then rendered without content.
 */
interface Shop {
  name: string;
  address: string;
  distance?: string;
  /** When it is open. */
  time?: string;
}

/**
 * The name is also the React key of the row, so no two entries may share one.
 */
const samples: Shop[] = [
  { name: '云杉超市(花园路店)', address: '花园路18号', distance: '500m', time: '8:00-24:00' },
  { name: '松果便利(青竹巷店)', address: '青竹巷7号', distance: '800m', time: '24小时' },
];

/**
 * The name and address stand at the left, the distance and time at the right, and the tag picture
 * comes last.
 */
const ShopInfoRow = ({ data }: { data: Shop }) => (
  <View style={styles.row}>
    <View style={styles.place}>
      <ZText style={styles.name}>{data.name}</ZText>
      <ZText style={TextStyles.detail}>{data.address}</ZText>
    </View>
    <View style={styles.facts}>
      <ZText style={TextStyles.body}>{data.distance}</ZText>
      <ZText style={TextStyles.detail}>{data.time}</ZText>
    </View>
    <Image source={require('@assets/icons/orvane/tagIcon.png')} style={styles.tag} />
  </View>
);

/** The look of a list of shops, with made-up ones. */
export default function ApplyShop() {
  return (
    <PageContainer isGrey>
      <Section>
        {samples.map((shop) => (
          <ShopInfoRow key={shop.name} data={shop} />
        ))}
      </Section>
    </PageContainer>
  );
}

/**
 * Place and facts share the width 2 to 1 after the 30-point tag, the padding and the gaps are
 * taken off.
 */
const styles = StyleSheet.create({
  row: { padding: 15, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  place: { flex: 2, rowGap: 6 },
  name: { fontSize: 16 },
  facts: { flex: 1, alignItems: 'flex-end', rowGap: 6 },
  tag: { width: 30, height: 30 },
});
