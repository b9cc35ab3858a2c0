/*
 * Shows the menu from which a player scans goods, sees the collected and the popular ones, or
 * opens the prize list. The game's shoppingType comes in by the route and is passed on to the
 * prize list alone.
 */
import { ScanSourceType } from '@/core/enumerations';
import { NavigationService } from '@/navigation/NavigationService';
import { type SeeMoreParam, titleType } from '@/navigation/params/game';
import type { ScreenProps } from '@/navigation/stack';
import { PageContainer } from '@/widget/page/PageContainer';
import { useHeader } from '@/widget/page/useHeader';
import { ImageTitleRow } from '@/widget/row/ImageTitleRow';
import { Section } from '@/widget/row/Section';
import { gamePicture } from './pictures';

/**
 * A plain function and not a component, so it must not call hooks. The picture is a file name that
 * gamePicture turns into a uri.
 */
const row = (title: string, msg: string, picture: string, onPress: () => void) => (
  <ImageTitleRow title={title} msg={msg} image={gamePicture(picture).uri} onPress={onPress} />
);

/** The menu of the games. */
export default function SeeMore({ route }: ScreenProps<Partial<SeeMoreParam>>) {
  const { shoppingType = titleType.randomShopping } = route.params;
  // Taken off NavigationService like this, the functions run without its `this`, so they must not
  // come to rely on it.
  const { gotoQRcode, gotoGoodsRecommend, gotoHotRecommend, gotoPrizesList } = NavigationService;
  useHeader({ title: '查看' });
  return (
    <PageContainer isGrey>
      <Section>
        {row('扫一扫', '通过扫一扫添加自己喜爱的商品', 'seeMore1.png', () =>
          gotoQRcode({ scanSourceType: ScanSourceType.RandomShop }),
        )}
      </Section>
      <Section>
        {row('我的商品', '通过扫码添加随机购商品', 'seeMore2.png', gotoGoodsRecommend)}
        {row('热门商品', '系统推荐给大家的商品', 'seeMore3.png', gotoHotRecommend)}
      </Section>
      <Section>
        {row('商品库', '查看转盘中的商品', 'seeMore4.png', () => gotoPrizesList({ shoppingType }))}
      </Section>
    </PageContainer>
  );
}
