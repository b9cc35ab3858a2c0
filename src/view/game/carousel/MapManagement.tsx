/*
 * Draws the management page that both carousels share: swipeable slides, a preview button and a
 * link to add pictures. It keeps no pictures itself. The owner passes mapData in and answers
 * onDelete and onPreview, while adding goes straight to the picking screen with the map kind.
 */
import { StyleSheet } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import type { PickedPicture } from '@/platform/ImagePicker';
import { Button } from '@/widget/Button';
import { RefreshState } from '@/widget/list/RefreshState';
import { deleteAction, useSwipeActions } from '@/widget/list/useSwipeActions';
import { ZFlatList } from '@/widget/list/ZFlatList';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Colors } from '@/widget/theme';
import { Slide } from './Slide';

interface MapManagementProps {
  /** `carouselKind` */
  map: number;
  /**
   * The uri is the row key, so it must differ between the pictures of one list.
   */
  mapData: PickedPicture[];
  addText: string;
  /**
   * Reports the swiped picture. The row goes away when the owner passes a mapData without it.
   */
  onDelete: (picture: PickedPicture) => void;
  onPreview: () => void;
}

/** The pictures of one game's carousel. They live only as long as the screen. */
export function MapManagement({ map, mapData, addText, onDelete, onPreview }: MapManagementProps) {
  useHeader({ title: '轮播图管理' });
  // The width comes after the spread so that 60 replaces whatever width deleteAction may bring.
  const swipes = useSwipeActions((picture: PickedPicture) => [
    { ...deleteAction(() => onDelete(picture)), width: 60 },
  ]);
  // There is no server list behind this page, so the refresh handler is empty and the refresh
  // state follows from the length: no pictures shows the empty text, one or more means no further
  // data.
  return (
    <PageContainer isGrey>
      <ZFlatList
        {...swipes}
        bounceFirstRowOnMount={false}
        data={mapData}
        keyExtractor={({ uri }) => uri}
        refreshState={mapData.length ? RefreshState.NoMoreData : RefreshState.EmptyData}
        footerEmptyDataText="还没有轮播图"
        onHeaderRefresh={() => {}}
        renderItem={({ item }) => <Slide picture={item} />}
      />
      <Button size="wide" name="预览" style={styles.preview} onPress={onPreview} />
      <Button
        kind="link"
        name={addText}
        style={styles.add}
        onPress={() => NavigationService.gotoAddNewSowingMap({ map })}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  preview: { margin: 15 },
  add: { height: 50, borderRadius: 0, backgroundColor: Colors.surface },
});
