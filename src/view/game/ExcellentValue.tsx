import { useState } from 'react';
import { Image, ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Util } from '@/core/Util';
import { NavigationService } from '@/navigation/NavigationService';
import { type CardUseParam, titleType } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { useIsInFront } from '@/widget/camera/useIsInFront';
import { Pager } from '@/widget/Pager';
import { HeaderPicture } from '@/widget/page/HeaderPicture';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { RandomShoppingView } from './draw/RandomShoppingView';
import { WishShoppingView } from './draw/WishShoppingView';
import { gamePicture } from './pictures';

const banners = ['banner1.jpg', 'banner2.jpg', 'banner3.jpg'];

/** The tab of the two games. The card bag opens it as a screen, with a card that pays one draw. */
export default function ExcellentValue({ route }: ScreenProps<Partial<CardUseParam> | undefined>) {
  const [cardId, setCardId] = useState(route.params?.cardId ?? '');
  const [chosen, setChosen] = useState(route.params?.isRandom);
  const isRandom = chosen ?? !Util.isIOSPlatform();
  const { height } = useWindowDimensions();
  const isInFront = useIsInFront();

  // Until a game has been chosen, the goods behind the menu are those of the random purchase.
  const shoppingType = chosen === false ? titleType.wishShopping : titleType.randomShopping;
  useHeader({
    title: isRandom ? '随机购' : '心愿空间',
    left: null,
    right: (
      <HeaderPicture
        source={gamePicture('more.png')}
        label="更多"
        onPress={() => NavigationService.gotoSeeMore({ shoppingType })}
      />
    ),
  });

  return (
    <PageContainer>
      {isInFront ? <StatusBar barStyle="dark-content" /> : null}
      <ScrollView contentContainerStyle={styles.page}>
        <Pager
          loops
          hasDots="over"
          turnsAfter={isInFront ? 2000 : undefined}
          pages={banners.map((name) => (
            <Image key={name} source={gamePicture(name)} style={styles.banner} />
          ))}
        />
        {isRandom ? (
          <RandomShoppingView
            cardId={cardId}
            onCardSpent={() => setCardId('')}
            onWishChoice={() => setChosen(false)}
          />
        ) : (
          <WishShoppingView onRandomChoice={() => setChosen(true)} />
        )}
        {height < 700 ? <View style={styles.strip} /> : null}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  banner: { width: '100%', height: 140 },
  strip: { height: 20 },
});
