import type { Request } from '@playwright/test';
import { type Account, expect, navigationOf, sandbox, signIn, test } from './support';

const pages = 4;

/** Every journey has been there, and the login would sign out whoever opens it. */
const openAnyway = ['LQHome', 'Login'];

/** What screens are given that show little without it. */
async function makeSamples(me: Account) {
  const { control } = sandbox;
  const friend = await control('person');
  await control('friends', { one: me.id, other: friend.id });
  const kind = { type: 'Public', name: '咖啡地图', owner_account: me.id };
  const group = await control('group', {
    kind: kind.type,
    name: kind.name,
    owner: me.id,
    members: [friend.id],
  });
  const groupInfo = { ...kind, group_id: group.id, introduction: '', notification: '' };
  const ids = { groupId: group.id, imGroupId: group.imId };
  const location = { latitude: 31.2304, longitude: 121.4737, desc: '人民广场' };

  const samples: Record<string, object> = {
    ChatInforSetting: { ...ids, type: 1 },
    ChatLocationDetails: { data: { location } },
    ChatShowLargePic: { url: '/mobile/chat/icon/header.png' },
    DetailedInformations: { userId: friend.id },
    FriendVerification: { userId: friend.id },
    GroupBlackList: groupInfo,
    GroupManagement: { groupInfo, im_group_id: group.imId },
    GroupMembersList: groupInfo,
    GroupOfAnnouncement: { groupDetailInfo: groupInfo },
    GroupQRCode: { groupDetailInfo: groupInfo },
    GroupRequest: groupInfo,
    GroupSetupAdministrator: groupInfo,
    HallOfFame: { groupInfo },
    InformationSetting: { paramInformations: { userId: friend.id } },
    ModifyGroupName: { groupDetailInfo: groupInfo },
    ModifyGroupNicknames: { groupDetailInfo: groupInfo, groupNickname: '' },
    SearchResultList: { searchText: '咖啡' },
    SelectContact: ids,
    SelectGroupOwner: ids,
  };
  return samples;
}

/** Runs in the page: whether there is more to see than a header and a message that passes. */
function hasContent(): boolean {
  const passing = '[role=alert], [role=status], [role=progressbar]';
  return [...document.querySelectorAll('#root *')].some((element) => {
    const { top, width } = element.getBoundingClientRect();
    if (width === 0 || top >= innerHeight || element.closest(passing)) return false;
    if (element.matches('input, textarea')) return true;
    const hasText = [...element.childNodes].some(
      (node) => node instanceof Text && node.data.trim(),
    );
    return top >= 64 && (hasText || element.matches('img, svg, canvas, video, iframe'));
  });
}

for (let part = 0; part < pages; part++) {
  test(`every screen opens, with parameters and without (${part + 1} of ${pages})`, async ({
    page,
    watch,
    allowErrors,
  }) => {
    test.setTimeout(180_000);
    // Who asks for nothing is given nothing.
    allowErrors(/服务器应答false/);
    const me = await sandbox.control('person');
    const samples = await makeSamples(me);
    await signIn(page, me);
    const service = await navigationOf(page);
    const names = await service.evaluate(({ router }) => Object.keys(router));

    const running = new Set<Request>();
    page.on('request', (request) => running.add(request));
    page.on('requestfinished', (request) => running.delete(request));
    page.on('requestfailed', (request) => running.delete(request));

    const faults: string[] = [];
    const open = async (name: string, params?: object) => {
      watch.place = `${name}: `;
      await service.evaluate((stack, screen) => stack.push(...screen), [name, params] as const);
      const mayBeBlank = !params && samples[name] !== undefined;
      const timeout = mayBeBlank ? 3000 : 20_000;
      await page.waitForFunction(hasContent, null, { timeout }).catch(() => {
        if (!mayBeBlank) faults.push(`${name} is blank`);
      });
      await expect.poll(() => running.size, { intervals: [20] }).toBe(0);
      if (await page.getByText('页面打开失败').isVisible()) faults.push(`${name} throws`);
      const shown = await service.evaluate(({ navigation, pop }) => {
        const { routes, index } = navigation?.getRootState() ?? { routes: [], index: 0 };
        pop(index);
        return routes[index]?.name;
      });
      if (shown !== name) faults.push(`${name} leads to ${shown}`);
    };

    for (const [at, name] of names.entries()) {
      if (at % pages !== part || openAnyway.includes(name)) continue;
      await open(name);
      if (samples[name]) await open(name, samples[name]);
    }
    expect(faults).toEqual([]);
  });
}
