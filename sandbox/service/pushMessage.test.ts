/*
 * Runs the message box and the request to move a parked car through their client services. The
 * second test follows one exchange: the asker finds the car by its code, the owner receives a
 * message, and the answer comes back as a message to the asker.
 */
import { expect, test } from 'vitest';
import { MoveCarAnswer, ServiceAppMoveCar } from '@/service/ServiceAppMoveCar';
import { ServicePushMessage } from '@/service/ServicePushMessage';
import { as, withSandbox } from '../testing';
import { claimCar } from '../world/cars';
import { messageBox } from '../world/messageBox';
import { people } from '../world/people';

const box = new ServicePushMessage();

withSandbox();

test('the message box is read page by page without a gap', async () => {
  const ann = people.settle({});
  for (let at = 0; at < 12; at++) messageBox.send(ann.id, { title: String(at), text: '' });
  const first = (await as(ann, () => box.callGetMessageList({}))).data;
  // The last row's timestamp is the cursor, so the next page must neither repeat that row nor skip
  // the one after it.
  const { create_timestamp } = first.at(-1) ?? {};
  const second = (await box.callGetMessageList({ create_timestamp })).data;
  expect([...first, ...second].map(({ title }) => title)).toEqual(
    Array.from({ length: 12 }, (_, at) => String(11 - at)),
  );

  await box.callSetMessageRead({ message_id: first[0]?.id });
  await box.callDeleteMessageItem({ id: first[1]?.id });
  // Of twelve messages one is read and one is deleted, which leaves 10 unread.
  expect((await box.callGetMessageNotReadCount({})).data.not_read_count).toBe(10);
});

test('who blocks the way is asked, and only they can answer', async () => {
  const [owner, asker] = [people.settle({}), people.settle({})];
  const { id: car_brand_id } = claimCar({ plate: '沪A12345', owner: owner.id, codes: ['code'] });
  const cars = new ServiceAppMoveCar();
  expect((await as(asker, () => cars.callGetCarInfo({ url: 'other' }))).code).toBe(9);
  expect((await cars.callGetCarInfo({ url: 'code' })).data).toMatchObject({ wait_second: 0 });
  expect((await cars.callMoveCarByApp({ car_brand_id })).success).toBe(true);
  expect((await cars.callMoveCarByApp({ car_brand_id })).success).toBe(false);
  // The wait was 0 before the accepted request, which is also why a second request is refused
  // straight after it.
  expect((await cars.callGetCarInfo({ url: 'code' })).data.wait_second).toBeGreaterThan(50);

  const [request] = messageBox.of(owner.id);
  const answer = { message_id: request?.id, user_id: asker.id, type: MoveCarAnswer.Later };
  const reason = '十分钟后到';
  // A call without as() goes on as the person named last: here that is still the asker, who must
  // not answer for the owner.
  expect((await cars.callReadMoveCarMess({ ...answer, reason })).success).toBe(false);
  expect((await as(owner, () => cars.callReadMoveCarMess(answer))).success).toBe(false);
  expect((await cars.callReadMoveCarMess({ ...answer, reason })).success).toBe(true);
  expect(messageBox.of(asker.id)).toMatchObject([{ text: `车主稍后挪车：${reason}` }]);
  // The whole message is searched, nested fields included: the asker gets the answer but not the
  // owner's id.
  expect(JSON.stringify(messageBox.of(asker.id))).not.toContain(owner.id);
});
