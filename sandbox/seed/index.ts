import seedAddresses from './addresses';
import seedArticles from './articles';
import seedCards from './cards';
import seedChats from './chats';
import seedClaims from './claims';
import seedFriends from './friends';
import seedGames from './games';
import seedGroups from './groups';
import seedHealth from './health';
import seedMessages from './messages';
import seedMine from './mine';
import seedNearby from './nearby';
import seedOffers from './offers';
import seedOrders from './orders';
import seedPeople from './people';
import seedReceipts from './receipts';
import seedStores from './stores';
import seedTalk from './talk';
import seedThings from './things';
import seedWallets from './wallets';

/** Gives a new world its people and what has happened between them; each step builds on those before. */
export async function seedWorld(): Promise<void> {
  await seedPeople();
  seedFriends();
  seedAddresses();
  await seedGroups();
  await seedChats();
  seedMessages();
  seedWallets();
  await seedStores();
  seedNearby();
  await seedCards();
  await seedOrders();
  await seedThings();
  await seedOffers();
  await seedGames();
  await seedArticles();
  await seedHealth();
  await seedClaims();
  await seedReceipts();
  await seedTalk();
  await seedMine();
}
