import { addPages } from '../pages';
import { articles } from '../world/articles';
import { files } from '../world/files';
import { escapeHtml, htmlPage } from './shared/html';

const style = `
  body { margin: 0 auto; padding: 16px 20px 40px; max-width: 640px; color: #444;
    font-size: 16px; line-height: 1.8; }
  h1 { margin: 0 0 4px; font-size: 21px; line-height: 1.4; color: #222; }
  time { font-size: 13px; color: #999; }
  img { display: block; width: 100%; margin: 14px 0; border-radius: 8px; }
  .coupon { display: flex; width: 100%; margin-top: 12px; padding: 14px 16px; font: inherit;
    align-items: center; justify-content: space-between; text-align: left; color: #fff;
    background: #ff9a4d; border: 0; border-radius: 8px; }
`;

const toBase64 = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');

/** What a coupon does for those who were sent the link. In the app its script takes over. */
const tell = "this.lastChild.textContent = '请在 Lumo 中领取'";

addPages({
  /** An article as the app shows it, and as those see it who are sent the link. */
  '/equityNanny': ({ searchParams }) => {
    const article = articles.find(searchParams.get('id') ?? '');
    if (!article) return htmlPage('权益保姆', style, '<p>文章不存在</p>');
    const { title, time, imageId, text, coupons } = article;
    // Carried along: the picture's own address answers only those who are logged in.
    const picture = files.get(imageId);
    const source = picture && `data:${picture.type};base64,${toBase64(picture.bytes)}`;
    const date = new Date(time).toLocaleDateString('zh-CN');
    const paragraphs = text.map((paragraph) => `<p>${escapeHtml(paragraph)}</p>`);
    const buttons = coupons.map(
      ({ id, name }) =>
        `<button class="coupon" value="${id}" onclick="${tell}">${escapeHtml(name)}<b>领取</b></button>`,
    );
    return htmlPage(
      title,
      style,
      `<h1>${escapeHtml(title)}</h1><time>权益保姆 ${date}</time>
        ${source ? `<img src="${source}" alt="">` : ''}${paragraphs.join('')}${buttons.join('')}`,
    );
  },
});
