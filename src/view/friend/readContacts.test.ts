import { expect, test, vi } from 'vitest';
import { ResponseSearchRegisteredContact, ServiceChat } from '@/service/ServiceChat';
import { matchContacts } from './readContacts';

test('contacts come without what nobody knows of them', async () => {
  const rows = [{ phone: '13800000000' }, { user_id: 'u1', nick: null }];
  const reply = Object.assign(new ResponseSearchRegisteredContact(), { success: true, data: rows });
  vi.spyOn(ServiceChat.prototype, 'callGetFriendsInfomation').mockResolvedValue(reply as never);
  expect(await matchContacts([])).toMatchObject([
    { user_id: '', nick: '', phone: '13800000000' },
    { user_id: 'u1', nick: '', phone: '' },
  ]);
});
