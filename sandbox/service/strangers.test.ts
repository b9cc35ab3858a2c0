/*
 * Checks what people may reach of others who are no friends of theirs: the evidence of a dispute,
 * a coupon from a shared card, and a chat. Each test settles fresh people, acts as one of them
 * through the client services, and looks at the status, the success flag or the cards that result.
 */
import { expect, test, vi } from 'vitest';
import { machine } from '@/core/machine';
import { ImageUrl } from '@/service/ImageUrl';
import { ServiceRefund } from '@/service/ServiceRefund';
import { ServiceShareCardLottery } from '@/service/ServiceShareCardLottery';
import { ServiceTemporaryContact } from '@/service/ServiceTemporaryContact';
import { as, withSandbox } from '../testing';
import { type Card, cards, issueCard } from '../world/cards';
import { tellOrder } from '../world/orderStories';
import { logins, type Person, people } from '../world/people';
import { addScan } from '../world/scans';

withSandbox();

test('the evidence of a dispute reaches the two sides of its order and nobody else', async () => {
  const [buyer, seller, stranger] = [people.settle({}), people.settle({}), people.settle({})];
  const order_id = tellOrder({ buyer: buyer.id, seller: seller.id }).id;
  // Stands in for reading the photo from the device, for one call only.
  vi.spyOn(machine, 'filePart').mockResolvedValueOnce(new Blob(['photo']));
  const { data } = await as(buyer, () =>
    new ServiceRefund().callUploadDisputeImg({ order_id }, ['/photo.jpg']),
  );
  const statusFor = async (viewer: Person) => {
    const address = new URL(ImageUrl.getRefuseImage(data[0] ?? ''));
    // The picture is loaded by a bare fetch, so the viewer is told by a login token in the
    // address.
    address.searchParams.set('user_token', logins.open(viewer));
    return (await fetch(address)).status;
  };
  expect(await Promise.all([buyer, seller, stranger].map(statusFor))).toEqual([200, 200, 403]);
});

test('a shared card wins its user one coupon at most, and its owner none', async () => {
  const [owner, user] = [people.settle({}), people.settle({})];
  const share = () => issueCard({ owner: owner.id, shop: '慢火咖啡', is_shared: true });
  const draw = (person: Person, { id }: Card) =>
    as(person, () => new ServiceShareCardLottery().callMembershipCardDraw({ shared_id: id }));
  const lucky = share();
  // The draws run one after another, because each outcome may depend on those before. Lucky comes
  // second and fourth, so a repeated draw is covered too, and four draws over three cards must
  // leave exactly one card.
  for (const card of [share(), lucky, share(), lucky]) await draw(user, card);
  expect(cards.of(user.id)).toHaveLength(1);
  // The owner tries a card that the user has already drawn from, and must be turned down.
  expect((await draw(owner, lucky)).success).toBe(false);
});

test("a scan opens a chat with who has made it, a person's id does not", async () => {
  const [asker, other] = [people.settle({}), people.settle({})];
  const contact = async (meet_id: string) =>
    (await as(asker, () => new ServiceTemporaryContact().callContactMeetUser({ meet_id }))).success;
  // The bare id of a person must fail first; the id of a scan of that same person then succeeds,
  // so the scan makes the difference.
  expect(await contact(other.id)).toBe(false);
  expect(await contact(addScan({ person: other.id, code: '6901234567892' }).id)).toBe(true);
});
