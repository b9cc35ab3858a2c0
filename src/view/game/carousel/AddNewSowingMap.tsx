/*
 * Lets the user pick pictures for one of the two carousels and hands them to its management
 * screen. Picked pictures gather in photoData, are shown as slides, and leave as route params on
 * submit. Nothing else keeps them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageRoots } from '@/core/config';
import { NavigationService } from '@/navigation/NavigationService';
import { type CarouselParam, carouselKind } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { type PickedPicture, showImagePicker } from '@/platform/ImagePicker';
import { Button } from '@/widget/Button';
import { ImageButton } from '@/widget/ImageButton';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { Slide } from './Slide';

/** Collects pictures for a carousel, the newest first. None is uploaded. */
export default function AddNewSowingMap({ route }: ScreenProps<Partial<CarouselParam>>) {
  const { map = carouselKind.randomMap } = route.params;
  // A pick is put in front through an updater, because the picker answers later and the list may
  // have changed by then. With B and A present, picking C gives C, B, A.
  const [photoData, setPhotoData] = useState<PickedPicture[]>([]);
  useHeader({ title: '轮播图管理' });

  function _submitSowingMap() {
    // mapData holds just what was picked on this screen; pictures that the management screen had
    // before are not merged in.
    const params = { map, mapData: photoData };
    // The kind picks the target, and a map that is neither of the two kinds navigates nowhere.
    if (map === carouselKind.randomMap) NavigationService.gotoRandomMapManagement(params);
    if (map === carouselKind.wishMap) NavigationService.gotoWishMapManagement(params);
  }

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page}>
        {photoData.map((picture) => (
          <Slide key={picture.uri} picture={picture} />
        ))}
        <View style={styles.adding}>
          <ImageButton
            source={{ uri: `${ImageRoots.MINE_ICON}addMore.png` }}
            label="添加图片"
            style={styles.tile}
            onPress={() => showImagePicker((picked) => setPhotoData((now) => [picked, ...now]))}
          />
        </View>
        <Button size="wide" name={'提\u2003交'} style={styles.submit} onPress={_submitSowingMap} />
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 8 },
  adding: { paddingHorizontal: 15, paddingVertical: 8, alignItems: 'flex-start' },
  tile: { width: 90, height: 90 },
  submit: { marginHorizontal: 15 },
});
