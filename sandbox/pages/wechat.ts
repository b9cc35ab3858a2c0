import { addControls } from '../control';
import { decide } from '../decisions';
import { escapeHtml, htmlPage } from '../html';
import { addPages, addPosts, bare, type Page } from '../pages';
import type { Picture } from '../pictures/draw';
import { portraits } from '../pictures/people';
import { encode } from '../pictures/render';
import { channels } from '../world/channels';
import { weChat } from '../world/weChat';

const headPicture = (nickname: string) => `/wechat/head?name=${encodeURIComponent(nickname)}`;

const style = `
  * { box-sizing: border-box; font: inherit; }
  body { margin: 0; min-height: 100vh; background: #f3f5f7; color: #39424e;
    font-size: 16px; line-height: 1.5; }
  header { padding: 14px; background: #43c982; color: #fff; text-align: center; font-weight: 600; }
  form, p { max-width: 420px; margin: 0 auto; padding: 24px 20px; }
  form > * { display: block; width: 100%; margin: 0 0 12px; }
  label, .card { display: flex; align-items: center; gap: 12px; padding: 10px 14px;
    background: #fff; border-radius: 12px; }
  img { width: 44px; height: 44px; border-radius: 22px; object-fit: cover; }
  label input[name=nickname] { flex: 1; min-width: 0; border: 0; outline: 0; padding: 10px 0; }
  small { display: block; color: #8b95a3; overflow-wrap: anywhere; }
  .amount { font-size: 40px; text-align: center; }
  button { padding: 12px; border: 0; border-radius: 12px; background: #fff; color: inherit; }
  button:first-of-type { margin-top: 24px; background: #43c982; color: #fff; }
`;

/** Sends the choice and leaves a word for browsers that stay open after it. */
const script = `
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const choice = new URLSearchParams(new FormData(event.target));
    choice.set('choice', event.submitter.value);
    await fetch(location.href, { method: 'POST', body: choice });
    document.forms[0].outerHTML = '<p>请返回 Lumo</p>';
  };
`;

function show(title: string, content: string, choices: Record<string, string>): Page {
  const buttons = Object.entries(choices).map(
    ([choice, label]) => `<button value="${choice}">${label}</button>`,
  );
  const form = `<form>${content}${buttons.join('')}</form>`;
  return htmlPage(title, style, `<header>${title}</header>${form}<script>${script}</script>`);
}

type Fields = Record<string, string | undefined>;

interface Dialog {
  show(fields: Fields): Page;
  /** What the app hears of each choice. */
  answer(fields: Fields): unknown;
}

const login: Dialog = {
  show() {
    const rows = weChat.identities().map(
      ({ openId, nickname }, at) =>
        `<label><input type="radio" name="identity" value="${openId}" ${at ? '' : 'checked'}>
          <img src="${headPicture(nickname)}" alt="">${escapeHtml(nickname)}</label>`,
    );
    const another = `<label><input type="radio" name="identity" value="">
      <input name="nickname" placeholder="使用新的微信号，请输入昵称" maxlength="20"
        onfocus="this.previousElementSibling.checked = true"></label>`;
    const content = `<div>Lumo 申请使用你的昵称和头像</div>${rows.join('')}${another}`;
    return show('微信登录', content, { agree: '同意', refuse: '拒绝', cancel: '取消' });
  },
  answer({ choice, identity = '', nickname }) {
    if (choice === 'refuse') return { errCode: -4 };
    if (choice !== 'agree') return { errCode: -2 };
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

const pay: Dialog = {
  show({ prepayid = '' }) {
    const payment = channels.open(prepayid);
    if (!payment) return show('微信支付', '<div>订单不存在或已支付</div>', { cancel: '返回' });
    const content = `<div>${escapeHtml(payment.title)}</div>
      <div class="amount">¥${(payment.amount / 100).toFixed(2)}</div>`;
    return show('微信支付', content, { pay: '立即支付', cancel: '取消' });
  },
  answer({ choice, prepayid = '' }) {
    if (choice !== 'pay') return { errCode: -1 };
    return { errCode: channels.pay(prepayid) ? 0 : -3 };
  },
};

let preset: Fields | undefined;

/** A page that asks, and the POST that passes the person's choice on to the app. */
function addDialog(path: string, { show, answer }: Dialog): void {
  const choose = (url: URL, choice: Fields) => {
    const fields: Fields = { ...Object.fromEntries(url.searchParams), ...choice };
    decide(fields.question ?? '', answer(fields));
  };
  addPages({
    [path]: (url) => {
      if (preset) choose(url, preset);
      preset = undefined;
      return show(Object.fromEntries(url.searchParams));
    },
  });
  addPosts({
    [path]: (url, { fields }) => {
      choose(url, fields);
      return bare(204);
    },
  });
}

addDialog('/wechat/login', login);
addDialog('/wechat/share', share);
addDialog('/wechat/pay', pay);

addPages({
  '/wechat/head': async (url) => {
    const name = url.searchParams.get('name') ?? '';
    const portrait = portraits[(name.codePointAt(0) ?? 0) % portraits.length] as Picture;
    return { ...(await encode(portrait, 'head.png')), keep: 3600 };
  },

  '/sns/userinfo': (url) => {
    const identity = weChat.byOpenId(url.searchParams.get('openid') ?? '');
    const isKnown = identity && identity.accessToken === url.searchParams.get('access_token');
    const answer = isKnown
      ? { nickname: identity.nickname, headimgurl: url.origin + headPicture(identity.nickname) }
      : { errcode: 40003, errmsg: 'invalid openid' };
    return { type: 'application/json', body: JSON.stringify(answer) };
  },
});

addControls({
  /**
   * Decides the next dialog in the person's place, as `{ choice: 'agree', nickname: '小明' }`.
   * Whoever shares the sandbox with others taps in the dialog instead.
   */
  weChat: (fields: Fields) => {
    preset = fields;
  },
});
