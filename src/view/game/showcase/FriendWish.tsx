/*
 * Fills the common page of sample cards with one friend's wish each.
 */
import FriendWishListItem from './FriendWishListItem';
import { sampleWish, WishCards } from './WishCards';

export default function FriendWish() {
  return (
    <WishCards title="好友心愿购" card={(id) => <FriendWishListItem data={sampleWish(id)} />} />
  );
}
