/*
 * Checks that an address can be reached only by the person who saved it: another person's attempts
 * fail, and the owner's default stays as it was.
 */
import { expect, test } from 'vitest';
import { ServiceReceiveAddress } from '@/service/ServiceReceiveAddress';
import { as, withSandbox } from '../testing';
import { people } from '../world/people';

withSandbox();

const home = {
  receive_name: '林小雨',
  phone: '13800001234',
  receive_province: '上海市',
  detail_address: '桂花路18号',
  is_default_address: true,
};

test("nobody reads, changes or removes another person's address", async () => {
  const service = new ServiceReceiveAddress();
  const [owner, other] = [people.settle({ nickname: '小雨' }), people.settle({ nickname: '别人' })];
  const { data: id } = await as(owner, () => service.callAddReceiveAddress(home));

  // Saving with an id changes an existing address, so the first attempt would overwrite the
  // owner's entry if ids were looked up across persons.
  const attempts = [
    () => service.callAddReceiveAddress({ ...home, id, receive_name: '别人' }),
    () => service.callSetDefaultReceiveAddress({ id }),
    () => service.callDeleteReceiveAddress({ id }),
  ];
  for (const attempt of attempts) expect((await as(other, attempt)).success).toBe(false);
  const defaultOf = () => service.callGetDefaultReceiveAddress();
  // Having no default address is a successful reply with empty fields, not a refusal.
  expect(await as(other, defaultOf)).toMatchObject({ success: true, data: { receive_name: '' } });
  expect((await as(owner, defaultOf)).data).toMatchObject({ id, receive_name: '林小雨' });
});
