/*
 * Plays the website on which somebody logs in by scanning a code with the phone. The front page
 * links to one login per side, and the end of each link is the secret that finds it again. GET
 * only shows the login's state, while POST confirms first and then shows the same page.
 */
import { addPages, addPosts } from '../pages';
import { qrCode } from '../pictures/codes';
import { type WebLogin, type WebSide, webLogins, webSides } from '../world/webLogins';
import { addSection } from './shared/frontPage';
import { escapeHtml, htmlPage } from './shared/html';

const style = `
  body { margin: 0 auto; padding: 40px 20px; max-width: 360px; color: #333; text-align: center; }
  h1 { font-size: 22px; }
  code { display: block; color: #666; user-select: all; overflow-wrap: anywhere; }
  button { width: 200px; height: 44px; border: 0; border-radius: 22px; background: #0b6fb8;
    color: #fff; font-size: 16px; }
`;

/**
 * A login that is neither signed in nor expired shows its code. The form has no action, so it
 * posts back to the address that holds the secret.
 */
function contentOf({ state, code, person }: WebLogin): string {
  const name = escapeHtml(person?.profile.nick_name ?? '');
  if (state === 'signedIn') return `<p>${name}，您已登录</p>`;
  if (state === 'expired') return '<p>二维码已失效</p><a href="/sandbox">回到沙盒首页</a>';
  const { width, height, body } = qrCode(code);
  return `<svg width="${width}" height="${height}" role="img" aria-label="登录二维码">${body}</svg>
    <code>${escapeHtml(code)}</code>
    <p>${person ? `${name}已在手机上同意登录` : '请先用Lumo扫码，并在手机上点“登录”'}</p>
    <form method="post"><button>登录确认</button></form>`;
}

function answer({ pathname }: URL, act?: (login: WebLogin) => void) {
  const login = webLogins.bySecret(pathname.slice('/web-login/'.length));
  if (!login) return undefined;
  // Runs before `contentOf` reads the login, so a change it makes to the login shows in this same
  // answer.
  act?.(login);
  const title = `Lumo${webSides[login.side].title}`;
  return htmlPage(title, style, `<h1>${title}</h1>${contentOf(login)}`);
}

addPages({ '/web-login': (url) => answer(url) });
// `confirm` is handed over as a plain function and is called without `webLogins` as its `this`.
addPosts({ '/web-login': (url) => answer(url, webLogins.confirm) });

addSection('网页登录', () => {
  const links = Object.entries(webSides).map(
    ([side, { title }]) =>
      `<a href="/web-login/${webLogins.shown(side as WebSide).secret}">${title}</a>`,
  );
  return `<p>扫码登录的网页：${links.join('、')}。商家端只有开了店的人能登录。</p>`;
});
