/*
 * Follows a WeChat identity from its first, refused login to its binding with an account, and
 * checks that a person cannot take on a role. A login counts as real when its token leads back to
 * the person.
 */
import { expect, test } from 'vitest';
import { md5 } from '@/core/cipher';
import { ServiceUser } from '@/service/ServiceUser';
import { as, withSandbox } from '../testing';
import { logins, people } from '../world/people';
import { weChat } from '../world/weChat';

const users = new ServiceUser();

withSandbox();

test('the mini program lets a WeChat identity in once it has proved an account', async () => {
  const ann = people.settle({ nickname: '安然' });
  const identity = weChat.join('安然');
  const logIn = () => users.callWXLoginForSmallProgram({ code: weChat.authorise(identity) });
  // The refused login still returns a token; it serves for binding and must not pass as a login.
  const unbound = await logIn();
  expect([unbound.success, logins.person(unbound.data.token)]).toEqual([false, undefined]);

  const bind = (digest: string) =>
    users.callWXBindForSmallProgram({
      phone: ann.phone,
      password: md5(`${digest}1`),
      timestamp_str: '1',
      token: unbound.data.token,
    });
  // A wrong guess must not bind the identity, yet the same token has to work for the right
  // password afterwards.
  expect((await bind(md5('a guess'))).success).toBe(false);
  expect((await logIn()).success).toBe(false);
  expect(logins.person((await bind(ann.passwordDigest)).data.token)).toBe(ann);
  expect(logins.person((await logIn()).data.token)).toBe(ann);
});

test('nobody gives themselves a role', async () => {
  const ann = people.settle({ nickname: '安然' });
  const reply = await as(ann, () => users.callUpdateUserRole({ user: ann.id, roles: ['admin'] }));
  expect(reply).toMatchObject({ success: false, code_message: '没有权限修改用户角色' });
});
