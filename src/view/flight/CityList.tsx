/*
 * Shows the places of one half of the flight table under their letters, and hands the chosen one
 * back to the screen that asked. `getCityInfos` flattens the groups into one list and computes the
 * position of each row in advance, so that `FlatList` can jump to a row without measuring those
 * before it. This works only as long as the rows are drawn exactly as high as they were reckoned.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { FlightCityTable } from '@/core/FlightCityTable';
import { NavigationService } from '@/navigation/NavigationService';
import type { CityListParam } from '@/navigation/params/flight';
import type { ScreenProps } from '@/navigation/stack';
import { PageContainer } from '@/widget/page/PageContainer';
import { Colors, CommonStyle, TextStyles } from '@/widget/theme';
import { ZText } from '@/widget/ZText';

/**
 * Used for the layouts and for the styles alike; a height changed in just one of them would shift
 * all rows below.
 */
const letterHeight = 24;
const rowHeight = 50;

/** Letters and places in one list, and where each lies: rows that need no measuring come at once. */
function getCityInfos(country?: string) {
  // "中国" at the other end offers the international places; another country, or none, offers the
  // civil ones.
  const groups = FlightCityTable[country === '中国' ? 'international' : 'civil'];
  const rows = groups.flatMap(({ title, city }) => [
    title,
    ...city.map((place, key) => ({ ...place, key })),
  ]);
  // The running sum of the heights. A letter followed by two places gets the offsets 0, 24 and 74,
  // and `end` stands at 124.
  let end = 0;
  const layouts = rows.map((row, index) => {
    const length = typeof row === 'string' ? letterHeight : rowHeight;
    end += length;
    return { index, length, offset: end - length };
  });
  return { rows, layouts };
}

/** Offers the places across the border from the flight's other end. */
export default function CityList({ route }: ScreenProps<Partial<CityListParam>>) {
  const { country, callback } = route.params;
  // The initial function runs once for the mounted screen, so the table is not flattened again on
  // each render. A later change of `country` has no effect.
  const [{ rows, layouts }] = useState(() => getCityInfos(country));
  const choose: CityListParam['callback'] = (place) =>
    NavigationService.tapBack(() => {
      // The place is handed over before this screen is left.
      callback?.(place);
      NavigationService.goBack();
    });

  return (
    <PageContainer>
      <FlatList
        data={rows}
        keyExtractor={(row) => (typeof row === 'string' ? row : row.acronym)}
        getItemLayout={(_rows, index) => layouts[index] ?? { index, length: 0, offset: 0 }}
        initialNumToRender={24}
        maxToRenderPerBatch={60}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <ZText role="heading" style={styles.letter}>
              {item}
            </ZText>
          ) : (
            <Pressable role="button" style={styles.row} onPress={() => choose(item)}>
              <ZText numberOfLines={1} style={styles.name}>
                {item.name}
              </ZText>
              {/* Many names recur. */}
              <ZText style={TextStyles.note}>
                {item.city === '中国' ? item.acronym : `${item.city} ${item.acronym}`}
              </ZText>
            </Pressable>
          )
        }
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  letter: {
    height: letterHeight,
    lineHeight: letterHeight,
    paddingHorizontal: 15,
    fontSize: 15,
    fontWeight: 'bold',
    color: CommonStyle.dominantTone,
    backgroundColor: Colors.ground,
  },
  row: {
    height: rowHeight,
    paddingLeft: 25,
    paddingRight: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  name: { flex: 1, fontSize: 16, color: Colors.muted },
});
