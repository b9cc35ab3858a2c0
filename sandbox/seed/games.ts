/*
 * Opens the games, spreads votes and wishes over the random game's prizes and gives the first
 * person a coupon. Opening comes before `vote`, which reads the prize list. Each prize is put into
 * the library first, because collections refer to goods by id.
 */
import { AccountType, CardBagType, DataSourceType } from '@/core/enumerations';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { withCheckDigit } from '../pictures/codes';
import { issueCard } from '../world/cards';
import { thingOf } from '../world/codeKinds';
import { collections } from '../world/collections';
import { openGames } from '../world/gamePrizes';
import { drawPrice, games, gamesShop } from '../world/games';
import { library } from '../world/library';
import { cast } from './people';
import { seededCodes } from './things';

const { MyRecommendSourceType_Random: votes, MyRecommendSourceType_WishShop: wishes } =
  MyRecommendSourceType;

/** People have scanned the prizes and voted for them, the first ones most. */
function vote(): void {
  for (const [at, { name, price, cover }] of games.random.prizes.entries()) {
    const goods = { goods_name: name, price, cover_image: cover, goods_image_ids: [cover] };
    // Eleven fixed digits and the position make twelve before the check digit, as long as there
    // are no more than ten prizes.
    const code = withCheckDigit(`20000000090${at}`);
    const { id } = library.goods.put(code, goods, DataSourceType.DataSourceType_From_Common);
    // One voter fewer for each further prize: everybody for the first, all but one for the second.
    for (const voter of Object.values(cast).slice(at)) collections.add(voter.id, votes, id);
    // Index 2 lies past the pair, so every third prize has no wisher: prizes 0 and 3 go to the
    // first person, 1 and 4 to the second.
    const wisher = [cast.小雨, cast.安琪][at % 3];
    if (wisher) collections.add(wisher.id, wishes, id);
  }
  for (const code of [seededCodes.coffee, seededCodes.book]) {
    for (const source of [votes, wishes]) collections.add(cast.小雨.id, source, thingOf(code).id);
  }
}

/** Both boards are full, and 小雨 has a coupon for a free draw. */
export default async function seedGames(): Promise<void> {
  await openGames();
  vote();
  // The discount equals the price of one draw, which is what makes the draw free.
  issueCard({
    owner: cast.小雨.id,
    shop: gamesShop,
    card_name: '随机购免费券',
    card_type: CardBagType.CardBagType_Ticket,
    seller_type: AccountType.AccountType_RandomSheller,
    discount: drawPrice,
  });
}
