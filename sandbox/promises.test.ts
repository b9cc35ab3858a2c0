/*
 * Calls the service methods with generated requests and checks that strangers learn nothing of
 * private records, that odd values lead to refusals and not to crashes, and that the books still
 * balance afterwards. Both tests go through ask, which reduces a call to an outcome and notes
 * crashes in a map that they share. The world is seeded once, so the second test works on what the
 * first has left behind, and it also reports the crashes that the first has caused.
 */
import { beforeAll, expect, test } from 'vitest';
import { parseJson, writeJson } from '@/core/json';
import { heldClass, isObject } from '@/core/records';
import { TIMDefines } from '@/service/im/TIMDefines';
import { MyRecommendSourceType } from '@/service/ServiceBargainRecommend';
import { run } from './http/calls';
import { readRequest } from './http/readRequest';
import { Refusal } from './refusal';
import { seedWorld } from './seed';
import type { Served } from './serve';
import { loadServices } from './services';
import { withSandbox } from './testing';
import { addressesOf } from './world/addresses';
import { articles } from './world/articles';
import { billsOf } from './world/bills';
import { cards } from './world/cards';
import { claimCar } from './world/cars';
import { certifications } from './world/certifications';
import { claimedAddresses, claimedPets } from './world/claims';
import { files } from './world/files';
import { groups } from './world/groups';
import { healthFiles } from './world/healthFiles';
import { audit } from './world/ledger';
import { listings } from './world/listings';
import { messageBox } from './world/messageBox';
import { offerAt, offers } from './world/offers';
import { trades } from './world/offerTrades';
import { orders } from './world/orders';
import { type Person, people } from './world/people';
import { receipts } from './world/receipts';
import { stores } from './world/stores';

// What every method promises. The handlers are called without the wire, which would take minutes.

withSandbox();

let methods: Served[];
let ann: Person;

beforeAll(async () => {
  await seedWorld();
  // Most calls are refused, and most of their time would go into the refusal's stack.
  Error.stackTraceLimit = 0;
  methods = [...(await loadServices()).values()];
  ann = people.named('13800000001');
});

const upload = { bytes: new Uint8Array([1]), type: '', name: '' };
const granted = 'granted';
/** By method: what would have been a 500. */
const crashes = new Map<string, string>();

/**
 * Turns a call into an outcome: granted with the data and its text, the start of a refusal's
 * message, or crash for any other error.
 */
async function ask(user: Person, method: Served, sent: object) {
  const { service, name, isPicture, handler } = method;
  try {
    const request = readRequest(method.request(), sent);
    // Each call carries one file that belongs to the caller and to the method's own service, so a
    // method that takes an upload has one to work on.
    const files = [{ ...upload, ownerId: user.id, service }];
    const call = { user, token: '', deviceId: '', os: '', origin: 'http://a', request, files };
    // A picture is reduced to whether there was one, so two pictures with different content count
    // as the same reply.
    const data = isPicture ? !!(await handler(call)) : (await run(method, call)).data;
    return { outcome: granted, data, text: writeJson(data ?? '') };
  } catch (error) {
    // Messages that differ only after eight characters count as one outcome, which limits how many
    // requests probe follows up.
    if (error instanceof Refusal) return { outcome: error.message.slice(0, 8) };
    // A later crash of the same method replaces the earlier one, so the report holds one example
    // for each method.
    crashes.set(`${service}/${name}`, `${error} for ${writeJson(sent).slice(0, 200)}`);
    return { outcome: 'crash' };
  }
}

const isReading = ({ name }: Served) => /^(Get|Select|List|View|Mine|Nearby)/.test(name);
const isPlainList = (field: unknown) => Array.isArray(field) && !heldClass(field);

/**
 * Matches store_id, ids and id_, but not paid or userId, because the id has to stand between
 * underscores or at an end of the name.
 */
const namesId = (name: string) => /(^|_)ids?(_|$)|^file_name$/i.test(name);

/** A request with one id in all fields that take one, and something in the others. */
const filled = (method: Served, id: string, number: number) =>
  Object.fromEntries(
    Object.entries(method.request()).map(([name, field]) => {
      const text = namesId(name) ? id : '1';
      if (typeof field === 'string') return [name, text];
      return [name, typeof field === 'number' ? number : isPlainList(field) ? [text] : field];
    }),
  );

