/*
 * Draws a page of ten made-up merchants under a bar with the city, a picture and a search field.
 * The rows come from a constant built once at module load, so nothing is fetched and the list
 * stays the same between visits. Each row is a cell whose picture leads to the merchant's page and
 * whose two buttons pass the row's id on to the ordering and the booking page.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/navigation/NavigationService';
import { Button } from '@/widget/Button';
import { NearbySearchBar } from '@/widget/form/NearbySearchBar';
import { ImageButton } from '@/widget/ImageButton';
import { EmptyListView } from '@/widget/list/EmptyListView';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { TextStyles } from '@/widget/theme';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';
import { homePicture, layout, Mark } from './shared';

/**
 * Ids run from 0 to 9, so the first row is "0商家名称" and carries the id 0. Code that receives an id
 * must compare it with undefined rather than test its truth, as `useMerchantAlert` does, or this
 * first merchant would count as missing.
 */
const merchants = Array.from({ length: 10 }, (_, id) => ({
  id,
  merchantName: `${id}商家名称`,
  food: '本帮菜',
  address: '梧桐路18号',
  image: homePicture('order.jpg'),
  discount: '满100减20',
}));

/** A sample list of merchants nearby. */
export default function Shop() {
  // With the navigation header hidden, nothing else here keeps the bar clear of the status bar or
  // a notch, so the page pads itself by the top inset.
  const { top } = useSafeAreaInsets();
  useHeader({ headerShown: false });
  return (
    <PageContainer style={{ paddingTop: top }}>
      <View style={[layout.line, styles.bar]}>
        <ZText style={TextStyles.body}>上海</ZText>
        <Mark name="more.png" size={12} />
        <NearbySearchBar style={layout.filling} />
      </View>
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={merchants}
        ListHeaderComponent={
          <>
            <ZText style={styles.heading}>周边优惠</ZText>
            <ZText style={styles.heading}>附近商家</ZText>
          </>
        }
        ListEmptyComponent={EmptyListView}
        ItemSeparatorComponent={Separator}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item }) => <MerchantCell data={item} />}
      />
    </PageContainer>
  );
}

/**
 * Kept at module level so that the list gets the same component at each render; one created inside
 * `Shop` would be a new type each time and remount the lines. `Shop` may name it earlier in the
 * text because it reads it while rendering, after the module has loaded.
 */
const Separator = () => <ZSplitLine style={styles.separator} />;

function MerchantCell({ data }: { data: (typeof merchants)[number] }) {
  const { id } = data;
  // `as const` keeps the literal types 'small' and 'outline'; without it both would widen to
  // string when spread into the buttons.
  const small = { size: 'small', kind: 'outline' } as const;
  return (
    <View style={[layout.beside, styles.cell]}>
      <ImageButton
        label={data.merchantName}
        source={data.image}
        style={styles.picture}
        onPress={NavigationService.gotoMerchantShow}
      />
      <View style={layout.texts}>
        <ZText style={TextStyles.body}>{data.merchantName}</ZText>
        <Mark name="star.png" />
        <ZText style={TextStyles.note}>{`${data.food} ${data.address}`}</ZText>
        <View style={layout.line}>
          <Mark name="star.png" />
          <ZText style={TextStyles.note}>{data.discount}</ZText>
        </View>
      </View>
      <View style={styles.buttons}>
        <Button
          {...small}
          name="在线点单"
          onPress={() => NavigationService.gotoMealOnLine({ id })}
        />
        <Button
          {...small}
          name="在线预约"
          onPress={() => NavigationService.gotoOrderOnLine({ id })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 15, paddingVertical: 8 },
  heading: { ...TextStyles.heading, paddingHorizontal: 15, paddingVertical: 10 },
  separator: { width: '93%', alignSelf: 'center' },
  cell: { padding: 15 },
  picture: { width: 84, height: 84, borderRadius: 5 },
  buttons: { justifyContent: 'center', rowGap: 14 },
});
