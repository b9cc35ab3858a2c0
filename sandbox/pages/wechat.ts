/*
 * Plays WeChat for the app: dialogs for login and sharing, head pictures and the user info
 * service. Agreeing to a login yields a code for an identity, and the info service later gives
 * that identity's nickname and picture to whoever holds its access token. Both dialogs share one
 * preset, set through the control, which lets the next of them be decided without a tap.
 */
import { addControls } from '../control';
import { addPages } from '../pages';
import type { Picture } from '../pictures/draw';
import { portraits } from '../pictures/people';
import { encode } from '../pictures/render';
import { weChat } from '../world/weChat';
import { escapeHtml } from './shared/html';
import { addDialog, type Dialog, type Fields, show } from './shared/otherApps';

const headPicture = (nickname: string) => `/wechat/head?name=${encodeURIComponent(nickname)}`;

const login: Dialog = {
  show() {
    // The first identity has index 0, which is falsy, so it is the one checked beforehand.
    const rows = weChat.identities().map(
      ({ openId, nickname }, at) =>
        `<label><input type="radio" name="identity" value="${openId}" ${at ? '' : 'checked'}>
          <img src="${headPicture(nickname)}" alt="">${escapeHtml(nickname)}</label>`,
    );
    // The empty value means a new identity; focusing the name field selects this radio button.
    const another = `<label><input type="radio" name="identity" value="">
      <input name="nickname" placeholder="使用新的微信号，请输入昵称" maxlength="20"
        onfocus="this.previousElementSibling.checked = true"></label>`;
    const content = `<div>Lumo 申请使用你的昵称和头像</div>${rows.join('')}${another}`;
    return show('微信登录', content, { agree: '同意', refuse: '拒绝', cancel: '取消' });
  },
  answer({ choice, identity = '', nickname }) {
    if (choice === 'refuse') return { errCode: -4 };
    // Anything but `agree` and `refuse`, even a missing choice, counts as cancelled.
    if (choice !== 'agree') return { errCode: -2 };
    // An identity that isn't found joins under the given nickname, which is how a preset with only
    // a nickname works. `||` also replaces an empty nickname.
    const known = weChat.byOpenId(identity) ?? weChat.join(nickname || '微信用户');
    return { errCode: 0, code: weChat.authorise(known) };
  },
};

const share: Dialog = {
  show({ url = '', title = '', description = '', scene, imageUrl }) {
    const image = imageUrl ? `<img src="${escapeHtml(imageUrl)}" alt="">` : '';
    const content = `<div class="card">${image}<div>${escapeHtml(title)}
      <small>${escapeHtml(description)}</small><small>${escapeHtml(url)}</small></div></div>`;
    const target = scene === '1' ? '分享到朋友圈' : '发送给朋友';
    return show(target, content, { send: scene === '1' ? '发表' : '发送', cancel: '取消' });
  },
  answer: ({ choice }) => (choice === 'send' ? 0 : -2),
};

/**
 * Holds one preset at most: a newer one replaces an unused one, whichever dialog it was meant for.
 */
let preset: Fields | undefined;

function takePreset(): Fields | undefined {
  // Clears before returning, so the visit after this one asks the person again.
  const taken = preset;
  preset = undefined;
  return taken;
}

addDialog('/wechat/login', login, takePreset);
addDialog('/wechat/share', share, takePreset);

addPages({
  '/wechat/head': async (url) => {
    const name = url.searchParams.get('name') ?? '';
    // The first character picks the portrait, so a name keeps its face: `A` is 65, which among 8
    // portraits would be number 1. An empty name gets number 0.
    const portrait = portraits[(name.codePointAt(0) ?? 0) % portraits.length] as Picture;
    return { ...(await encode(portrait, 'head.png')), keep: 3600 };
  },

  '/sns/userinfo': (url) => {
    const identity = weChat.byOpenId(url.searchParams.get('openid') ?? '');
    // An unknown id and a wrong token get the same answer.
    const isKnown = identity && identity.accessToken === url.searchParams.get('access_token');
    // The picture's address is made absolute with the origin on which the request came.
    const answer = isKnown
      ? { nickname: identity.nickname, headimgurl: url.origin + headPicture(identity.nickname) }
      : { errcode: 40003, errmsg: 'invalid openid' };
    return { type: 'application/json', body: JSON.stringify(answer) };
  },
});

addControls({
  /**
   * Decides the next login or share in the person's place, as `{ choice: 'agree', nickname: '小明' }`.
   * Whoever shares the sandbox with others taps in the dialog instead.
   */
  weChat: (fields: Fields) => {
    preset = fields;
  },
});