/**
 * Collects one id for each kind of private record. It also changes the world, since the draft, the
 * stopped car, the unreleased offer and some others are made here, so it is called once.
 */
function secretsOf(owner: Person): Record<string, string | undefined> {
  const { id } = owner;
  // A file with bands is passed over, and one without a visit could not supply the visit's id
  // below.
  const file = healthFiles.of(id).find(({ bands, visits }) => bands.size === 0 && visits[0]);
  const [draft] = listings.add(stores.open(owner), { name: '草稿', price: 1, stock: 1 });
  const stopped = Object.assign(claimCar({ owner: id, plate: '沪B00001' }), { isStopped: true });
  const offer = offerAt({ owner: id, shop: '慢火咖啡', concessional_discount: 850 });
  offers.setReleased(offer, false);
  const coupons = [{ shop: '慢火咖啡', name: '生日券' }];
  // An order that is also a trade is skipped as a purchase, since trades have an entry of their
  // own. A kind without any record comes out undefined, which the test rejects before it starts.
  return {
    card: cards.of(id).find(({ is_shared }) => !is_shared)?.id,
    listing: draft?.id,
    offer: offer.id,
    purchase: orders.listed('buyer', id).find((order) => !trades.byId(order.id))?.id,
    trade: trades.of(id)[0]?.trade.id,
    bill: billsOf(id)[0]?.id,
    address: addressesOf(id).defaultId,
    home: claimedAddresses.of(id)[0]?.id,
    pet: claimedPets.of(id)[0]?.id,
    car: stopped.id,
    healthFile: file?.id,
    visit: file?.visits[0]?.id,
    contact: file?.contacts[0]?.id_,
    realName: certifications.settle(owner, 'realName', {})._id,
    receipt: receipts.savedBy(id)[0]?.id,
    message: messageBox.of(id)[0]?.id,
    article: articles.publish({ title: '生日快乐', readerId: id, coupons }).id,
    group: groups.create(TIMDefines.GroupType.PRIVATE, id, { name: '一家人' }).id,
    picture: files.addPrivate({ ...upload, ownerId: id }),
  };
}

// Asks for each secret twice, by its real id and by one that should belong to nobody, and expects
// replies that cannot be told apart.
test('to a stranger, what others keep for themselves is as if it did not exist', async () => {
  const secrets = Object.entries(secretsOf(ann));
  // A kind without an id would otherwise be asked for with nothing and pass unnoticed.
  expect(secrets.filter(([, id]) => !id)).toEqual([]);
  const leaks: string[] = [];
  const { MyRecommendSourceType_Store, MyRecommendSourceType_Payment } = MyRecommendSourceType;
  // With all that opens a door: a real name, a store and money.
  const stranger = people.settle({ balance: 100_000, payPassword: '123456' });
  stores.open(stranger);
  for (const method of methods.filter((one) => Object.keys(one.request()).some(namesId))) {
    // The number goes into all numeric fields of the request, so that a method which branches on
    // the kind of source is tried with both kinds as well as with 0.
    for (const number of [0, MyRecommendSourceType_Store, MyRecommendSourceType_Payment]) {
      for (const [kind, id = ''] of secrets) {
        const real = await ask(stranger, method, filled(method, id, number));
        // Only a granted call is compared with its twin. A crash is skipped here too, but it stays
        // in the map that the next test checks.
        if (real.outcome !== granted) continue;
        // Overwriting the first four characters keeps the length, as 12345678 becomes ffff5678, so
        // an id that is echoed in the reply does not change the length compared below.
        const unknown = id.replace(/^.{4}/, 'ffff');
        const usual = await ask(stranger, method, filled(method, unknown, number));
        // Fresh ids differ from reply to reply, but not in length.
        const tellsMore = isReading(method) && real.text?.length !== usual.text?.length;
        // Refusing the unknown id after granting the real one gives away that the real one exists.
        // The length counts for reading methods only.
        if (usual.outcome !== granted || tellsMore) leaks.push(`${kind} by ${method.path}`);
      }
    }
  }
  // A method can leak the same kind under several numbers, and the set names it once.
  expect([...new Set(leaks)]).toEqual([]);
});

/**
 * The long number goes through parseJson to take the form that this parser gives it, and flat
 * unwraps the array around it.
 */
