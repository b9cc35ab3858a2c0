/*
 * Searches for places around the location given in the route, anew with each change of the text,
 * and lists what comes back. A tap on a place hands its position and the whole list to the
 * callback from the route, then goes back. Answers may overtake each other, so only that of the
 * newest search reaches the list.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { toast } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import type { SearchLocationParam } from '@/navigation/params';
import type { ScreenProps } from '@/navigation/stack';
import { type ResponseRadiusPOIData, ServiceBaiduPOI } from '@/service/ServiceBaiduPOI';
import { SearchHeader } from '@/widget/form/SearchHeader';
import { ListNotice } from '@/widget/list/ListNotice';
import { PageContainer } from '@/widget/page/PageContainer';
import { PressRow } from '@/widget/row/PressRow';
import { Colors } from '@/widget/theme';
import { useNewest } from '@/widget/useNewest';
import { ZSplitLine } from '@/widget/ZSplitLine';
import { ZText } from '@/widget/ZText';

const longestText = 50;

/** Finds a place by its name, for the screen that asked for one. */
export default function SearchLocation({ route }: ScreenProps<Partial<SearchLocationParam>>) {
  const { location, callback } = route.params;
  const [text, setText] = useState('');
  // Undefined means that there is no answer to show, either because none has come or because the
  // search failed. An empty array means that the search found nothing, and only then does the
  // notice appear.
  const [places, setPlaces] = useState<ResponseRadiusPOIData[]>();
  const isChosen = useRef(false);
  const begin = useNewest();

  const search = async (query: string) => {
    // Stored before the length is tested, so that the controlled field shows what was typed even
    // when no search follows.
    setText(query);
    if (query.length >= longestText) return toast('不能超过50字');
    const isNewest = begin();
    // A missing location spreads into nothing, and the request then holds the query alone.
    const request = { ...location, query };
    const { success, data } = await new ServiceBaiduPOI().callGetPOISurrounding(request);
    if (isNewest()) setPlaces(success ? data : undefined);
  };

  const choose = (place: ResponseRadiusPOIData) => {
    if (isChosen.current) return;
    // Set before the callback runs, so a second tap while the screen closes can neither answer
    // twice nor go back twice.
    isChosen.current = true;
    callback?.(place.location, places ?? []);
    NavigationService.goBack();
  };

  // The list key joins the uid with the position, so it stays distinct even if a uid comes twice.
  return (
    <PageContainer>
      <SearchHeader
        value={text}
        onChangeText={search}
        placeholder="搜索地点(不超过50字哦)"
        maxLength={longestText}
        autoFocus={false}
      />
      <FlatList
        data={places}
        keyExtractor={({ uid }, at) => `${uid} ${at}`}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={places && <ListNotice>没有找到相关地点</ListNotice>}
        renderItem={({ item }) => (
          <>
            <PressRow fades style={styles.row} onPress={() => choose(item)}>
              <View style={styles.texts}>
                <ZText style={styles.name} numberOfLines={1}>
                  {item.name}
                </ZText>
                <ZText style={styles.address} numberOfLines={1}>
                  {item.address}
                </ZText>
              </View>
            </PressRow>
            <ZSplitLine />
          </>
        )}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 10 },
  texts: { flex: 1, rowGap: 4 },
  name: { fontSize: 16 },
  address: { fontSize: 13, color: Colors.muted },
});