const oddNumbers = [1, 1000, -1, 0.5, 1e308, parseJson('[12345678901234567890123]')].flat();
const oddTexts = ['', '__proto__', '1', 'a_b_0', '长'.repeat(3000)];
/**
 * Neither conversion can be called, so putting this object into a template or passing it to String
 * throws a TypeError.
 */
const noText = { toString: 1, valueOf: 1 };

/** Some real values for each field's name, as the replies have shown them. */
const seen = new Map<string, unknown[]>();

/**
 * Walks a reply down to its single values and files each under the nearest field name. Rows of a
 * list keep the name of the list, so store_ids with a, b and c notes a and b under store_ids.
 * Empty values and zeros are left out.
 */
function remember(value: unknown, name = ''): void {
  if (Array.isArray(value)) for (const row of value) remember(row, name);
  else if (isObject(value)) for (const [key, field] of Object.entries(value)) remember(field, key);
  else if (value && !seen.get(name)?.includes(value)) {
    // Two values for each name are enough, since every further one would add calls to each probe
    // of a field with that name.
    seen.set(name, [...(seen.get(name) ?? []), value].slice(0, 2));
  }
}

/**
 * Reads everything once with an empty request and once for each id. Refused calls have no data, so
 * they leave nothing to remember.
 */
async function lookAround(person: Person, ids: string[] = []): Promise<void> {
  for (const method of methods.filter(isReading)) {
    for (const sent of [{}, ...ids.map((id) => filled(method, id, 0))]) {
      remember((await ask(person, method, sent)).data);
    }
  }
}

function valuesFor(name: string, field: unknown): unknown[] {
  const real = seen.get(name) ?? [];
  if (typeof field === 'number') return [...real, ...oddNumbers, noText];
  if (typeof field === 'string') return [...real, ...oddTexts, noText];
  const any = [...real, 1, '__proto__', noText];
  // For a list, each value is wrapped as its only row, and noText also takes the place of the list
  // itself.
  return Array.isArray(field) ? [...any.map((row) => [row]), [null], noText] : [true, ...any];
}

/** Changes one field at a time, and goes on from each request that has got past another check. */
async function probe(user: Person, method: Served): Promise<void> {
  // The last one in is taken first, so the filled request comes before the empty one, and new
  // finds come before both. With four rounds at most, the empty request may not get its turn.
  const waiting: object[] = [{}, filled(method, '1', 1)];
  // Requests refused for their format are not followed up. The text has exactly eight characters,
  // the length to which ask cuts a message.
  const outcomes = new Set(['请求参数格式错误']);
  for (let round = 0; round < 4 && waiting.length > 0; round++) {
    const start = waiting.pop();
    // The outcome of the unchanged request is not noted, so the first changed one with that same
    // outcome is still queued.
    await ask(user, method, { ...start });
    for (const [name, field] of Object.entries(method.request())) {
      for (const value of valuesFor(name, field)) {
        const sent = { ...start, [name]: value };
        const { outcome } = await ask(user, method, sent);
        // Only the first request to reach an outcome is queued, or nearly every value would start
        // a round of its own.
        if (!outcomes.has(outcome)) waiting.push(sent);
        outcomes.add(outcome);
      }
    }
  }
}

test('no odd value breaks a call, a later one of somebody else, or the books', async () => {
  await lookAround(ann);
  // Reading comes first, while the lists are short.
  const inTurn = methods.toSorted((one, other) => +isReading(other) - +isReading(one));
  for (const method of inTurn) await probe(ann, method);
  // These ids come from what ann was shown at the start, as probing itself remembers nothing.
  const ids = ['store_id', 'payment_id', 'group_id'].flatMap((name) => seen.get(name) ?? []);
  // Somebody else now reads with ann's ids, which brings out odd values that were accepted from
  // her and break a later call.
  await lookAround(people.named('13800000002'), [ann.id, '1', ...ids.map(String)]);

  expect(Object.fromEntries(crashes)).toEqual({});
  expect(audit()).toEqual({ sum: 0, pointsSum: 0, overdrawn: 0 });
  const stocks = people.all().flatMap(({ id }) => listings.of(id).map(({ stock }) => stock));
  // The values sent include 0.5 and -1, so a method that takes either into a stock unchecked shows
  // up here.
  expect(stocks.filter((stock) => !Number.isInteger(stock) || stock < 0)).toEqual([]);
});
